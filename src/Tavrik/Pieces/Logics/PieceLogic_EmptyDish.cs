namespace Tavrik.Game.PieceLogic;

/// <summary>A dish that waits for its blast says so when tapped.</summary>
public sealed class PieceLogic_EmptyDish : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board) =>
        board.BoardView.Indicator.ShowNotifyText(ClientText.Game_Notice_BlastDishLater, false);
}
