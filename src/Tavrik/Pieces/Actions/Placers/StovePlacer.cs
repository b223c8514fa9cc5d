/*
 * Adds a stove through PlacePieceBottom and, once it is placed, removes the attack area at its
 * cell and announces it.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Puts a stove under a random piece.</summary>
public sealed class StovePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var stove = PlacePieceBottom(Request.FindOption, PieceFindAdditonalFlags.NotEnergy,
            Rules.StovePiece, Request.Duration, Request.Delay, Sounds.Game_Garbage);
        // A power of 0 leaves the step life as it was created.
        if (Request.Power > 0) stove?.SetStepLife(Request.Power);
    }

    protected override void OnPiecePlaced(QuorlPiece piece)
    {
        Board.RemoveAttackArea(piece.U, piece.V, Request.OpenAreaMode);
        Announce(piece, GuiTypes.StovePlaced);
    }
}
