namespace Tavrik.Game.PieceLogic;

/// <summary>Turns the board when tapped.</summary>
public sealed class PieceLogic_RotationButton : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        board.StickMain.UndoStickActions();
        // The button turns with the board, so its cell is noted first.
        RecordClick(board);
        board.DoRotation(PieceMain.Info.RotationMode);
        board.FinishStep();
    }
}
