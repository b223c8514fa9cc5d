namespace Tavrik.Data;

/// <summary>Converts the names of wraps, which scripts use, to values.</summary>
public static class PieceWrapTypeFormatter
{
    /// <summary>Returns the wrap with a name, or None if there is no such wrap.</summary>
    public static PieceWrapType GetPieceWrapType(string? str) =>
        ConfigFormatter.Parse(typeof(PieceWrapType), str ?? "") as PieceWrapType? ?? PieceWrapType.None;
}
