using System.Diagnostics;
using System.Globalization;
using Microsoft.Xna.Framework;
using Stage;
using Stage.Desktop;

/// <summary>Measures frames of a full board in the real window, with 64 pieces, 40 flights and everything around the board.</summary>
sealed class WindowFrames(Theatre theatre) : StageWindow(theatre, "Frames")
{
    const int Warmup = 120, Measured = 600;

    readonly SceneObject _board = StageSteps.BuildBoard();
    readonly Stopwatch _watch = new();
    int _frame, _mostCalls;

    public static void Print(string art)
    {
        using var window = new WindowFrames(new Theatre(DesktopServices.Create(art, data: null)));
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
        DrawTheatre();
        _mostCalls = Math.Max(_mostCalls, DrawCalls);
        if (_frame < Warmup + Measured) return;

        // Waits until the graphics card has drawn everything.
        GraphicsDevice.GetBackBufferData(new Rectangle(0, 0, 1, 1), new int[1], 0, 1);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{_watch.Elapsed.TotalMilliseconds / Measured:0.00} ms a frame, step and drawing together; at most {_mostCalls} draw calls"));
        Exit();
    }
}
