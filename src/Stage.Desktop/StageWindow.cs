using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Stage.Hosting;

namespace Stage.Desktop;

/// <summary>The native window: pushes a theatre forward, draws what there is to see and passes on what the user does.</summary>
public sealed class StageWindow : Game
{
    readonly GraphicsDeviceManager graphics;
    readonly Theatre theatre;
    readonly PhotoOrder? photo;
    readonly QuadList quads = new();
    Renderer? renderer;
    long drawnStep = -1;

    /// <param name="photo">Takes a picture and closes instead of letting somebody play.</param>
    public StageWindow(Theatre theatre, string title, int width = 540, int height = 960, PhotoOrder? photo = null)
    {
        this.theatre = theatre;
        this.photo = photo;
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = photo is null,
        };
        // The theatre has steps of its own.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.ClientSizeChanged += (_, _) => FitCamera();
    }

    /// <summary>Calls to the graphics card for the last frame.</summary>
    public int DrawCalls => renderer?.DrawCalls ?? 0;

    protected override void LoadContent()
    {
        renderer = new Renderer(GraphicsDevice);
        FitCamera();
        WindowEvents.Watch(theatre.Input);
        // Until a field is selected, keys are no text and no input method may take them.
        theatre.Platform.ShowTextInput(null);
    }

    protected override void Update(GameTime time)
    {
        if (photo is not null)
        {
            photo.Prepare(theatre);
            return;
        }
        theatre.Advance(Pace.Smooth(time.ElapsedGameTime.TotalSeconds));
        if (theatre.StepCount != drawnStep) return;

        // Nothing new to see: a display without a fixed rate would keep a whole core busy.
        SuppressDraw();
        Thread.Sleep(1);
    }

    protected override void Draw(GameTime time)
    {
        if (photo is not null)
        {
            photo.Take(GraphicsDevice, DrawTheatre);
            Exit();
            return;
        }
        drawnStep = theatre.StepCount;
        DrawTheatre();
        // One a frame, so that what a next scene needs costs none of them.
        if (theatre.Pictures.TryTakeWanted(out var wanted)) renderer!.MakeReady(wanted, theatre.Camera);
    }

    protected override void OnActivated(object sender, EventArgs args) => theatre.Focus(true);

    protected override void OnDeactivated(object sender, EventArgs args) => theatre.Focus(false);

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        WindowEvents.Stop();
        theatre.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) renderer?.Dispose();
        base.Dispose(disposing);
    }

    void DrawTheatre()
    {
        theatre.Draw(quads);
        renderer!.Draw(quads, theatre.Camera);
    }

    void FitCamera()
    {
        theatre.Camera.Resize(Window.ClientBounds.Width, Window.ClientBounds.Height);
        drawnStep = -1;
    }
}
