namespace Stage;

/// <summary>How letters look. Sizes are in interface units.</summary>
public sealed record TextStyle(float Size = 26, Color? Color = null)
{
    /// <summary>Width of a rim around each letter, for text that lies on pictures.</summary>
    public float Outline { get; init; }

    /// <summary>Where the shadow falls, y up; none at zero.</summary>
    public Vector2 Shadow { get; init; }
    public Color ShadowColor { get; init; } = Stage.Color.Black with { A = 0.35f };

    /// <summary>Extra room between letters.</summary>
    public float Spacing { get; init; }

    /// <summary>Distance of lines, as a factor of the font's own.</summary>
    public float LineHeight { get; init; } = 1;
}

public enum Align { Left, Center, Right }

public enum VerticalAlign { Top, Middle, Bottom }
