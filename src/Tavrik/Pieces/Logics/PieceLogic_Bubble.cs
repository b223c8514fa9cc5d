namespace Tavrik.Game.PieceLogic;

/// <summary>Pops when tapped, which costs a step.</summary>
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
