using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>The native window: pushes a theatre forward, draws what there is to see and passes on what the user does.</summary>
public class StageWindow : Game
{
    // Milliseconds between the looks at a hidden window. The steps that are due then run all at once.
    const int HiddenPause = 50;

    readonly QuadList _quads = new();
    Renderer? _renderer;
    long _drawnStep = -1;
    bool _isOpen, _isHidden;

    public StageWindow(Theatre theatre, string title, int width = 540, int height = 960)
    {
        Theatre = theatre;
        theatre.IsWatched = true;
        // It makes itself known to the game.
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        // The theatre has steps of its own.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitCamera();
    }

    /// <summary>Whether there is a screen for it.</summary>
    public static bool CanOpen => Sdl.HasScreen();

    protected Theatre Theatre { get; }

    /// <summary>Calls to the graphics card for the last frame.</summary>
    public int DrawCalls => _renderer?.DrawCalls ?? 0;

    protected override void LoadContent()
    {
        _renderer = new Renderer(GraphicsDevice);
        FitCamera();
        WindowEvents.Watch(Theatre.Input);
        // Text input is off until a text field is selected, so that no input method takes the keys.
        Theatre.Platform.ShowTextInput(null);
        // The first picture already shows the scene.
        Theatre.Step();
    }

    protected override void Update(GameTime time)
    {
        // Before the first picture it isn't hidden, only not open yet.
        if (_isOpen && Sdl.IsHidden(Window.Handle) != _isHidden) Theatre.Pause(_isHidden = !_isHidden);
        Theatre.Advance(FrameTimes.Smooth(time.ElapsedGameTime.TotalSeconds));
        if (Theatre.IsExitRequested) Exit();
        if (!_isHidden && Theatre.StepCount != _drawnStep) return;

        // Nothing new to see: a display without a fixed rate would keep a whole core busy.
        SuppressDraw();
        Thread.Sleep(_isHidden ? HiddenPause : 1);
    }

    protected override void Draw(GameTime time)
    {
        _isOpen = true;
        _drawnStep = Theatre.StepCount;
        DrawTheatre();
        // One a frame, so that what a next scene needs costs none of them.
        if (Theatre.Pictures.TryTakeWanted(out var wanted)) _renderer!.MakeReady(wanted, Theatre.Camera);
    }

    protected override void OnActivated(object sender, EventArgs args) => Theatre.Focus(true);

    protected override void OnDeactivated(object sender, EventArgs args) => Theatre.Focus(false);

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        WindowEvents.Stop();
        Theatre.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) _renderer?.Dispose();
        base.Dispose(disposing);
    }

    /// <summary>Draws what there is to see now.</summary>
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
