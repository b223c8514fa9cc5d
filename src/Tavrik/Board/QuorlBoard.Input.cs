namespace Tavrik.Game;

partial class QuorlBoard
{
    /// <summary>Whether the board waits for an action: nothing is moving or flying, and no window is open.</summary>
    public bool IsInIdleState() =>
        IsPlayersTurn && IsResting && !StickMain.IsAutomationWorking && !BoardView.WindowManager.IsAnyWindowPopped;

    /// <summary>Whether the player may act now.</summary>
    public bool CanUserMove() => IsResting && CanUserMoveSoon();

    /// <summary>Whether the player may act as soon as everything has landed.</summary>
    public bool CanUserMoveSoon() =>
        IsPlayersTurn && !IsReplaying && Ai == null
        && BoardView.WindowManager.GetWindowCount(WindowLayers.Dialog) == 0
        && BoardView.WindowManager.GetWindowCount(WindowLayers.Normal) == 0
        && BoardView.WindowManager.GetWindowCount(WindowLayers.TopDialog) == 0
        && CheckTimeAndNetworkStatus();

    bool IsPlayersTurn =>
        _canUserMoveInternal && _gameResult == GameResults.None && !_isGoalReached && _actionState == BoardActionStates.Idle;
    bool IsResting => _actionStateTimer <= 0 && !IsAnythingUnderWay;

    public void RecordStep(ReplayActionType action, int u, int v)
    {
        _recorder?.AddStep(action, u, v, _rnd.Seed);
        _replayer?.ValidateAction(action, u, v, _rnd.Seed);
    }

    /// <summary>Records a detail that a replay must reproduce.</summary>
    public void RecordExInfo(string name, int u, int v, int value, string? exInfo)
    {
        if (!RecorderExInfoEnabled) return;
        _recorder?.AddExInfo(name, u, v, value, exInfo);
        _replayer?.ValidateExInfo(name, u, v, value, exInfo);
    }

    public void PerformUndo()
    {
        if (StickMain.IsAutomationWorking) return;
        Indicator.HideUndo();
        if (StatsRound.StickPopTimes > 0) BoardView.ShowClickToMoveDown();
        else Indicator.HideStickIndicators();
        GotoState(BoardActionStates.Undo, 0);
        RaiseEvent(GuiTypes.UndoPressed);
    }

    /// <summary>Puts the pieces skewered in this step back onto the board, like the undo button.</summary>
    public void TakeBackStick()
    {
        if (!StickMain.CanUndo) return;
        // In all other states, the rules cause this, so a replay does it without a recorded action.
        if (_actionState is BoardActionStates.Idle or BoardActionStates.UpdateMySkill) RecordStep(ReplayActionType.Undo, 0, 0);
        StickMain.UndoStickActions();
    }

    void DoState_Undo()
    {
        RecordStep(ReplayActionType.Undo, 0, 0);
        var count = StickMain.UndoStickActions();
        BoardView.CheckShowStickHint(true);
        GotoState(BoardActionStates.Idle, count * 0.1f + 0.1f);
    }
}
