namespace Tavrik.Game;

// Pointer gestures:
//   tap in a cell        trigger a piece that reacts to taps, or send the stick up to it
//   drag over cells      move pieces, where the floor allows it; the stick follows below
//   drag beside          move the stick along
//   tap on the stick     pop its match, follow the hint, or end the step; the sign beside it shows which, and can be tapped, too
//   tap in the win show  speed it up on the stick, skip it anywhere else
partial class StickComponent
{
    const double TapSeconds = 0.3;

    // The distance from the middle of the resting stick to its edge, in cells.
    const float StickReach = 0.4f;

    double _lastMouseDownTime, _lastMouseUpTime;
    // The cells in which the pointer was pressed and last seen. They are stored, because the position of the stick changes while it rises.
    Int2 _down, _cell;

    // Whether the gesture has begun outside of all controls.
    bool _isMine;

    // Whether the gesture has begun on the board and stayed there.
    bool _lastPosInBoard;

    // Whether the gesture has left its first cell.
    bool _pressingMoved;

    // Whether the gesture has ended on the stick.
    bool _isOnStick;

    // The sign beside the stick when the pointer was released. A tap on the stick that has to wait must only do what this sign shows.
    SceneObject? _signAtRelease;

    // Taps on the board that came too early, each with the piece that the player has seen there and the obstacle in front of it.
    readonly List<(Int2 Cell, QuorlPiece? Piece, QuorlPiece? Obstacle)> _waitingTaps = [];

    // Whether the player was warned since the last tap on the board that another tap ends the step although the stick can still hit something.
    bool _attackableIndicate;

    /// <summary>Whether the player has done something that the board can't take yet.</summary>
    public bool IsGestureWaiting { get; private set; }

    QuorlBoard Model => Board.BoardMain;

    // Taps wait while a pet casts its skill, and in the moment of rest before the next step, when players already begin to tap.
    bool TapsHaveToWait =>
        Model is { ActionState: BoardActionStates.UpdateMySkill or BoardActionStates.InNewStep, GameResult: GameResults.None };

    protected override void OnUpdate()
    {
        var pointer = Theatre.Pointer;
        if (pointer.WasPressed) Press();
        if (pointer.WasReleased && _isMine)
        {
            (_isOnStick, _signAtRelease, _lastMouseUpTime) = (IsOnStick(), Board.Indicator.ShownStickSign, Theatre.Time);
            if (Board.GetMouseUVPosition() != _down) _pressingMoved = true;
            if (Model.IsAreaPieceMoving) DragOverBoard(false);
            // A second tap on the stick must not end the step before the hint of the first one has popped anything.
            IsGestureWaiting = _lastPosInBoard || !StickMain.Automation.IsShowingHint || Model.StatsRound.StickPopTimes > 0;
        }
        // Warnings only apply to the step in which they were shown.
        if (!Model.CanUserMoveSoon()) _attackableIndicate = false;
        RepeatWaitingTaps();
        if (IsGestureWaiting) Release();
        // Shows that a tap on the stick has been noticed, although it has to wait.
        if (pointer.WasReleased && IsGestureWaiting && _isOnStick) Board.Indicator.ShowStickDownRing(0.3f);

        var isHeld = pointer.IsHeld && _isMine;
        if (StickMain.UpdateStickAutomation())
        {
            if (isHeld) DragOverBoard(false);
        }
        else if (isHeld) Hold();
        else ReturnToRest();
        ShowAim();
    }

    void Release()
    {
        if (Model.CanUserMove())
        {
            // A tap on the stick waits until the stick is back.
            if (_isOnStick && !IsTap && StickMain is { IsAutomationWorking: true, AutoMatchPop: true }) return;
            HandleRelease();
        }
        else if (Model.CanUserMoveSoon())
        {
            // Until everything has landed, a tap becomes a command of the stick, which waits. All other gestures wait here.
            if (!IsTap) return;
            TapCell(_down.U, _down.V);
        }
        else if (Model.GameResult == GameResults.LevelClear) SpeedUp();
        // A row or food that the player has released behind a window is put down when the window closes.
        else if (Model.DraggedCell != null) return;
        else if (TapsHaveToWait)
        {
            if (IsTap) _waitingTaps.Add((_down, Cells.GetPiece(_down.U, _down.V), FindObstacle(_down)));
            // A tap on the stick waits for the pet, but must not end a step that hasn't begun yet.
            else if (Model.ActionState == BoardActionStates.UpdateMySkill) return;
        }
        IsGestureWaiting = false;
        HideFocus();
    }

    /// <summary>Repeats the taps that had to wait, unless the piece has changed, a new obstacle is in front of it or a lesson forbids it.</summary>
    void RepeatWaitingTaps()
    {
        if (_waitingTaps.Count == 0 || TapsHaveToWait) return;
        if (Model.CanUserMoveSoon())
            foreach (var (cell, piece, obstacle) in _waitingTaps)
                if (Cells.GetPiece(cell.U, cell.V) == piece && (FindObstacle(cell) is not { } found || found == obstacle)
                    && CanTap(cell)) TapCell(cell.U, cell.V);
        _waitingTaps.Clear();
    }

    QuorlPiece? FindObstacle(Int2 cell) => Model.StickHints.FindTouched(cell.U, cell.V).Piece;

    /// <summary>Whether the pointer has stayed in the cell where it was pressed, and the player can tap this cell.</summary>
    bool IsTap => !_pressingMoved && _lastPosInBoard && !Model.IsAreaPieceMoving && CanTap(_down);

    bool CanTap(Int2 cell) => Model.CanTutorialClickAt(cell.U, cell.V) && !Model.Config.StickPierceDisabled;

    void Press()
    {
        // A row or food that was released behind a window still has to be put down. This press closes the window.
        IsGestureWaiting = Model.DraggedCell != null;
        Board.Indicator.HideLastingNotice();
        // Controls in front of the board handle their own presses.
        _isMine = Theatre.Pointer.Over == null;
        if (!_isMine) return;
        var place = Board.GetMousePosition();
        _lastPosInBoard = Cells.IsInBoardXY(place.X, place.Y);
        _down = _cell = _lastPosInBoard ? Board.GetUV(place) : new(GetStickU, GetStickV);
        _pressingMoved = false;
        _lastMouseDownTime = Theatre.Time;
    }

    void Hold()
    {
        if (Model.CanUserMove() && (_lastPosInBoard || Model.IsAreaPieceMoving)) DragOverBoard(true);
        else if (!_lastPosInBoard && !Model.IsReplaying) DragBeside();
    }

    void DragOverBoard(bool moveStick)
    {
        if (StickMain.IsAutomationWorking) return;
        var place = Board.GetMousePosition();
        if (Model.CanUserMove()) FollowCells(Board.GetUV(place));
        if (!moveStick || !StickMain.StickEnabled) return;
        var column = Math.Clamp(Cells.GetU(place.X), 0, Board.BoardSizeU - 1);
        UpdateLocalPosition(Cells.GetMidX(column), Object.Y);
        if (!Cells.IsInBoardXY(place.X, place.Y)) _lastPosInBoard = false;
    }

    void FollowCells(Int2 cell)
    {
        var piece = Cells.GetPiece(cell.U, cell.V);
        if (piece != FocusPiece)
        {
            HideFocus();
            FocusPiece = piece;
            piece?.PieceView.ShowFocus();
        }
        if (cell != _cell) MovePiece(_cell, cell);
        _cell = cell;
        if (cell != _down) _pressingMoved = true;
    }

    /// <summary>Moves pieces along with the pointer. A fast pointer skips cells, but pieces only move from one cell to the next.</summary>
    void MovePiece(Int2 from, Int2 cell)
    {
        if (Model.Config.PieceMoveDisabled) return;
        HideFocus();
        while (from != cell && FindDragged() == null)
        {
            var (right, down) = (cell.U - from.U, cell.V - from.V);
            var next = new Int2(from.U + (Math.Abs(right) < Math.Abs(down) ? 0 : Math.Sign(right)),
                from.V + (Math.Abs(down) < Math.Abs(right) ? 0 : Math.Sign(down)));
            Model.DoPieceMove(from.U, from.V, next.U, next.V);
            from = next;
        }
        while (FindDragged() is { } dragged && MoveTowards(dragged, cell)) { }
    }

    /// <summary>
    /// Returns the cell of the piece that follows the pointer on its carpet or with its row, or null. Before anything has moved, this is the
    /// pressed piece. Otherwise, a pointer that leaves the row at once would leave the piece behind and move the next row that it passes.
    /// </summary>
    Int2? FindDragged() => Model.DraggedCell
        ?? (Model.LayerArea.GetSpecialPieceType(_down.U, _down.V) is SpecialPieceType.LineArea or SpecialPieceType.DragArea ? _down : null);

    /// <summary>Moves a piece by one cell towards another cell, if possible in the direction of the longer way. Returns whether it has moved.</summary>
    bool MoveTowards(Int2 piece, Int2 cell)
    {
        var (right, down) = (cell.U - piece.U, cell.V - piece.V);
        return Math.Abs(right) > Math.Abs(down) ? MoveSideways() || MoveVertically() : MoveVertically() || MoveSideways();

        bool MoveSideways() => right != 0 && Model.DoPieceMove(piece.U, piece.V, piece.U + Math.Sign(right), piece.V);
        bool MoveVertically() => down != 0 && Model.DoPieceMove(piece.U, piece.V, piece.U, piece.V + Math.Sign(down));
    }

    /// <summary>Moves the stick sideways with the pointer, but never beyond the board.</summary>
    void DragBeside()
    {
        if (!StickMain.StickEnabled) return;
        var x = Board.GetMousePosition().X;
        var column = Cells.GetU(x);
        if (column >= Board.BoardSizeU) x = Cells.GetX(Board.BoardSizeU - 1) + 0.9f * Board.CellWidth;
        else if (column < 0) x = Cells.GetX(0) + 0.1f * Board.CellWidth;
        UpdateLocalPosition(x, Object.Y);
    }

    void HandleRelease()
    {
        if (Model.IsAreaPieceMoving)
        {
            Model.RecordStep(ReplayActionType.DragFinish, 0, 0);
            Model.FinishPieceMove();
        }
        else if (IsTap) TapCell(_down.U, _down.V);
        else if (CanTapStick) TapStick();
    }

    void TapCell(int u, int v)
    {
        _attackableIndicate = false;
        if (Rexes.IsMySkillPanelOpened.Value) Rexes.UseCurrentSkill.Invoke();
        else if (Model.GetClickInteractionPiece(u, v) != null)
        {
            if (Model.GetInteractionBlocked(u, v, true)) return;
            // A tap waits while the stick is moving, so that a replay runs in the same order.
            if (StickMain.IsAutomationWorking || !Model.CanUserMove()) StickMain.AddAutomationClick(u, v);
            else Model.DoClickInteraction(u, v);
        }
        else if (StickMain.StickEnabled && !Model.GetInteractionBlocked(u, v, true))
        {
            if (StickMain.IsFull) Board.Indicator.ShowSmallNotifyText(ClientText.Game_Notice_StickFull);
            else StickMain.AddAutomationTarget(u, v);
        }
    }

    bool CanTapStick =>
        StickMain.StickEnabled && _isOnStick && !Model.Config.StickPopDisabled
            && Board.WindowManager.GetWindowCount(WindowLayers.Assist) == 0;

    /// <summary>Whether the pointer is on the resting stick, beside it, or on the sign that shows what a tap does.</summary>
    bool IsOnStick()
    {
        var place = Board.GetMousePosition();
        var (u, v) = Board.GetUV(place);
        return v > Board.BoardSizeV && v <= Board.BoardSizeV + 3 && u >= 2 && u <= Board.BoardSizeU - 3
            || v >= Board.BoardSizeV && Math.Abs(place.X - RestX) < StickReach
            || Board.Indicator.IsOnStickSign(Theatre.Pointer.World);
    }

    void TapStick()
    {
        if (StickMain.IsAutomationWorking)
        {
            StickMain.Automation.AddPopCommand();
            return;
        }
        if (Board.Indicator.ShownStickSign != _signAtRelease) return;
        if (_lastMouseUpTime - _lastMouseDownTime >= TapSeconds) return;
        var hints = Model.StickHints;
        if (StickMain.PieceCountStep < 1 && !StickMain.IsFull && Model.StatsRound.StickPopTimes < 1)
        {
            if (Model.AutoStickEnabled && hints.FoodHints.Count > 0) StickMain.StartHintAutomation(hints.GetBestFoodHint());
            else Board.Indicator.ShowSmallNotifyText(ClientText.Game_Notice_SkewerFirst);
        }
        else if (StickMain.CheckMatch()) StickMain.MatchPop(false);
        else if (!_attackableIndicate && hints.TouchHints.Count > 0 && GamePlays.Setup.StickTouch)
        {
            _attackableIndicate = true;
            Board.Indicator.ShowSmallNotifyText(ClientText.Game_Notice_StickCanAttack, stays: true);
        }
        else if (!Model.Config.FinishStepDisabled) StickMain.MatchPop(true);
    }

    void SpeedUp()
    {
        if (!_isOnStick) Board.SkipShow();
        else if (Rexes.TimeScale.Value is 1 or 2) Rexes.TimeScale.Value *= 2;
    }

    void ReturnToRest()
    {
        if (!StickMain.StickEnabled) return;
        var rest = GetStickInitialY;
        if (Object.Y > rest) UpdateLocalPosition(Object.X, rest);
        MoveToCenter();
    }
}
