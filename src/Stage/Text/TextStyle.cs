namespace Stage;

/// <summary>The look of letters. Sizes are in interface units.</summary>
public sealed record TextStyle(float Size = 26, Color? Color = null)
{
    /// <summary>The width of the outline around each letter, for texts on pictures.</summary>
    public float Outline { get; init; }

    /// <summary>The offset of the shadow, with y growing upwards. Without an offset, there is no shadow.</summary>
    public Vector2 Shadow { get; init; }
    public Color ShadowColor { get; init; } = Stage.Color.Black with { A = 0.35f };

    /// <summary>The additional space between letters.</summary>
    public float Spacing { get; init; }

    /// <summary>The distance between lines, as a factor of the font's own.</summary>
    public float LineHeight { get; init; } = 1;
}

public enum Align { Left, Center, Right }

public enum VerticalAlign { Top, Middle, Bottom }
