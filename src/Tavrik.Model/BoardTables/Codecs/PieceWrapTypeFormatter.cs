namespace Tavrik.Data;

/// <summary>Wraps by their names, for scripts.</summary>
public static class PieceWrapTypeFormatter
{
    /// <summary>None for any other text.</summary>
    public static PieceWrapType GetPieceWrapType(string? str) =>
        ConfigFormatter.Parse(typeof(PieceWrapType), str ?? "") as PieceWrapType? ?? PieceWrapType.None;
}
