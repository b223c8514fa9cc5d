/*
 * Supplies ObstaclePlacer with a garbage piece, whose key is looked up from the requested power.
 */
namespace Tavrik.Game.PieceActions;

public sealed class GarbagePlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string? PieceKey => Rules.GetGarbageKey(Request.Power);
    protected override string PlacedEvent => GuiTypes.GarbageBlaced;
}
