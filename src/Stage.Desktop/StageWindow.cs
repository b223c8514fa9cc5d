using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>The native window. It advances a theatre, draws it and forwards the user's input.</summary>
public class StageWindow : Game
{
    // The milliseconds between two updates while the window is hidden. Each update runs all steps that are due.
    const int HiddenPause = 50;

    readonly QuadList _quads = new();
    Renderer? _renderer;
    long _drawnStep = -1;
    bool _isOpen, _isHidden;

    public StageWindow(Theatre theatre, string title, int width = 540, int height = 960)
    {
        Theatre = theatre;
        theatre.IsWatched = true;
        // The graphics manager registers itself with the game.
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        // The theatre has its own fixed steps.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitCamera();
    }

    /// <summary>Whether there is a screen for the window.</summary>
    public static bool CanOpen => Sdl.HasScreen();

    protected Theatre Theatre { get; }

    /// <summary>The number of calls to the graphics card in the last frame.</summary>
    public int DrawCalls => _renderer?.DrawCalls ?? 0;

    protected override void LoadContent()
    {
        _renderer = new Renderer(GraphicsDevice);
        FitCamera();
        WindowEvents.Watch(Theatre.Input);
        // Text input is off until a text field is selected, so that no input method takes the keys.
        Theatre.Platform.ShowTextInput(null);
        // After this step, the first frame already shows the scene.
        Theatre.Step();
    }

    protected override void Update(GameTime time)
    {
        // Before the first frame, the window isn't hidden but not open yet.
        if (_isOpen && Sdl.IsHidden(Window.Handle) != _isHidden) Theatre.SetHidden(_isHidden = !_isHidden);
        Theatre.Advance(FrameTimes.Smooth(time.ElapsedGameTime.TotalSeconds));
        if (Theatre.IsExitRequested) Exit();
        if (!_isHidden && Theatre.StepCount != _drawnStep) return;

        // There is nothing new to draw. On a display without a fixed frame rate, the loop would keep a whole core busy without this pause.
        SuppressDraw();
        Thread.Sleep(_isHidden ? HiddenPause : 1);
    }

    protected override void Draw(GameTime time)
    {
        _isOpen = true;
        _drawnStep = Theatre.StepCount;
        DrawTheatre();
        while (Theatre.Pictures.TryTakeNextToPaint(out var wanted)) _renderer!.PaintAhead(wanted, Theatre.Camera);
    }

    protected override void OnActivated(object sender, EventArgs args) => Theatre.Focus(true);

    protected override void OnDeactivated(object sender, EventArgs args) => Theatre.Focus(false);

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        // Signals such as Ctrl+C, and the game itself, end the program in any case.
        if (WindowEvents.TakeClosing() && !Theatre.MayClose())
        {
            args.Cancel = true;
            return;
        }
        WindowEvents.Stop();
        Theatre.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) _renderer?.Dispose();
        base.Dispose(disposing);
    }

    protected void DrawTheatre()
    {
        Theatre.Draw(_quads);
        _renderer!.Draw(_quads, Theatre.Camera);
    }

    void FitCamera()
    {
        Theatre.Camera.Resize(Window.ClientBounds.Width, Window.ClientBounds.Height);
        _drawnStep = -1;
    }
}
