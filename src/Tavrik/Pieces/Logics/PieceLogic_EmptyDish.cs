namespace Tavrik.Game.PieceLogic;

/// <summary>Shows a notice when a dish that is about to blast is tapped.</summary>
public sealed class PieceLogic_EmptyDish : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board) =>
        board.BoardView.Indicator.ShowNotifyText(ClientText.Game_Notice_BlastDishLater, false);
}
