namespace Tavrik.Game.PieceLogic;

/// <summary>Moves the stick's top piece into the button's cell when the button is tapped.</summary>
public sealed class PieceLogic_PlaceButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (board.LayerMain.GetPiece(U, V) != null || board.StickMain.PieceCount == 0) return;
        RecordClick(board);
        board.LayerMain.SetPiece(U, V, board.StickMain.PickOne(), true, Ease.OutBack, board.LayerMain.MoveDownDuration);
        board.StickMain.MatchPop(true);
    }
}
