namespace Tavrik.Game.PieceLogic;

/// <summary>Takes the stick's top piece onto its cell.</summary>
public sealed class PieceLogic_PlaceButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (board.LayerMain.GetPiece(U, V) != null || board.StickMain.PickOne() is not { } piece) return;
        board.LayerMain.SetPiece(U, V, piece, true, Ease.OutBack, board.LayerMain.MoveDownDuration);
        RecordClick(board);
        board.StickMain.MatchPop(true);
    }
}
