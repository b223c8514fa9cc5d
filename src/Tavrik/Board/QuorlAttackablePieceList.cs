namespace Tavrik.Game;

/// <summary>The pieces of a side that may attack this turn.</summary>
public sealed partial class QuorlAttackablePieceList(QuorlBoard board, PlayerSides side)
{
    public QuorlBoard Board { get; } = board;
    public PlayerSides Side { get; } = side;
    public void CollectAttackablePieces() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    public bool ContainsAttackablePiece() => throw new NotImplementedException();
    public IEnumerable<QuorlPiece> GetAttackablePieces() => throw new NotImplementedException();
}
