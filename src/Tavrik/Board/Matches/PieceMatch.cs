namespace Tavrik.Game;

public enum MatchDirection
{
    Horizontal, Vertical, Square,
}

/// <summary>Three or more equal pieces in a row.</summary>
public sealed partial class PieceMatch
{
    public PieceMatch(MatchDirection direction) => throw new NotImplementedException();
    public MatchDirection Direction => throw new NotImplementedException();
    public IReadOnlyList<QuorlPiece> MatchedPieces => throw new NotImplementedException();
    public bool Popped { get; set; }
    public int PopNum { get; set; }
    public int MatchLineNum { get; set; }
    public string? TypeId { get; set; }
    public int U1 => throw new NotImplementedException();
    public int V1 => throw new NotImplementedException();
    public int U2 => throw new NotImplementedException();
    public int V2 => throw new NotImplementedException();
    public void AddPiece(QuorlPiece piece) => throw new NotImplementedException();
    public bool Contains(QuorlPiece piece) => throw new NotImplementedException();
    public bool IsEnergyPiece(QuorlBoard board, int u, int v) => throw new NotImplementedException();
    public Int2? GetEnergyPiecePosition(QuorlBoard board) => throw new NotImplementedException();
}
