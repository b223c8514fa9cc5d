/*
 * Places a stone through ObstaclePlacer, its key looked up from the requested power.
 */
namespace Tavrik.Game.PieceActions;

public sealed class StonePlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string? PieceKey => Rules.GetStoneKey(Request.Power);
    protected override string PlacedEvent => GuiTypes.StonePlaced;
}
