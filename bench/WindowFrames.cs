using System.Diagnostics;
using Microsoft.Xna.Framework;
using Stage;
using Stage.Desktop;
using Tavrik;

/// <summary>
/// Measures frames of a full board in the real window, with 64 pieces, 40 flights and everything around the board. After
/// that, opens the main screen.
/// </summary>
sealed class WindowFrames(Theatre theatre) : StageWindow(theatre, "Frames")
{
    const int Warmup = 120, Measured = 600;

    readonly SceneObject _board = StageSteps.BuildBoard();
    readonly Stopwatch _watch = new();
    int _frame, _mostCalls;

    public static void Print(string content)
    {
        var theatre = new Theatre(DesktopServices.Create(Path.Combine(content, "art"), data: null));
        MainScreen.AddTo(theatre, content);
        using var window = new WindowFrames(theatre);
        window.Run();
    }

    protected override void Initialize()
    {
        StageSteps.BuildHeadUpDisplay();
        base.Initialize();
    }

    protected override void Update(GameTime time)
    {
        if (Theatre.StepCount % 50 == 0) StageSteps.StartFlights(_board);
        Theatre.Step();
    }

    protected override void Draw(GameTime time)
    {
        if (_frame++ == Warmup) _watch.Start();
        base.Draw(time);
        _mostCalls = Math.Max(_mostCalls, DrawCalls);
        // In the game, this happens half a second before the main screen opens.
        if (_frame == Warmup + Measured - 100) Gui_MainUIBehavior.PreparePictures(Theatre);
        if (_frame < Warmup + Measured) return;

        FinishDrawing();
        Console.WriteLine(
            $"{_watch.Elapsed.TotalMilliseconds / Measured:0.00} ms a frame, step and drawing together; at most {_mostCalls} draw calls");
        Theatre.Scenes.Load(MainScreen.Name);
        _watch.Restart();
        Theatre.Step(2);
        Console.WriteLine($"{_watch.Elapsed.TotalMilliseconds:0} ms until the main screen is open");
        base.Draw(time);
        FinishDrawing();
        Console.WriteLine($"{_watch.Elapsed.TotalMilliseconds:0} ms until its first frame is drawn");
        Exit();
    }

    /// <summary>Waits until the graphics card has drawn everything.</summary>
    void FinishDrawing() => GraphicsDevice.GetBackBufferData(new Rectangle(0, 0, 1, 1), new int[1], 0, 1);
}
