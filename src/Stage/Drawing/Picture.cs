namespace Stage;

/// <summary>A drawing with everything that the stage has to know about it. The pixels belong to the host.</summary>
public sealed class Picture(string key, Vector2 size, Borders borders = default, string? file = null)
{
    /// <summary>The name of the drawing, which is its path without the extension: "Pieces/Tomato".</summary>
    public string Key { get; } = key;

    /// <summary>Natural size in interface units.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>The borders that keep their width when the picture is stretched to a frame, in interface units.</summary>
    public Borders Borders { get; } = borders;

    /// <summary>The SVG file of the drawing, or null for glyphs and placeholders.</summary>
    public string? File { get; } = file;

    /// <summary>Can be used by the host, for example to find the pixels.</summary>
    public object? HostData { get; set; }

    public override string ToString() => Key;
}

/// <summary>Widths at the four sides of a nine-slice frame.</summary>
public readonly record struct Borders(float Left, float Top, float Right, float Bottom)
{
    public bool IsEmpty => Left <= 0 && Top <= 0 && Right <= 0 && Bottom <= 0;
}
