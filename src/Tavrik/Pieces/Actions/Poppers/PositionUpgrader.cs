/*
 * Sends a projectile to a cell's top piece, looking in the upper layer first, and upgrades it by
 * the requested power.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Strengthens the topmost piece of a cell.</summary>
public sealed class PositionUpgrader(QuorlBoard board, PieceActionRequest request, int u, int v) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if ((Board.LayerUp.GetPiece(u, v) ?? Board.GetUpperPiece(u, v)) is not { } piece) return;
        var effect = CreateProjectile();
        FlyOnto(piece, effect, 1, () =>
        {
            Impact(effect);
            // The piece was chosen before the flight and may be gone by now.
            if (piece.IsInBoard) piece.Upgrade(Board, Request.Power);
            PlaySound(Sounds.Game_Garbage);
        });
    }
}
