namespace Stage;

/// <summary>A value picked anew each time between two ends. A single number and a pair convert to it.</summary>
public readonly record struct Scatter(float From, float To)
{
    public float Pick(Random random) => From + (To - From) * random.NextSingle();

    public static implicit operator Scatter(float value) => new(value, value);

    public static implicit operator Scatter((float From, float To) ends) => new(ends.From, ends.To);
}

/// <summary>
/// What particles look like and how they move. Lengths are units of the emitter's object, angles are degrees against the clock from the
/// right.
/// </summary>
public sealed record ParticleStyle(params string[] Pictures)
{
    /// <summary>New ones a second.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds.</summary>
    public Scatter Life { get; init; } = 1;

    /// <summary>Units a second.</summary>
    public Scatter Speed { get; init; } = 1;
    public Scatter Direction { get; init; } = (0, 360);
    public Vector2 Gravity { get; init; }

    /// <summary>Share of the speed that is left after a second.</summary>
    public float Drag { get; init; } = 1;

    /// <summary>Width at the start.</summary>
    public Scatter Size { get; init; } = 0.3f;

    /// <summary>Size at the end, as a factor.</summary>
    public float Growth { get; init; }

    /// <summary>Degrees a second.</summary>
    public Scatter Spin { get; init; }
    public Color Color { get; init; } = Color.White;
    public Color EndColor { get; init; } = Color.White;

    /// <summary>They appear anywhere in a box of this size about the object.</summary>
    public Vector2 Area { get; init; }

    /// <summary>They stay where they are in the world when the object moves on, as a trail does.</summary>
    public bool StaysBehind { get; init; }
}
