namespace Tavrik.Game.PieceLogic;

/// <summary>Explodes when tapped, and fires the stick, too.</summary>
public sealed class PieceLogic_BombBubble : QuorlPieceLogic
{
    public override void OnClickInteraction(QuorlBoard board)
    {
        if (PieceMain.WrapType != PieceWrapType.None)
        {
            PieceMain.PieceView.WrongEffect(0.2f, 0.5f);
            board.BoardView.Indicator.ShowSmallNotifyText(PieceMain.WrapType == PieceWrapType.SleepOneStep
                ? ClientText.Game_Notice_PieceSleepOneStep
                : ClientText.Game_Notice_PieceWrapped);
            return;
        }
        RecordClick(board);
        board.Count(static stats => stats.SkillUseTimes++);
        Pop(board, PieceMain, PopSiblingMode.None);
        board.StickMain.MatchPop(!KeepStepOpen(board));
    }

    /// <summary>With the right skill the first strike of a step is free.</summary>
    static bool KeepStepOpen(QuorlBoard board)
    {
        if (!GamePlays.Ability.Attack_StickAttackTwice || board.MyStickAttackTwiceFlag) return false;
        board.MyStickAttackTwiceFlag = true;
        board.BoardView.CheckShowStickHint(true);
        board.BoardView.CheckShowTouchHint(true);
        board.BoardView.Indicator.ShowNotifyText(ClientText.Game_Notice_StickAttackTwice, false);
        return true;
    }
}
