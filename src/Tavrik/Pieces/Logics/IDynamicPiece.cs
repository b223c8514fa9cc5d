namespace Tavrik.Game.PieceLogic;

/// <summary>A logic that decides what its piece blocks, in place of the piece's kind.</summary>
public interface IDynamicPiece
{
    bool IsBlockingStickUp { get; }
    bool IsBlockingStickPan { get; }
    bool IsHolding { get; }
    bool BlockPiece { get; }
    bool BlockBlast { get; }
}
