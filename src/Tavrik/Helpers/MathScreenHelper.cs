namespace Tavrik.Helpers;

/// <summary>A side or corner of a rectangle.</summary>
public enum UGUISide
{
    Bottom, BottomLeft, BottomRight, Left, Right, Top, TopLeft, TopRight,
}

/// <summary>Arranges parts of the interface. All of them must be direct children of the canvas.</summary>
public static class MathScreenHelper
{
    /// <summary>Returns the offset from a side or corner of a rectangle to its centre.</summary>
    public static Vector2 GetBoundsOffset(Rect bounds, UGUISide side)
    {
        var (x, y) = (bounds.Width / 2, bounds.Height / 2);
        return side switch
        {
            UGUISide.Bottom => new(0, y),
            UGUISide.BottomLeft => new(x, y),
            UGUISide.BottomRight => new(-x, y),
            UGUISide.Left => new(x, 0),
            UGUISide.Right => new(-x, 0),
            UGUISide.Top => new(0, -y),
            UGUISide.TopLeft => new(x, -y),
            UGUISide.TopRight => new(-x, -y),
            _ => default,
        };
    }

    /// <summary>Moves an object so that one of its sides or corners touches a side or corner of another object.</summary>
    public static void AnchorTo(SceneObject source, UGUISide side, SceneObject? target, UGUISide targetSide, SceneObject canvas)
    {
        if (target == null || target == source) return;
        var (own, other) = (source.GetBounds(canvas), target.GetBounds(canvas));
        Move(source, other.Center - GetBoundsOffset(other, targetSide) + GetBoundsOffset(own, side) - own.Center);
    }

    /// <summary>Moves an object back into an area. Returns false if it is already inside.</summary>
    public static bool SetUIArea(SceneObject target, Rect area, SceneObject canvas)
    {
        var bounds = target.GetBounds(canvas);
        var way = new Vector2(Back(bounds.X, bounds.Right, area.X, area.Right), Back(bounds.Y, bounds.Top, area.Y, area.Top));
        Move(target, way);
        return way != default;

        static float Back(float low, float high, float from, float to) => low < from ? from - low : high > to ? to - high : 0;
    }

    static void Move(SceneObject target, Vector2 way) => target.Position = target.Position.Add(way);
}
