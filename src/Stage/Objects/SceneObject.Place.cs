namespace Stage;

partial class SceneObject
{
    Vector3 _position;
    Vector2 _scale = Vector2.One;
    float _turn;
    float _tilt;

    // What shakes and pulses add to the three above.
    Vector2 _swayPlace;
    float _swayTurn;
    float _swaySize = 1;

    // Invariant: below an object whose world place is out of date, all are.
    bool _worldKnown;
    Matrix3x2 _world;

    /// <summary>Place of the pivot in the parent's space; y grows upwards and a smaller z is nearer.</summary>
    public Vector3 Position { get => _position; set { if (Change(ref _position, value)) PlaceChanged(); } }

    public float X { get => _position.X; set => Position = _position with { X = value }; }
    public float Y { get => _position.Y; set => Position = _position with { Y = value }; }
    public float Z { get => _position.Z; set => Position = _position with { Z = value }; }

    /// <summary>Size factor; a negative one mirrors.</summary>
    public Vector2 Scale { get => _scale; set { if (Change(ref _scale, value)) PlaceChanged(); } }

    public float ScaleX { get => _scale.X; set => Scale = _scale with { X = value }; }
    public float ScaleY { get => _scale.Y; set => Scale = _scale with { Y = value }; }

    /// <summary>Degrees about z, against the clock.</summary>
    public float Turn { get => _turn; set { if (Change(ref _turn, value)) PlaceChanged(); } }

    /// <summary>Degrees about x: a card that lies back or flips over.</summary>
    public float Tilt { get => _tilt; set { if (Change(ref _tilt, value)) PlaceChanged(); } }

    public Vector3 WorldPosition
    {
        get => _parent is null ? _position : new(_parent.ToWorld(new(_position.X, _position.Y)), WorldZ);
        set
        {
            if (_parent is null)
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
    public float WorldZ { get => _parent is null
        ? _position.Z : _parent.WorldZ + _position.Z; set => WorldPosition = WorldPosition with { Z = value }; }

    public float WorldTurn
    {
        get => _parent is null ? _turn : _parent.WorldTurn + (_parent.IsMirrored ? -_turn : _turn);
        set
        {
            if (_parent is null)
                Turn = value;
            else
                Turn = _parent.IsMirrored ? _parent.WorldTurn - value : value - _parent.WorldTurn;
        }
    }

    public Vector2 WorldScale
    {
        get => _parent is null ? _scale : _parent.WorldScale * _scale;
        set
        {
            var above = _parent?.WorldScale ?? Vector2.One;
            Scale = new(above.X == 0 ? value.X : value.X / above.X, above.Y == 0 ? value.Y : value.Y / above.Y);
        }
    }

    /// <summary>From local places to those in the world, as they are seen: shakes and pulses included.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!_worldKnown)
                UpdateWorld();
            return _world;
        }
    }

    bool IsMirrored => WorldScale is var factor && factor.X * factor.Y < 0;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    /// <summary>From the world into this object's space. Where it is shrunk to nothing, its origin.</summary>
    public Vector2 ToLocal(Vector2 place) =>
        Matrix3x2.Invert(World, out var inverse) ? Vector2.Transform(place, inverse) : default;

    /// <summary>
    /// Lets it be seen elsewhere, turned or in another size than it is, on top of what did so before. Whatever moves it meanwhile
    /// knows nothing of that, so nothing is left when it is taken back.
    /// </summary>
    internal void Sway(Vector2 way, float degrees, float factor)
    {
        _swayPlace += way;
        _swayTurn += degrees;
        _swaySize *= factor;
        PlaceChanged();
    }

    void UpdateWorld()
    {
        var angle = _turn + _swayTurn;
        var (sin, cos) = angle == 0 ? (0f, 1f) : MathF.SinCos(angle * (MathF.PI / 180));
        var (width, height) = (_scale.X * _swaySize, _scale.Y * _swaySize);
        if (_tilt != 0)
            height *= MathF.Cos(_tilt * (MathF.PI / 180));
        var local =
            new Matrix3x2(width * cos, width * sin, -height * sin, height * cos, _position.X + _swayPlace.X, _position.Y + _swayPlace.Y);
        _world = _parent is null ? local : local * _parent.World;
        _worldKnown = true;
    }

    static bool Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return false;
        field = value;
        return true;
    }

    void PlaceChanged()
    {
        if (!_worldKnown)
            return;
        _worldKnown = false;
        foreach (var child in RawChildren)
            child.PlaceChanged();
    }
}
