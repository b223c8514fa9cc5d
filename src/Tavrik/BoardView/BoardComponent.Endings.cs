namespace Tavrik.Game;

partial class BoardComponent
{
    const string TestEnded = "关卡测试结束";

    /// <summary>Shown when the last pieces fly to the goal: the foods jump for joy, row after row.</summary>
    public void ShowGoalReached()
    {
        Indicator.HideStickIndicators();
        Indicator.HideUndo();
        ClearStickTouchAiming();
        if (!Theatre.IsWatched) return;
        foreach (var piece in BoardMain.LayerMain.FindPieces(static piece => piece.IsFood))
            piece.PieceView.ScaleUpDownEffect(1.22f, 0.14f, 2, 1 + piece.V * 0.1f);
        for (var row = 0; row < BoardSizeV; row++)
        {
            var tone = FormattableString.Invariant($"Game_Pop{row + 1}");
            this.After(1 + row * 0.1f, () => Rexes.PlaySound.Invoke(tone));
        }
    }

    /// <summary>A won game has ended.</summary>
    public void HandleWinFinal()
    {
        ClearForEnding();
        Rexes.TimeScale.Value = 1;
        if (GamePlays.Setup.IsDebuging) Handle(new OkDialogVo { Message = TestEnded });
        else if (BoardMain.IsReplaying) Handle(new OkDialogVo { Message = ClientText.ReplayEnded });
        else Handle(WinVo.Empty);
    }

    /// <summary>A lost game has ended.</summary>
    public void HandleLoseFinal()
    {
        ClearForEnding();
        if (GamePlays.Setup.IsDebuging) Handle(new OkDialogVo { Message = TestEnded });
        else if (BoardMain.IsReplaying)
            Handle(new OkDialogVo { Message = ClientText.ReplayEnded, OnOk = () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home) });
        else Handle(LoseVo.Lose);
    }

    void ClearForEnding()
    {
        ClearStickTouchAiming();
        ClearTargetHighLight();
        CloseSkillTipsWindow();
        Indicator.HideStickIndicators();
    }
}
