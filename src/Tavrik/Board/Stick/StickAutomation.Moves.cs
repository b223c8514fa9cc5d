namespace Tavrik.Game;

// Moves the stick up through a column, cell by cell, and back down.
partial class StickAutomation
{
    const float Speed = 30, HintSpeed = 18;

    // Small enough that the stick never skips a cell.
    const float UpStepSpan = 0.03f;

    Int2 _goal, _last;
    bool _hintMode;

    /// <summary>The number of pieces that the stick has skewered on its way up.</summary>
    public int PierceCount { get; private set; }

    float StepLength => (_hintMode && !Board.IsReplaying ? HintSpeed : Speed) * Theatre.StepTime;

    void StartMovingUp(Int2 goal, bool hintMode)
    {
        Board.RecordStep(ReplayActionType.StickPierce, goal.U, goal.V);
        (_goal, _hintMode) = (goal, hintMode);
        _last = new(_stick.StickView.GetStickU, _stick.StickView.GetStickV);
        _state = AutomationState.Up;
    }

    void HandleUp()
    {
        var layer = Board.LayerMain;
        var x = layer.GetMidX(_goal.U);
        var y = _stick.StickView.Object.Y;
        var end = y + StepLength;
        while (y < end)
        {
            y = Math.Min(y + UpStepSpan, end);
            var cell = new Int2(_goal.U, layer.GetV(y));
            if (cell != _last)
            {
                _last = cell;
                if (!Enter(cell))
                {
                    _state = AutomationState.Down;
                    return;
                }
            }
            _stick.StickView.UpdateLocalPosition(x, y);
            if (cell.V <= _goal.V)
            {
                HandleReachUp(cell.U, cell.V);
                _state = AutomationState.Down;
                return;
            }
            if (_stick.IsFull)
            {
                if (NextAction != QueueActions.Pop) _queue.Clear();
                if (HandleReachUp(cell.U, cell.V)) _state = AutomationState.Down;
                return;
            }
        }
    }

    /// <summary>Handles the stick's arrival in a cell. Returns false if it can't go on.</summary>
    bool Enter(Int2 cell)
    {
        if (!Board.TestBlockingStickUp(cell.U, cell.V, true)) return false;
        switch (_stick.DoStickPierceAction(cell.U, cell.V, cell == _goal, false))
        {
            case ActionState.TouchFinishStep or ActionState.TouchOnly: return false;
            case ActionState.Pierce: PierceCount++; break;
        }
        return true;
    }

    /// <summary>Handles a stick that is full or has reached its goal. Returns false if a match has made room on it.</summary>
    bool HandleReachUp(int u, int v)
    {
        var top = _stick.GetPieceAt(0);
        var popped = _stick.HandleAutoMatchPop();
        if (top is { IsSmall: false } && !_stick.ContainsPiece(top) && !Board.Config.DisableStickSiblingPop) PopAround(u, v, top);
        _stick.Board.CheckShowStickHint(true);
        if (PierceCount == 0 && _stick.CanAttackLayerDown && !Board.GetIsLocked(u, v)
            && Board.LayerMain.GetPiece(u, v) == null && Board.LayerDown.GetPiece(u, v) != null)
            Board.StickTouch(u, v, true, true);
        return !popped;
    }

    /// <summary>Hits the cells around the tip of the stick after a match has popped there.</summary>
    void PopAround(int u, int v, QuorlPiece top)
    {
        var power = GamePlays.Setup.GetAttackAbilityValue(CharacterAbilities.StickSiblingPop);
        var further = GamePlays.Ability.Attack_AdditionalStickSiblingPopPower;
        for (var i = 0; i < power; i++) Pop();
        for (var i = 0; i < further; i++)
        {
            Pop();
            Board.MyBuffList.FindPosition(AttackAbilities.AdditionalStickSiblingPopPower, true);
        }
        if (power > 0 || further > 0 || !_stick.IsStartupStick)
        {
            Board.LayerMain.SetPiecePushForceSibling4(u, v, 0.2f, 0.2f);
            Board.LayerUp.SetPiecePushForceSibling4(u, v, 0.2f, 0.2f);
            Board.LayerDown.SetPiecePushForceSibling4(u, v, 0.2f, 0.2f);
            _stick.Board.ShowStickSiblingPopEffect(u, v);
        }
        if (_stick.StickInfo?.HasAttackAbility(AttackAbilities.StickPopByHp) == true)
            Board.QueueDish(top.TypeId, u, v, DishTypes.Cross, BlastOptions.None, 1);

        void Pop() => Board.PopPosition(u, v, PopIntent.Normal, PopSiblingMode.PowerSibling);
    }

    void HandleDown()
    {
        PierceCount = 0;
        var view = _stick.StickView;
        var rest = view.GetStickInitialY;
        // Skips the slow return when further commands are waiting.
        var y = _queue.Count > 0 && !_hintMode ? rest : view.Object.Y - StepLength;
        view.UpdateLocalPosition(view.Object.X, Math.Max(y, rest));
        if (y <= rest) HandleReachOriginPosition();
    }

    void HandleReachOriginPosition()
    {
        _state = AutomationState.Next;
        if (_stick.PieceCountStep > 0) Rexes.DoControllerEvent.Invoke(GuiTypes.StickPierce);
        Board.MyPetList.UpdatePetStates();
    }
}
