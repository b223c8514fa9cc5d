namespace Tavrik.Game.PieceLogic;

/// <summary>Rotates the board when its piece is tapped, which ends the step.</summary>
public sealed class PieceLogic_RotationButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        RecordMove(board);
        board.DoRotation(PieceMain.Info.RotationMode);
        board.FinishStep();
    }
}
