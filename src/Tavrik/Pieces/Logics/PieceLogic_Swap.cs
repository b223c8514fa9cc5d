/*
 * Collects the four neighbours that pass CanSwap, picks one at random and exchanges the two pieces
 * within their layer.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Swaps its piece with a random neighbour in each step.</summary>
public sealed class PieceLogic_Swap : QuorlPieceLogic
{
    public override void OnPieceAction(QuorlBoard board)
    {
        if (board.GetLayer(PieceMain.Layer) is not { } layer) return;
        var (u, v) = (U, V);
        Int2[] beside = [new(u, v - 1), new(u, v + 1), new(u - 1, v), new(u + 1, v)];
        var candidates = Array.FindAll(beside, cell => CanSwap(board, layer, cell.U, cell.V));
        if (candidates.Length == 0) return;

        var goal = candidates[board.Random.Range(0, candidates.Length)];
        // Both pieces are taken out before either is placed, so neither is set into a cell that is
        // still occupied.
        layer.PickPiece(u, v);
        var other = layer.PickPiece(goal.U, goal.V);
        layer.SetPiece(goal.U, goal.V, PieceMain, true, Ease.OutBack, layer.MoveDownDuration);
        layer.SetPiece(u, v, other, true, Ease.OutBack, layer.MoveDownDuration);
    }

    /// <summary>
    /// An empty cell passes too, since a missing piece has no DoSwapAction. Pieces that swap by
    /// themselves are refused.
    /// </summary>
    public static bool CanSwap(QuorlBoard board, BoardLayer layer, int u, int v) =>
        layer.IsInBoardUV(u, v) && !board.GetBlockPiece(u, v) && !board.GetIsLocked(u, v)
            && layer.GetPiece(u, v)?.Info.DoSwapAction != true;
}
