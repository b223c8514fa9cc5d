/*
 * Covers cells with vines through LayerUpPlacer, keyed by the requested power.
 */
namespace Tavrik.Game.PieceActions;

public sealed class VinePlacer(QuorlBoard board, PieceActionRequest request) : LayerUpPlacer(board, request)
{
    protected override string? GetPieceKey() => Rules.GetVineKey(Request.Power);
}
