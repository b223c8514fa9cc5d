namespace Stage;

partial class SceneObject
{
    internal Flow? layout;
    Vector2 _size;
    Vector2 _pivot = new(0.5f);
    Pin _pinX, _pinY;
    Vector2 _pinnedPlace;
    bool _resolving;

    /// <summary>The width and height of the object's box, in its own units. They are 0 by default.</summary>
    public Vector2 Size { get => _size; set { if (Change(ref _size, value)) BoxChanged(); } }

    public float Width { get => _size.X; set => Size = _size with { X = value }; }
    public float Height { get => _size.Y; set => Size = _size with { Y = value }; }

    /// <summary>
    /// The point of the box that is at <see cref="Position"/> and that the object rotates around. (0, 0) is the lower
    /// left corner, (1, 1) the upper right.
    /// </summary>
    public Vector2 Pivot { get => _pivot; set { if (Change(ref _pivot, value)) BoxChanged(); } }

    /// <summary>The box in the object's own coordinates.</summary>
    public Rect Box => new(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);

    /// <summary>Connects the box with its parent's box from left to right. It follows when the parent's box changes.</summary>
    public Pin PinX
    {
        get => _pinX;
        set
        {
            _pinX = value;
            ResolvePins();
        }
    }

    /// <summary>Connects the box with its parent's box from bottom to top.</summary>
    public Pin PinY
    {
        get => _pinY;
        set
        {
            _pinY = value;
            ResolvePins();
        }
    }

    /// <summary>
    /// Whether the object keeps its own position among children that a <see cref="Flow"/> arranges, for example as a
    /// ribbon over the edge of a panel.
    /// </summary>
    public bool Floats { get; set; }

    /// <summary>
    /// Returns the smallest rectangle around the object and everything active below it, in the coordinates of the world
    /// or of another object.
    /// </summary>
    public Rect GetBounds(SceneObject? space = null)
    {
        Rect? bounds = null;
        AddBounds(ref bounds, space);
        if (bounds is { } found) return found;
        var place = WorldPosition;
        var point = new Vector2(place.X, place.Y);
        return Rect.Between(space?.ToLocal(point) ?? point, space?.ToLocal(point) ?? point);
    }

    /// <summary>Removes both pins, so that something else can set the position.</summary>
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
            if (space != null && Matrix3x2.Invert(space.World, out var inverse)) matrix *= inverse;
            var around = box.Transform(matrix);
            bounds = bounds?.Union(around) ?? around;
        }
        if (ClipsChildren) return;
        foreach (var child in RawChildren)
            if (child._active) child.AddBounds(ref bounds, space);
    }

    void BoxChanged()
    {
        ResolvePins();
        foreach (var child in RawChildren)
            child.ResolvePins();
        layout?.Invalidate();
        _parent?.layout?.Invalidate();
    }

    // Moves the object by the same distance as its pinned position, so that it doesn't undo a running tween.
    void ResolvePins()
    {
        if (_resolving || _parent == null || !_pinX.IsSet && !_pinY.IsSet) return;
        _resolving = true;
        var outer = _parent.Box;
        var (width, x) = _pinX.IsSet ? _pinX.Resolve(outer.X, outer.Width, _size.X, _pivot.X) : (_size.X, _pinnedPlace.X);
        var (height, y) = _pinY.IsSet ? _pinY.Resolve(outer.Y, outer.Height, _size.Y, _pivot.Y) : (_size.Y, _pinnedPlace.Y);
        Position = new(Shift(_position.X, _pinnedPlace.X, x), Shift(_position.Y, _pinnedPlace.Y, y), _position.Z);
        _pinnedPlace = new(x, y);
        Size = new(width, height);
        _resolving = false;

        static float Shift(float now, float before, float after) => now == before ? after : now + after - before;
    }
}
