namespace Tavrik.Game.PieceLogic;

/// <summary>Makes its piece pop when it is tapped, which ends the step.</summary>
public sealed class PieceLogic_Bubble : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        RecordMove(board);
        var (u, v) = (U, V);
        Pop(board, PieceMain, PopSiblingMode.None);
        board.HandleSimplePopScore(1, u, v);
        board.FinishStep();
    }
}
