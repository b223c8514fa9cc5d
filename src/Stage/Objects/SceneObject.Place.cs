namespace Stage;

partial class SceneObject
{
    Vector3 _position;
    Vector2 _scale = Vector2.One;
    float _rotation;
    float _tilt;

    // Temporary changes by shakes and pulses, in addition to the values above.
    Vector2 _swayPlace;
    float _swayRotation;
    float _swaySize = 1;

    // Whether the matrix is up to date. If it isn't, those of all objects below are outdated, too.
    bool _worldKnown;
    Matrix3x2 _world;

    /// <summary>The position of the pivot in the parent's coordinates. y grows upwards, and a smaller z is nearer.</summary>
    public Vector3 Position { get => _position; set { if (Change(ref _position, value)) PlaceChanged(); } }

    public float X { get => _position.X; set => Position = _position with { X = value }; }
    public float Y { get => _position.Y; set => Position = _position with { Y = value }; }
    public float Z { get => _position.Z; set => Position = _position with { Z = value }; }

    /// <summary>The scale of the object. A negative number mirrors it.</summary>
    public Vector2 Scale { get => _scale; set { if (Change(ref _scale, value)) PlaceChanged(); } }

    public float ScaleX { get => _scale.X; set => Scale = _scale with { X = value }; }
    public float ScaleY { get => _scale.Y; set => Scale = _scale with { Y = value }; }

    /// <summary>The rotation in degrees, anticlockwise.</summary>
    public float Rotation { get => _rotation; set { if (Change(ref _rotation, value)) PlaceChanged(); } }

    /// <summary>The rotation about the x axis in degrees, for example of a card that is being flipped.</summary>
    public float Tilt { get => _tilt; set { if (Change(ref _tilt, value)) PlaceChanged(); } }

    public Vector3 WorldPosition
    {
        get => _parent == null ? _position : new(_parent.ToWorld(new(_position.X, _position.Y)), WorldZ);
        set
        {
            if (_parent == null)
            {
                Position = value;
                return;
            }
            var local = _parent.ToLocal(new(value.X, value.Y));
            Position = new(local.X, local.Y, value.Z - _parent.WorldZ);
        }
    }

    public float WorldX { get => WorldPosition.X; set => WorldPosition = WorldPosition with { X = value }; }
    public float WorldY { get => WorldPosition.Y; set => WorldPosition = WorldPosition with { Y = value }; }
    public float WorldZ
    {
        get => _parent == null ? _position.Z : _parent.WorldZ + _position.Z;
        set => WorldPosition = WorldPosition with { Z = value };
    }

    public float WorldRotation
    {
        get => _parent == null ? _rotation : _parent.WorldRotation + (_parent.IsMirrored ? -_rotation : _rotation);
        set
        {
            if (_parent == null) Rotation = value;
            else Rotation = _parent.IsMirrored ? _parent.WorldRotation - value : value - _parent.WorldRotation;
        }
    }

    public Vector2 WorldScale
    {
        get => _parent == null ? _scale : _parent.WorldScale * _scale;
        set
        {
            var above = _parent?.WorldScale ?? Vector2.One;
            Scale = new(above.X == 0 ? value.X : value.X / above.X, above.Y == 0 ? value.Y : value.Y / above.Y);
        }
    }

    /// <summary>Converts the object's own coordinates to those of the world, as the object is seen, including shakes and pulses.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!_worldKnown) UpdateWorld();
            return _world;
        }
    }

    bool IsMirrored => WorldScale is var factor && factor.X * factor.Y < 0;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    /// <summary>Converts world coordinates to the object's own. Returns the origin if the object's scale is 0.</summary>
    public Vector2 ToLocal(Vector2 place) =>
        Matrix3x2.Invert(World, out var inverse) ? Vector2.Transform(place, inverse) : default;

    /// <summary>
    /// Moves, rotates and scales only the visible object, in addition to earlier calls. Its actual position, rotation
    /// and scale stay the same, so that other motions aren't disturbed.
    /// </summary>
    internal void Sway(Vector2 way, float degrees, float factor)
    {
        _swayPlace += way;
        _swayRotation += degrees;
        _swaySize *= factor;
        PlaceChanged();
    }

    void UpdateWorld()
    {
        var angle = _rotation + _swayRotation;
        var (sin, cos) = angle == 0 ? (0f, 1f) : MathF.SinCos(angle * (MathF.PI / 180));
        var (width, height) = (_scale.X * _swaySize, _scale.Y * _swaySize);
        if (_tilt != 0) height *= MathF.Cos(_tilt * (MathF.PI / 180));
        var local =
            new Matrix3x2(width * cos, width * sin, -height * sin, height * cos, _position.X + _swayPlace.X, _position.Y + _swayPlace.Y);
        _world = _parent == null ? local : local * _parent.World;
        _worldKnown = true;
    }

    static bool Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return false;
        field = value;
        return true;
    }

    void PlaceChanged()
    {
        if (!_worldKnown) return;
        _worldKnown = false;
        foreach (var child in RawChildren)
            child.PlaceChanged();
    }
}
