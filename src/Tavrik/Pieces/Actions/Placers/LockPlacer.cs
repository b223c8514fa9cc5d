/*
 * Covers cells with locks through LayerUpPlacer, keyed by the requested power.
 */
namespace Tavrik.Game.PieceActions;

public sealed class LockPlacer(QuorlBoard board, PieceActionRequest request) : LayerUpPlacer(board, request)
{
    protected override string? GetPieceKey() => Rules.GetLockKey(Request.Power);
}
