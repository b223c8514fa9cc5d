/*
 * Places the piece named by TypeHint on the first listed position of the multiple request or,
 * without one, on a cell found by search.
 */
namespace Tavrik.Game.PieceActions;

/// <summary>Places one piece of any kind.</summary>
public sealed class PiecePlacer(QuorlBoard board, PieceActionRequest request) : PieceAction(board, request)
{
    protected override void OnStart()
    {
        if ((MultipleRequest?.Positions is [var first, ..] ? first : FindPositionByRequest()) is { } cell)
            PlacePiece(cell.U, cell.V, Request.TypeHint, Request.Duration, Request.Delay, Request.Sound);
    }
}
