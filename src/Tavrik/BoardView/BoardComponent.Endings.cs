namespace Tavrik.Game;

partial class BoardComponent
{
    /// <summary>Hides all hints and lets the foods jump, row by row, while the last pieces fly to the goal.</summary>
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
            var tone = $"Game_Pop{row + 1}";
            this.After(1 + row * 0.1f, () => Rexes.PlaySound.Invoke(tone));
        }
    }

    /// <summary>Ends a won game: opens the window that follows it, or a message after a test or a replay.</summary>
    public void HandleWinFinal()
    {
        ClearForEnding();
        Rexes.TimeScale.Value = 1;
        if (GamePlays.Setup.IsDebuging) Handle(new OkDialogVo { Message = ClientText.Game_TestEnded });
        else if (BoardMain.IsReplaying) ShowReplayEnded();
        else Handle(WinVo.Empty);
    }

    /// <summary>Ends a lost game: opens the window that follows it, or a message after a test or a replay.</summary>
    public void HandleLoseFinal()
    {
        ClearForEnding();
        if (GamePlays.Setup.IsDebuging) Handle(new OkDialogVo { Message = ClientText.Game_TestEnded });
        else if (BoardMain.IsReplaying) ShowReplayEnded();
        else Handle(LoseVo.Lose);
    }

    /// <summary>Ends a replay whose record is over although the game has no result yet.</summary>
    public void HandleReplayFinal()
    {
        ClearForEnding();
        ShowReplayEnded();
    }

    void ShowReplayEnded()
    {
        // A broken replay has already opened its own message, which leads back to the home page.
        if (BoardMain.Replayer is { IsBroken: true }) return;
        Handle(new OkDialogVo { Message = ClientText.ReplayEnded, OnOk = () => Rexes.CloseDoorToMainScene.Invoke(PageId.Home) });
    }

    void ClearForEnding()
    {
        ClearStickTouchAiming();
        ClearTargetHighLight();
        CloseSkillTipsWindow();
        Indicator.HideStickIndicators();
    }
}
