namespace Stage;

/// <summary>A rectangle without rotation. y grows upwards, so (X, Y) is the lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Right => X + Width;
    public float Bottom => Y;
    public float Top => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect Between(Vector2 a, Vector2 b)
    {
        var min = Vector2.Min(a, b);
        var size = Vector2.Max(a, b) - min;
        return new(min.X, min.Y, size.X, size.Y);
    }

    public bool Contains(Vector2 p) => p.X >= Left && p.X < Right && p.Y >= Bottom && p.Y < Top;

    /// <summary>Returns the area that both rectangles share. Its width or height is 0 if they don't overlap.</summary>
    public Rect Intersect(Rect other)
    {
        var left = MathF.Max(Left, other.Left);
        var bottom = MathF.Max(Bottom, other.Bottom);
        return new(left, bottom,
            MathF.Max(0, MathF.Min(Right, other.Right) - left), MathF.Max(0, MathF.Min(Top, other.Top) - bottom));
    }

    public Rect Union(Rect other) =>
        Between(new(MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom)),
            new(MathF.Max(Right, other.Right), MathF.Max(Top, other.Top)));

    /// <summary>Transforms the rectangle and returns the smallest rectangle around the result.</summary>
    public Rect Transform(Matrix3x2 matrix)
    {
        var a = Vector2.Transform(new(Left, Bottom), matrix);
        var b = Vector2.Transform(new(Right, Bottom), matrix);
        var c = Vector2.Transform(new(Right, Top), matrix);
        var d = Vector2.Transform(new(Left, Top), matrix);
        return Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
