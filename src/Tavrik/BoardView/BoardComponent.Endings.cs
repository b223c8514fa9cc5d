namespace Tavrik.Game;

partial class BoardComponent
{
    const string TestEnded = "关卡测试结束";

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
        else if (BoardMain.IsReplaying) Handle(new OkDialogVo { Message = ClientText.ReplayEnded, OnOk = () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home) });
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
