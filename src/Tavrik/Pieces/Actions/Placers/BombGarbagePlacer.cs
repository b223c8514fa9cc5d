/*
 * Places garbage bombs through the base class and, if detonate is set, pops each one once it is
 * placed.
 */
namespace Tavrik.Game.PieceActions;

public sealed class BombGarbagePlacer(QuorlBoard board, PieceActionRequest request, bool detonate) : BaseEnergyPiecePlacer(board, request)
{
    protected override string PieceKey => Rules.BombGarbagePiece;
    protected override string PlaceEventKey => GuiTypes.GarbageBombPlaced;

    protected override void OnPiecePlaced(QuorlPiece piece)
    {
        // The base call announces the bomb before it can explode.
        base.OnPiecePlaced(piece);
        if (detonate) Explode(piece);
    }
}
