namespace Stage;

/// <summary>
/// What of the world the window shows: always <see cref="Width"/> x <see cref="Height"/> units around the origin. A wider window also
/// shows what lies beside them, fading into the night; a higher one has bars.
/// </summary>
public sealed class Camera
{
    /// <summary>Interface units in a unit of the world, which is a cell of the board.</summary>
    public const float UnitsPerCell = 50;
    public const float Width = 10, Height = 17.8f;

    /// <summary>What every window shows.</summary>
    public static readonly Rect View = new(-Width / 2, -Height / 2, Width, Height);

    /// <summary>What a wide one may show of the world.</summary>
    public static readonly Rect WideView = new(-Width, -Height / 2, Width * 2, Height);

    public Vector2 Window { get; private set; } = new(540, 960);

    /// <summary>Pixels of the window for a unit of the world.</summary>
    public float Scale => MathF.Min(Window.X / Width, Window.Y / Height);

    /// <summary>The host tells its size in pixels at the start and after every change.</summary>
    public void Resize(float width, float height) => Window = new(MathF.Max(1, width), MathF.Max(1, height));

    /// <summary>From the window's pixels (y down) to the world (y up).</summary>
    public Vector2 ToWorld(Vector2 screen) => new((screen.X - Window.X / 2) / Scale, (Window.Y / 2 - screen.Y) / Scale);

    public Vector2 ToScreen(Vector2 world) => new(world.X * Scale + Window.X / 2, Window.Y / 2 - world.Y * Scale);
}
