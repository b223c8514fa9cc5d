namespace Tavrik.Game;

/// <summary>Counts how often a kind of piece has popped, in total and for each <see cref="PopIntent"/>.</summary>
public sealed class PieceRecordItem
{
    public string? PieceKey { get; set; }
    public int TotalPopCount { get; set; }
    public int[] PopCounts { get; } = new int[11];
}
