/*
 * A tap passes two checks, the wrap and the reach, before it is recorded and the piece goes to the
 * stick. Matching on the stick and the hints follow, because they depend on its new content.
 */
namespace Tavrik.Game.PieceLogic;

/// <summary>Moves a floating piece directly to the stick when it is tapped.</summary>
public sealed class PieceLogic_PutInStick : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (QuorlHelper.IgnoreStick(PieceMain.WrapType))
        {
            PieceMain.PieceView.WrongEffect(0.2f, 0.5f);
            if (PieceMain.WrapType == PieceWrapType.SleepOneStep)
                board.BoardView.Indicator.ShowSmallNotifyText(ClientText.Game_Notice_PieceSleepOneStep);
            return;
        }
        // The piece must float and be unlocked, unless the ability Attack_StickPickUpAnywhere
        // lifts both conditions.
        var isInReach = PieceMain.IsFloating && !board.GetIsLocked(U, V);
        if (!isInReach && !GamePlays.Ability.Attack_StickPickUpAnywhere) return;

        RecordClick(board);
        board.StickMain.DoStickPierceAction(U, V, false, true);
        board.CreatePopperTimer(OriginPositionTypes.Stick, PlayerSides.MySide, 0.1f, null);
        board.StickMain.HandleAutoMatchPop();
        board.BoardView.CheckShowStickHint(true);
        board.BoardView.CheckShowTouchHint(true);
    }
}
