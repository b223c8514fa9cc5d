namespace Tavrik.Game.PieceLogic;

/// <summary>Makes its piece explode when it is tapped. This also pops the matches on the stick and ends the step.</summary>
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

    /// <summary>Whether the step continues. With the ability StickAttackTwice, the first attack in each step doesn't end it.</summary>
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
