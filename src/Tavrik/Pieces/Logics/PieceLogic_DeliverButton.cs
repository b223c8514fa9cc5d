namespace Tavrik.Game.PieceLogic;

/// <summary>Fills the free cells around it when tapped.</summary>
public sealed class PieceLogic_DeliverButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (board.LayerMain.GetEmptyNeignbors(U, V).Length == 0) return;
        // What it delivers is drawn, so a replay needs the tap and not only the fire.
        RecordClick(board);
        PieceLogic_Deliver.DoDeliver2(board, U, V);
        board.StickMain.MatchPop(true);
    }
}
