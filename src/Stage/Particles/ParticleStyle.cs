namespace Stage;

/// <summary>A random value between two limits. A single number or a pair of numbers is converted automatically.</summary>
public readonly record struct RandomRange(float From, float To)
{
    public float Pick(Random random) => From + (To - From) * random.NextSingle();

    public static implicit operator RandomRange(float value) => new(value, value);

    public static implicit operator RandomRange((float From, float To) ends) => new(ends.From, ends.To);
}

/// <summary>
/// The look and the movement of particles. Lengths are in units of the emitter's object. Angles are in degrees,
/// anticlockwise from the right.
/// </summary>
public sealed record ParticleStyle(params string[] Pictures)
{
    /// <summary>The number of new particles per second.</summary>
    public float Rate { get; init; }

    /// <summary>The lifetime in seconds.</summary>
    public RandomRange Life { get; init; } = 1;

    /// <summary>The speed in units per second.</summary>
    public RandomRange Speed { get; init; } = 1;
    public RandomRange Direction { get; init; } = (0, 360);
    public Vector2 Gravity { get; init; }

    /// <summary>The fraction of the speed that is left after a second.</summary>
    public float Drag { get; init; } = 1;

    /// <summary>The width at the start.</summary>
    public RandomRange Size { get; init; } = 0.3f;

    /// <summary>The size at the end, as a factor of the size at the start.</summary>
    public float Growth { get; init; }

    /// <summary>The rotation in degrees per second.</summary>
    public RandomRange Spin { get; init; }
    public Color Color { get; init; } = Color.White;
    public Color EndColor { get; init; } = Color.White;

    /// <summary>The size of the area around the object in which particles appear.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Whether particles stay where they are when the object moves, like a trail.</summary>
    public bool StaysBehind { get; init; }
}
