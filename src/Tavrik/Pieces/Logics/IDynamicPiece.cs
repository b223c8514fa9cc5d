namespace Tavrik.Game.PieceLogic;

/// <summary>A logic that decides what its piece blocks.</summary>
public interface IDynamicPiece
{
    bool IsBlockingStickUp { get; }
    bool IsBlockingStickPan { get; }
    bool IsHolding { get; }
    bool BlockPiece { get; }
    bool BlockBlast { get; }
}
