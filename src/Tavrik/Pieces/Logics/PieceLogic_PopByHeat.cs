/*
 * At a new step, the piece pops if the floor below is a stove. The replacement, if one is defined,
 * goes into the same cell or else into a random free neighbour; with no free cell it is left out.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Makes its piece pop on a stove. Some kinds leave another piece in its place or beside it.</summary>
public sealed class PieceLogic_PopByHeat : QuorlPieceLogic
{
    public override void OnNewStep(QuorlBoard board)
    {
        if (GetDownLayerPiece(board)?.IsStove != true) return;
        // The position is kept because popping can take the piece off the board.
        var (u, v) = (U, V);
        Pop(board, PieceMain, PopSiblingMode.ByPiece);
        if (PieceMain.Info.PopByHeatReplacement_Object is not { } replacement || board.GetLayer(replacement.Layer) is not { } layer)
            return;
        if (layer.GetPiece(u, v) == null)
        {
            layer.CreatePiece(u, v, replacement.Key)?.PieceView.ScaleEnterEffect(0.3f, 0);
            return;
        }
        var free = SiblingHelper.GetSibling4(u, v)
            .Where(cell => layer.IsInBoardUV(cell.U, cell.V) && layer.GetPiece(cell.U, cell.V) == null).ToArray();
        if (free.Length == 0) return;
        free.Shuffle(board.Random);
        layer.CreatePiece(free[0].U, free[0].V, replacement.Key)?.PieceView.FakeMove(board, u, v, 0.3f, Ease.OutBack);
    }
}
