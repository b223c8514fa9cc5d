namespace Tavrik.Game;

/// <summary>The runs on a layer, popped one after the other.</summary>
public sealed partial class PieceMatchCollection
{
    public int MultipleSiblingPop { get; set; }
    public int MatchCount => throw new NotImplementedException();
    public bool HasPop => throw new NotImplementedException();
    public void Calculate(BoardLayer layer) => throw new NotImplementedException();
    public IReadOnlyList<PieceMatch> GetMatches() => throw new NotImplementedException();
    public bool Contains(QuorlPiece piece) => throw new NotImplementedException();
    public PieceMatch? PopOneStep(QuorlBoard board) => throw new NotImplementedException();
    public void DestroyAndReGen(QuorlBoard board, bool mustNormal) => throw new NotImplementedException();
}
