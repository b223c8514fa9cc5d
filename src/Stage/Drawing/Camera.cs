namespace Stage;

/// <summary>
/// The visible part of the world, which always includes <see cref="Width"/> x <see cref="Height"/> units around the origin.
/// A wider window also shows the background on both sides, where it fades out. A higher window has bars above and below.
/// </summary>
public sealed class Camera
{
    /// <summary>The number of interface units in a world unit. A world unit is the size of a cell of the board.</summary>
    public const float UnitsPerCell = 50;
    public const float Width = 10, Height = 17.8f;

    /// <summary>The part of the world that every window shows.</summary>
    public static readonly Rect View = new(-Width / 2, -Height / 2, Width, Height);

    /// <summary>The part of the world that a wide window can show.</summary>
    public static readonly Rect WideView = new(-Width, -Height / 2, Width * 2, Height);

    static readonly Vector2 _flip = new(1, -1);

    public Vector2 Window { get; private set; } = new(540, 960);

    /// <summary>
    /// The part of the window that shows the world. It is normally (0, 0, 1, 1), the whole window. The rest is brown.
    /// </summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The viewport in pixels. y grows downwards, so (X, Y) is the upper left corner.</summary>
    public Rect ScreenViewport =>
        new(Viewport.X * Window.X, (1 - Viewport.Top) * Window.Y, Viewport.Width * Window.X, Viewport.Height * Window.Y);

    /// <summary>How much more of the world is visible than normally. 2 shows twice the width and twice the height.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>The number of pixels in a world unit.</summary>
    public float Scale => MathF.Min(ScreenViewport.Width / Width, ScreenViewport.Height / Height) / Zoom;

    /// <summary>Sets the size of the window in pixels. The host calls this at the start and after each change.</summary>
    public void Resize(float width, float height) => Window = new(MathF.Max(1, width), MathF.Max(1, height));

    /// <summary>Converts pixels of the window, where y grows downwards, to world coordinates, where y grows upwards.</summary>
    public Vector2 ToWorld(Vector2 screen) => (screen - ScreenViewport.Center) * _flip / Scale;

    public Vector2 ToScreen(Vector2 world) => ScreenViewport.Center + world * _flip * Scale;
}
