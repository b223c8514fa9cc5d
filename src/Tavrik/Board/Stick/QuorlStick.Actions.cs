namespace Tavrik.Game;

// The player's actions with the stick within a step, and how to undo them.
partial class QuorlStick
{
    readonly List<UserAction> _actions = [];

    public bool IsAutomationWorking => Automation.IsWorking;
    public bool CanUndo => _actions.Count > 0;

    /// <summary>Moves the stick into a cell, where it hits or skewers the piece.</summary>
    /// <param name="exactPosition">Whether the player has chosen exactly this cell.</param>
    /// <param name="includeFloating">Whether the stick also takes a floating piece.</param>
    public ActionState DoStickPierceAction(int u, int v, bool exactPosition, bool includeFloating)
    {
        if (!StickEnabled || IsFull) return ActionState.None;
        StickView.SetLastUV(u, v);
        return DoStickPierceAction(exactPosition, includeFloating);
    }

    public ActionState DoStickPierceAction(bool exactPosition, bool includeFloating)
    {
        if (!StickEnabled) return ActionState.None;
        var action = new StickPierceAction(StickView.LastU, StickView.LastV, exactPosition, includeFloating);
        var state = action.Do(BoardMain);
        if (state == ActionState.None) return state;
        _actions.Add(action);
        if (state == ActionState.TouchFinishStep)
        {
            CreateSwapAreaOnActions();
            UnsafeMatchPop();
        }
        return state;
    }

    /// <summary>Adds the cells that the stick has entered to the attack area.</summary>
    void CreateSwapAreaOnActions()
    {
        if (!Rules.CreateAttackAreaStick) return;
        foreach (var action in _actions)
            if (action is StickPierceAction pierce) BoardMain.CreateAttackArea(pierce.U, pierce.V, false, false);
    }

    /// <summary>Puts the pieces skewered in this step back onto the board, the newest first. Returns their number.</summary>
    public int UndoStickActions()
    {
        if (!StickEnabled || _pieces.Count == 0 && _actions.Count == 0) return 0;
        var count = PieceCountStep;
        StickView.SetInitialPosition();
        foreach (var piece in Pieces)
        {
            piece.PieceView.HideMatchNotice();
            StopEffects(piece.PieceView);
            piece.PieceView.SetRenderOrderNormal();
        }
        var actions = _actions.ToArray();
        _actions.Clear();
        for (var i = 0; i < actions.Length; i++)
        {
            var action = actions[^(i + 1)];
            action.Step = i;
            action.Undo(BoardMain);
        }
        _stepPieces.Clear();

        StickView.UpdatePiecesPosition(true);
        Indicator.HideUndo();
        if (BoardMain.StatsRound.StickPopTimes == 0 || BoardMain.Config.DisableMakeMoveArea) Indicator.HideStickIndicators();
        else Board.ShowClickToMoveDown();
        Indicator.HideMatchCount();
        BoardMain.Record?.Cancel();
        BoardMain.MyPetList.UpdatePetStates();
        StickView.HideFocus();
        BoardMain.UpdateBasicUI(false);
        return count;
    }

    static void StopEffects(PieceComponent view)
    {
        view.StopShakeEffect();
        view.StopFloatingEffect();
        view.StopShapeEffect(true);
    }

    bool CanCommand => StickEnabled && BoardMain.ActionState == BoardActionStates.Idle;

    public void AddAutomationTarget(int u, int v)
    {
        if (CanCommand) Automation.AddTarget(u, v, false);
    }

    public void AddAutomationClick(int u, int v)
    {
        if (CanCommand) Automation.AddClick(u, v);
    }

    /// <summary>Carries out a hint automatically.</summary>
    public void StartHintAutomation(StickFoodHint? hint)
    {
        if (hint == null) return;
        Board.CloseSkillTipsWindow();
        foreach (var (u, v, click) in hint.Positions)
        {
            if (click) Automation.AddClick(u, v);
            else Automation.AddTarget(u, v, true);
        }
        Rexes.DoControllerEvent.Invoke(GuiTypes.StickHintClicked);
    }

    /// <summary>Continues the current command. Returns false if there is none.</summary>
    public bool UpdateStickAutomation()
    {
        if (!IsAutomationWorking) return false;
        Automation.Update();
        return true;
    }

    public void StopAutomation()
    {
        if (!StickEnabled) return;
        Automation.Stop();
        _stepPieces.Clear();
        Indicator.HideUndo();
        StickView.HideFocus();
    }
}
