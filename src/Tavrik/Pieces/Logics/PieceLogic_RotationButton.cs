namespace Tavrik.Game.PieceLogic;

/// <summary>Turns the board when tapped.</summary>
public sealed class PieceLogic_RotationButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        RecordMove(board);
        board.DoRotation(PieceMain.Info.RotationMode);
        board.FinishStep();
    }
}
