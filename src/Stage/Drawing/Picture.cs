namespace Stage;

/// <summary>A drawing as the stage knows it: a name and a size. The host keeps the pixels.</summary>
public sealed class Picture(string key, Vector2 size, Borders borders = default, string? file = null)
{
    /// <summary>Path-like name without ending: "Pieces/Tomato".</summary>
    public string Key { get; } = key;

    /// <summary>Natural size in interface units.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>What a frame keeps unstretched at its sides, in interface units.</summary>
    public Borders Borders { get; } = borders;

    /// <summary>The SVG file it is drawn from; null for glyphs and placeholders.</summary>
    public string? File { get; } = file;

    /// <summary>Free for the host: where the pixels lie.</summary>
    public object? HostData { get; set; }

    public override string ToString() => Key;
}

/// <summary>Widths at the four sides of a nine-slice frame.</summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom)
{
    public bool IsEmpty => Left <= 0 && Top <= 0 && Right <= 0 && Bottom <= 0;
}
