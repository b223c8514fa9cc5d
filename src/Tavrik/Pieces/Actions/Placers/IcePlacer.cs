/*
 * Places an ice piece through ObstaclePlacer, with the request's power choosing the key.
 */
namespace Tavrik.Game.PieceActions;

public sealed class IcePlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string? PieceKey => Rules.GetIceKey(Request.Power);
    protected override string PlacedEvent => GuiTypes.IcePlaced;
}
