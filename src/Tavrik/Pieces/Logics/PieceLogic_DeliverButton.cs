namespace Tavrik.Game.PieceLogic;

/// <summary>Fills the free cells around its piece when it is tapped.</summary>
public sealed class PieceLogic_DeliverButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (board.LayerMain.GetEmptyNeignbors(U, V).Length == 0) return;
        // The new pieces are random, so the tap itself has to be recorded.
        RecordClick(board);
        PieceLogic_Deliver.DoDeliver2(board, U, V);
        board.StickMain.MatchPop(true);
    }
}
