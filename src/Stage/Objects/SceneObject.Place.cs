namespace Stage;

partial class SceneObject
{
    Vector3 position;
    Vector2 scale = Vector2.One;
    float turn;
    float tilt;

    // What shakes and pulses add to the three above.
    Vector2 swayPlace;
    float swayTurn;
    float swaySize = 1;

    // Invariant: below an object whose world place is out of date, all are.
    bool worldKnown;
    Matrix3x2 world;

    /// <summary>Place of the pivot in the parent's space; y grows upwards and a smaller z is nearer.</summary>
    public Vector3 Position { get => position; set { if (Change(ref position, value)) PlaceChanged(); } }

    public float X { get => position.X; set => Position = position with { X = value }; }
    public float Y { get => position.Y; set => Position = position with { Y = value }; }
    public float Z { get => position.Z; set => Position = position with { Z = value }; }

    /// <summary>Size factor; a negative one mirrors.</summary>
    public Vector2 Scale { get => scale; set { if (Change(ref scale, value)) PlaceChanged(); } }

    public float ScaleX { get => scale.X; set => Scale = scale with { X = value }; }
    public float ScaleY { get => scale.Y; set => Scale = scale with { Y = value }; }

    /// <summary>Degrees about z, against the clock.</summary>
    public float Turn { get => turn; set { if (Change(ref turn, value)) PlaceChanged(); } }

    /// <summary>Degrees about x: a card that lies back or flips over.</summary>
    public float Tilt { get => tilt; set { if (Change(ref tilt, value)) PlaceChanged(); } }

    public Vector3 WorldPosition
    {
        get => parent is null ? position : new(parent.ToWorld(new(position.X, position.Y)), WorldZ);
        set
        {
            if (parent is null)
            {
                Position = value;
                return;
            }
            var local = parent.ToLocal(new(value.X, value.Y));
            Position = new(local.X, local.Y, value.Z - parent.WorldZ);
        }
    }

    public float WorldX { get => WorldPosition.X; set => WorldPosition = WorldPosition with { X = value }; }
    public float WorldY { get => WorldPosition.Y; set => WorldPosition = WorldPosition with { Y = value }; }
    public float WorldZ { get => parent is null ? position.Z : parent.WorldZ + position.Z; set => WorldPosition = WorldPosition with { Z = value }; }

    public float WorldTurn
    {
        get => parent is null ? turn : parent.WorldTurn + (parent.IsMirrored ? -turn : turn);
        set
        {
            if (parent is null)
                Turn = value;
            else
                Turn = parent.IsMirrored ? parent.WorldTurn - value : value - parent.WorldTurn;
        }
    }

    public Vector2 WorldScale
    {
        get => parent is null ? scale : parent.WorldScale * scale;
        set
        {
            var above = parent?.WorldScale ?? Vector2.One;
            Scale = new(above.X == 0 ? value.X : value.X / above.X, above.Y == 0 ? value.Y : value.Y / above.Y);
        }
    }

    /// <summary>From local places to those in the world, as they are seen: shakes and pulses included.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!worldKnown)
                UpdateWorld();
            return world;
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
        swayPlace += way;
        swayTurn += degrees;
        swaySize *= factor;
        PlaceChanged();
    }

    void UpdateWorld()
    {
        var angle = turn + swayTurn;
        var (sin, cos) = angle == 0 ? (0f, 1f) : MathF.SinCos(angle * (MathF.PI / 180));
        var (width, height) = (scale.X * swaySize, scale.Y * swaySize);
        if (tilt != 0)
            height *= MathF.Cos(tilt * (MathF.PI / 180));
        var local = new Matrix3x2(width * cos, width * sin, -height * sin, height * cos, position.X + swayPlace.X, position.Y + swayPlace.Y);
        world = parent is null ? local : local * parent.World;
        worldKnown = true;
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
        if (!worldKnown)
            return;
        worldKnown = false;
        foreach (var child in RawChildren)
            child.PlaceChanged();
    }
}
