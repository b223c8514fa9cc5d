/*
 * Places bubbles through ObstaclePlacer, supplying key and event and answering ClosesArea with
 * false.
 */
namespace Tavrik.Game.PieceActions;

public sealed class BubblePlacer(QuorlBoard board, PieceActionRequest request) : ObstaclePlacer(board, request)
{
    protected override string PieceKey => Rules.BubblePiece;
    protected override string PlacedEvent => GuiTypes.BubblePlaced;
    protected override bool ClosesArea => false;
}
