namespace Tavrik.Game;

/// <summary>How often one kind of piece popped, and why.</summary>
public sealed class PieceRecordItem
{
    public string? PieceKey { get; set; }
    public int TotalPopCount { get; set; }
    public int[] PopCounts { get; } = new int[11];
}
