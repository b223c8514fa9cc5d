/*
 * Places ordinary bombs through the base class, with a sound on landing, and pops them once placed
 * if detonate is set.
 */
namespace Tavrik.Game.PieceActions;

public sealed class BombPlacer(QuorlBoard board, PieceActionRequest request, bool detonate) : BaseEnergyPiecePlacer(board, request)
{
    protected override string PieceKey => Rules.BombPiece;
    protected override string PlaceEventKey => GuiTypes.BombPlaced;
    protected override string SoundPlaced => Sounds.Game_PieceReplace;

    protected override void OnPiecePlaced(QuorlPiece piece)
    {
        // Comes first, so the bomb is announced before it is popped.
        base.OnPiecePlaced(piece);
        if (detonate) Explode(piece);
    }
}
