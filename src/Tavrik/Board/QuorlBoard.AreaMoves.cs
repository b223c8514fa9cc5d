namespace Tavrik.Game;

// In some cells, the player can move pieces by hand: swap two, drag one along, or rotate a whole line.
partial class QuorlBoard
{
    SpecialPieceType _currentAreaMove;
    AreaSwapInfo? _areaSwapInfo;
    AreaLineInfo? _areaLineInfo;

    public bool IsAreaPieceMoving { get; private set; }

    /// <summary>The cell of the piece that the player drags over a carpet or pushes together with its row, or null.</summary>
    public Int2? DraggedCell { get; private set; }

    /// <summary>Shows or hides the marks of the cells where pieces can be moved.</summary>
    public void SetAreaVisible(bool visible, bool animate)
    {
        var delay = 0f;
        foreach (var mark in _layerArea.FindPieces())
        {
            if (!visible && animate)
            {
                mark.PieceView.ScaleToZero(0.3f);
                continue;
            }
            mark.PieceView.Active = visible;
            mark.PieceView.StopShapeEffect(true);
            if (visible && animate) mark.PieceView.ScaleEnterEffect(0.3f, delay += 0.04f);
        }
    }

    /// <summary>Starts or stops the pulsing of the marks that <see cref="SetAreaVisible"/> shows.</summary>
    public void SetAreaScaleRepeatedly(bool enabled)
    {
        var delay = 0f;
        foreach (var mark in _layerArea.FindPieces())
            if (enabled) mark.PieceView.ScaleUpDownRepeatedly(0.8f, 0.3f, delay += 0.04f);
            else mark.PieceView.ScaleToOrigin(0.3f);
    }

    void ClearAreaInfos()
    {
        IsAreaPieceMoving = false;
        _currentAreaMove = SpecialPieceType.None;
        _areaSwapInfo = null;
        DraggedCell = null;
        _areaLineInfo = null;
    }

    /// <summary>
    /// Moves a piece by one cell while the player drags it. Returns whether a piece has moved. A diagonal move goes vertically first.
    /// </summary>
    public bool DoPieceMove(int fromU, int fromV, int toU, int toV)
    {
        if (_actionState != BoardActionStates.Idle || Config.PieceMoveDisabled) return false;
        // The pointer can leave the board and come back. A replay couldn't repeat a move from outside.
        if (!_layerMain.IsInBoardUV(fromU, fromV) || !_layerMain.IsInBoardUV(toU, toV)) return false;
        if (_layerUp.GetIsLocked(fromU, fromV) || _layerUp.GetIsLocked(toU, toV)) return false;
        if (Math.Abs(fromU - toU) == 1 && Math.Abs(fromV - toV) == 1)
            return DoPieceMove(fromU, fromV, fromU, toV) && DoPieceMove(fromU, toV, toU, toV);

        var move = _currentAreaMove != SpecialPieceType.None ? _currentAreaMove : _layerArea.GetSpecialPieceType(fromU, fromV);
        var moved = move switch
        {
            SpecialPieceType.LineArea => DoAreaLine(fromU, fromV, toU, toV),
            SpecialPieceType.DragArea => DoAreaDrag(fromU, fromV, toU, toV),
            _ => CanSwapFrom(move, fromU, fromV) && DoAreaSwap(fromU, fromV, toU, toV),
        };
        if (!moved) return false;
        Count(static stats => stats.PieceDragged++);
        _currentAreaMove = move;
        IsAreaPieceMoving = true;
        return true;
    }

    /// <summary>
    /// Records a move, and puts the pieces skewered in this step back onto the board. Call this before anything moves: everything that
    /// follows belongs to this action in the record, and the skewered pieces still find their own cells empty.
    /// </summary>
    void BeginPieceMove(int fromU, int fromV, int toU, int toV)
    {
        if (!IsReplaying)
        {
            RecordStep(ReplayActionType.DragStart, fromU, fromV);
            RecordStep(ReplayActionType.DragMove, toU, toV);
        }
        StickMain.UndoStickActions();
    }

    /// <summary>Ends the player's drag. Call this when the pointer was released.</summary>
    public void FinishPieceMove()
    {
        if (_currentAreaMove == SpecialPieceType.LineArea) FinishAreaLine();
        else if (_currentAreaMove == SpecialPieceType.DragArea) FinishStep();
    }

    bool CanSwapFrom(SpecialPieceType move, int u, int v) =>
        move == SpecialPieceType.SwapArea || Ability.Attack_SwapPieceFreeByHp || Ability.Attack_SwapPieceAllArea || Ability.Attack_MoveDish
        || Rules.MoveDishBlast || Rules.CanMoveFloatingPiece && _layerMain.GetIsFloating(u, v);

    bool DoAreaSwap(int fromU, int fromV, int toU, int toV)
    {
        if (_areaSwapInfo != null || !GetCanDrag(fromU, fromV, false) || !GetCanDrag(toU, toV, true)) return false;
        if (!BoardMathHelper.IsSibling(fromU, fromV, toU, toV) || _layerMain.GetPiece(fromU, fromV) is not { } piece)
            return false;
        var isFree = Ability.Attack_SwapPieceAllArea || Ability.Attack_SwapPieceFreeByHp || piece.IsFloating
            || piece.IsEnergyPiece && (Ability.Attack_MoveDish || Rules.MoveDishBlast);
        if (!isFree && (_layerArea.GetPiece(fromU, fromV) == null || !_layerArea.GetIsArea(toU, toV))) return false;
        BeginPieceMove(fromU, fromV, toU, toV);
        _areaSwapInfo = new(fromU, fromV, toU, toV);
        GotoState(BoardActionStates.SwapBegin, BoardActionPhase.FirstStep, 0);
        return true;
    }

    bool DoAreaDrag(int fromU, int fromV, int toU, int toV)
    {
        if (DraggedCell is { } cell ? cell != new Int2(fromU, fromV) : _layerArea.GetPiece(fromU, fromV) == null) return false;
        if (_layerArea.GetSpecialPieceType(toU, toV) != SpecialPieceType.DragArea) return false;
        if (!CanMove(fromU, fromV) || !CanMove(toU, toV)) return false;
        BeginPieceMove(fromU, fromV, toU, toV);
        var dragged = _layerMain.PickPiece(fromU, fromV);
        var other = _layerMain.PickPiece(toU, toV);
        _layerMain.SetPiece(toU, toV, dragged, true, Ease.Linear, 0.1f);
        _layerMain.SetPiece(fromU, fromV, other, true, Ease.Linear, 0.05f);
        DraggedCell = new(toU, toV);
        return true;

        bool CanMove(int u, int v) => _layerMain.GetCanMove(u, v) && !_layerUp.GetBlockStickUp(u, v);
    }

    bool DoAreaLine(int fromU, int fromV, int toU, int toV)
    {
        var direction = BoardMathHelper.GetUVMode(fromU, fromV, toU, toV);
        var step = direction == UVMode.U ? toU - fromU : toV - fromV;
        if (_areaLineInfo is { } line ? line.Span.Direction != direction : _layerArea.GetPiece(fromU, fromV) == null)
            return false;
        if (step is not (1 or -1)) return false;
        if (_areaLineInfo == null)
        {
            if (FindSpan(fromU, fromV, direction) is not { } span) return false;
            for (var i = 0; i < span.Count; i++)
                if (_layerMain.GetBlockPiece(span.GetCell(i).U, span.GetCell(i).V)) return false;
            _areaLineInfo = new(span);
        }
        BeginPieceMove(fromU, fromV, toU, toV);
        _areaLineInfo.Offset += step;
        TurnLine(_areaLineInfo.Span, step);
        DraggedCell = new(toU, toV);
        return true;
    }

    AreaLineSpan? FindSpan(int u, int v, UVMode direction)
    {
        var (stepU, stepV) = direction switch { UVMode.U => (1, 0), UVMode.V => (0, 1), _ => (0, 0) };
        if (direction == UVMode.None) return null;
        var (before, after) = (0, 0);
        while (_layerArea.GetIsArea(u - stepU * (before + 1), v - stepV * (before + 1))) before++;
        while (_layerArea.GetIsArea(u + stepU * (after + 1), v + stepV * (after + 1))) after++;
        if (before + after == 0) return null;
        return new(u - stepU * before, v - stepV * before, u + stepU * after, v + stepV * after, direction);
    }

    void TurnLine(AreaLineSpan span, int step)
    {
        var count = span.Count;
        var pieces = new QuorlPiece?[count];
        for (var i = 0; i < count; i++) pieces[i] = _layerMain.PickPiece(span.GetCell(i).U, span.GetCell(i).V);
        for (var i = 0; i < count; i++)
        {
            var cell = span.GetCell((i + step + count) % count);
            _layerMain.SetPiece(cell.U, cell.V, pieces[i], true, Ease.Linear, 0.07f);
        }
    }

    void FinishAreaLine()
    {
        if (_areaLineInfo is not { } line) return;
        if (line.Offset != 0)
        {
            if (_layerMain.CalculateMatches().HasPop)
            {
                FinishStep();
                return;
            }
            for (; line.Offset != 0; line.Offset -= Math.Sign(line.Offset)) TurnLine(line.Span, -Math.Sign(line.Offset));
        }
        ClearAreaInfos();
    }
}
