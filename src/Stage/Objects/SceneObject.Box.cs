namespace Stage;

partial class SceneObject
{
    internal Flow? layout;
    Vector2 size;
    Vector2 pivot = new(0.5f);
    Pin pinX, pinY;
    Vector2 pinnedPlace;
    bool resolving;

    /// <summary>Width and height of its box, in its own units. Plain objects have none.</summary>
    public Vector2 Size { get => size; set { if (Change(ref size, value)) BoxChanged(); } }

    public float Width { get => size.X; set => Size = size with { X = value }; }
    public float Height { get => size.Y; set => Size = size with { Y = value }; }

    /// <summary>The point of the box that lies at <see cref="Position"/> and about which it turns: (0, 0) is the lower left, (1, 1) the upper right.</summary>
    public Vector2 Pivot { get => pivot; set { if (Change(ref pivot, value)) BoxChanged(); } }

    /// <summary>The box in the object's own space.</summary>
    public Rect Box => new(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);

    /// <summary>How the box holds on to its parent's, from left to right; it follows when either changes.</summary>
    public Pin PinX
    {
        get => pinX;
        set
        {
            pinX = value;
            ResolvePins();
        }
    }

    /// <summary>The same from the bottom to the top.</summary>
    public Pin PinY
    {
        get => pinY;
        set
        {
            pinY = value;
            ResolvePins();
        }
    }

    /// <summary>
    /// The upright rectangle around everything active that it shows, itself and below, in the world or in another object's space.
    /// </summary>
    public Rect GetBounds(SceneObject? space = null)
    {
        Rect? bounds = null;
        AddBounds(ref bounds, space);
        if (bounds is { } found)
            return found;
        var place = WorldPosition;
        var point = new Vector2(place.X, place.Y);
        return Rect.Between(space?.ToLocal(point) ?? point, space?.ToLocal(point) ?? point);
    }

    /// <summary>Leaves its place to somebody else.</summary>
    internal void Unpin() => pinX = pinY = default;

    void AddBounds(ref Rect? bounds, SceneObject? space)
    {
        var box = Box;
        foreach (var component in components)
            if (component is Graphic graphic)
                box = box.Width == 0 && box.Height == 0 ? graphic.Bounds : box.Union(graphic.Bounds);
        if (box.Width > 0 || box.Height > 0)
        {
            var matrix = World;
            if (space is not null && Matrix3x2.Invert(space.World, out var inverse))
                matrix *= inverse;
            var around = box.Transform(matrix);
            bounds = bounds?.Union(around) ?? around;
        }
        if (ClipsChildren)
            return;
        foreach (var child in RawChildren)
            if (child.active)
                child.AddBounds(ref bounds, space);
    }

    void BoxChanged()
    {
        ResolvePins();
        foreach (var child in RawChildren)
            child.ResolvePins();
        layout?.Invalidate();
        parent?.layout?.Invalidate();
    }

    // Moves it by as much as its pinned place has moved, so that a tween under way isn't undone.
    void ResolvePins()
    {
        if (resolving || parent is null || !pinX.Exists && !pinY.Exists)
            return;
        resolving = true;
        var outer = parent.Box;
        var (width, x) = pinX.Exists ? pinX.Resolve(outer.X, outer.Width, size.X, pivot.X) : (size.X, pinnedPlace.X);
        var (height, y) = pinY.Exists ? pinY.Resolve(outer.Y, outer.Height, size.Y, pivot.Y) : (size.Y, pinnedPlace.Y);
        Position = new(Follow(position.X, pinnedPlace.X, x), Follow(position.Y, pinnedPlace.Y, y), position.Z);
        pinnedPlace = new(x, y);
        Size = new(width, height);
        resolving = false;

        static float Follow(float now, float before, float after) => now == before ? after : now + after - before;
    }
}
