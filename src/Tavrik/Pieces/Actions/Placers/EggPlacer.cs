/*
 * Replaces a random piece with an opened or closed egg through ObstaclePlacer; just the closed egg
 * passes an event name to the announcement.
 */
namespace Tavrik.Game.PieceActions;

public sealed class EggPlacer(QuorlBoard board, PieceActionRequest request, bool opened) : ObstaclePlacer(board, request)
{
    protected override string PieceKey => opened ? Rules.EggOpenedPiece : Rules.EggClosedPiece;
    protected override string? PlacedEvent => opened ? null : GuiTypes.EggClosedPlaced;
    protected override PieceFindOptions FindOption => PieceFindOptions.FoodUp5;
    protected override bool PrefersFloating => false;
}
