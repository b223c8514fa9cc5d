namespace Tavrik.Game.PieceLogic;

/// <summary>A conduct that decides for its piece what it blocks.</summary>
public interface IDynamicPiece
{
    bool IsBlockingStickUp { get; }
    bool IsBlockingStickPan { get; }
    bool IsHolding { get; }
    bool BlockPiece { get; }
    bool BlockBlast { get; }
}
