/*
 * Sends a projectile onto a piece and pops that same piece on arrival.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Pops a piece wherever it is when the effect arrives.</summary>
public sealed class PiecePopper(QuorlBoard board, PieceActionRequest request, QuorlPiece piece) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var effect = CreateProjectile();
        FlyOnto(piece, effect, 0.75f, () =>
        {
            Impact(effect);
            // SkipDefend is cleared whatever the request says; its other pop options are passed
            // on.
            Board.PopPiece(piece, PopIntent.Normal, Request.SiblingMode, Request.PopOptions & ~PopOptions.SkipDefend);
            Board.BoardView.PlaySound_Compo();
        });
    }
}
