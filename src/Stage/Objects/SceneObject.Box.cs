namespace Stage;

partial class SceneObject
{
    internal Flow? layout;
    Vector2 _size;
    Vector2 _pivot = new(0.5f);
    Pin _pinX, _pinY;
    Vector2 _pinnedPlace;
    bool _resolving;

    /// <summary>Width and height of its box, in its own units. Plain objects have none.</summary>
    public Vector2 Size { get => _size; set { if (Change(ref _size, value)) BoxChanged(); } }

    public float Width { get => _size.X; set => Size = _size with { X = value }; }
    public float Height { get => _size.Y; set => Size = _size with { Y = value }; }

    /// <summary>
    /// The point of the box that lies at <see cref="Position"/> and about which it turns: (0, 0) is the lower left, (1, 1) the upper
    /// right.
    /// </summary>
    public Vector2 Pivot { get => _pivot; set { if (Change(ref _pivot, value)) BoxChanged(); } }

    /// <summary>The box in the object's own space.</summary>
    public Rect Box => new(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);

    /// <summary>How the box holds on to its parent's, from left to right; it follows when either changes.</summary>
    public Pin PinX
    {
        get => _pinX;
        set
        {
            _pinX = value;
            ResolvePins();
        }
    }

    /// <summary>The same from the bottom to the top.</summary>
    public Pin PinY
    {
        get => _pinY;
        set
        {
            _pinY = value;
            ResolvePins();
        }
    }

    /// <summary>Keeps its own place among children that a <see cref="Flow"/> arranges, as a ribbon over a panel's edge does.</summary>
    public bool Floats { get; set; }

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

    /// <summary>Gives up control of its place.</summary>
    internal void Unpin() => _pinX = _pinY = default;

    void AddBounds(ref Rect? bounds, SceneObject? space)
    {
        var box = Box;
        foreach (var component in _components)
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
            if (child._active)
                child.AddBounds(ref bounds, space);
    }

    void BoxChanged()
    {
        ResolvePins();
        foreach (var child in RawChildren)
            child.ResolvePins();
        layout?.Invalidate();
        _parent?.layout?.Invalidate();
    }

    // Moves it by as much as its pinned place has moved, so that a tween under way isn't undone.
    void ResolvePins()
    {
        if (_resolving || _parent is null || !_pinX.Exists && !_pinY.Exists)
            return;
        _resolving = true;
        var outer = _parent.Box;
        var (width, x) = _pinX.Exists ? _pinX.Resolve(outer.X, outer.Width, _size.X, _pivot.X) : (_size.X, _pinnedPlace.X);
        var (height, y) = _pinY.Exists ? _pinY.Resolve(outer.Y, outer.Height, _size.Y, _pivot.Y) : (_size.Y, _pinnedPlace.Y);
        Position = new(Follow(_position.X, _pinnedPlace.X, x), Follow(_position.Y, _pinnedPlace.Y, y), _position.Z);
        _pinnedPlace = new(x, y);
        Size = new(width, height);
        _resolving = false;

        static float Follow(float now, float before, float after) => now == before ? after : now + after - before;
    }
}
