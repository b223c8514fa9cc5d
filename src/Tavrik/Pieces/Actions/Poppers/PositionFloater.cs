/*
 * Sends a projectile to a cell and sets self-floating on the main piece found there on arrival;
 * without a piece or that logic, nothing floats.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Lets the food in a cell float permanently.</summary>
public sealed class PositionFloater(QuorlBoard board, PieceActionRequest request, int u, int v) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        var effect = CreateProjectile();
        FlyTo(u, v, effect, 1, () =>
        {
            Impact(effect);
            Board.LayerMain.GetPiece(u, v)?.GetLogic<PieceLogic_SelfFloating>()?.SetSelfFloating();
        });
    }
}
