namespace Tavrik.Game;

// After a pop, pieces fall and new ones follow. The board runs one pass after another until the layer is complete or a
// pass changes nothing. Without the second condition, a cell that no piece can reach would keep the board busy forever.
partial class BoardLayer
{
    bool _slideSideFlag;

    public bool NeedFillRow() => FillOption switch
    {
        BoardFillOption.PushDown => IsRowEmpty(SizeV - 1),
        BoardFillOption.FillAll => BoardContainsEmpty(false),
        BoardFillOption.SlideDown => BoardContainsEmpty(true),
        _ => false,
    };

    /// <summary>Runs one pass of refilling. Returns true when the layer is complete or nothing can move any more.</summary>
    public bool FillRow() => FillOption switch
    {
        BoardFillOption.PushDown => FillRow_MoveDown(),
        BoardFillOption.FillAll => FillRow_FillAll(),
        BoardFillOption.SlideDown => FillRow_SlideDown(true) && FillRow_SlideDown(false),
        _ => true,
    };

    /// <summary>Moves all rows down together once the bottom row is empty.</summary>
    bool FillRow_MoveDown()
    {
        RemoveButtomPieces();
        var changed = IsRowEmpty(SizeV - 1) && FillOneRow();
        RemoveButtomPieces();
        return !changed || !IsRowEmpty(SizeV - 1);
    }

    /// <summary>Moves all rows down by one and fills the top row; returns whether anything changed.</summary>
    public bool FillOneRow()
    {
        var changed = MoveDown();
        for (var u = 0; u < SizeU; u++) changed |= EnterFromAbove(u);
        return changed;
    }

    public bool MoveDown()
    {
        var moved = false;
        for (var v = SizeV - 1; v > 0; v--)
            for (var u = 0; u < SizeU; u++) moved |= PushInto(u, v);
        return moved;
    }

    /// <summary>Closes the lowest gap of each column.</summary>
    bool FillRow_FillAll()
    {
        RemoveButtomPieces();
        var changed = false;
        for (var u = 0; u < SizeU; u++)
        {
            var gap = SizeV - 1;
            while (gap >= 0 && GetPiece(u, gap) != null) gap--;
            if (gap < 0) continue;
            for (var v = gap; v > 0; v--) changed |= PushInto(u, v);
            changed |= EnterFromAbove(u);
        }
        RemoveButtomPieces();
        return !changed || !BoardContainsEmpty(false);
    }

    /// <summary>Moves the piece above a cell down into it. Returns false if there is none.</summary>
    bool PushInto(int u, int v)
    {
        if (PickPiece(u, v - 1) is not { } piece) return false;
        SetPiece(u, v, piece, true, Ease.OutBack);
        return true;
    }

    bool EnterFromAbove(int u)
    {
        if (CreateRandomPiece(u, 0, false, false, SpawnLibraryType.Default) is not { } piece) return false;
        piece.PieceView.FakeMove(0, CellHeight, MoveDownDuration, Ease.OutBack);
        return true;
    }

    /// <summary>
    /// Lets all columns fall by one cell, from the bottom up. Spawn points fill the cells that no piece falls into.
    /// Returns true if nothing has changed.
    /// </summary>
    /// <param name="straight">
    /// Whether pieces only fall straight down. If none of them can, a second call also lets them slide past obstacles.
    /// </param>
    bool FillRow_SlideDown(bool straight)
    {
        var changed = !FillRow_Wind();
        for (var u = 0; u < SizeU; u++)
        {
            if (LeavesAtBottom(u)) RemoveBottomPiece(GetPiece(u, SizeV - 1));
            for (var v = SizeV - 1; v >= 0; v--)
            {
                if (_board.LayerDown.GetBlockPiece(u, v) || _board.LayerDirection.GetIsDirectionSlider(u, v)) continue;
                if (GetPiece(u, v) is { } piece)
                {
                    if (!LeavesAboveBottom(u, v)) continue;
                    RemoveBottomPiece(piece);
                }
                changed |= FallInto(u, v, straight) || Spawn(u, v);
            }
        }
        return !changed;
    }

    bool FallInto(int u, int v, bool straight)
    {
        // The side to slide from alternates at every gap, including those filled from above.
        var side = _slideSideFlag ? -1 : 1;
        _slideSideFlag = !_slideSideFlag;

        int from;
        if (CanSlideDown(u, v - 1)) from = u;
        else if (straight) return false;
        else if (CanSlideDown(u + side, v - 1)) from = u + side;
        else if (CanSlideDown(u - side, v - 1)) from = u - side;
        else return false;

        var piece = PickPiece(from, v - 1)!;
        SetPiece(u, v, piece, true, Ease.InQuad, 0.2f, onComplete: piece.PieceView.ScaleSqueeze);
        return true;
    }

    bool CanSlideDown(int u, int v) => GetPiece(u, v) is { BlockPiece: false } && !_board.GetIsHolding(u, v);

    bool Spawn(int u, int v)
    {
        var library = _board.LayerUp.GetSpawnLibrary(u, v);
        if (library == SpawnLibraryType.None)
        {
            if (v > 0 || _board.PlayingLevel is not { AutoFillOnTop: true }) return false;
            library = SpawnLibraryType.Default;
        }
        var piece = _board.RequestLimitedPiece(library) is { } limited
            ? _board.GetLayer(limited.Layer)?.CreatePiece(u, v, limited.Key)
            : CreateRandomPiece(u, v, false, false, library) ?? CreateRandomPiece(u, v, false, false, SpawnLibraryType.Default);
        piece?.PieceView.ScaleEnterEffect(0.3f, 0);
        return piece != null;
    }

    /// <summary>
    /// Lets the level's wind move the pieces of each row by one cell, starting with those next to a gap. Returns true
    /// if none has moved.
    /// </summary>
    bool FillRow_Wind()
    {
        var moved = false;
        for (var v = 0; v < SizeV; v++)
        {
            switch (_board.PlayingLevel?.GetRowLogic(v))
            {
                case RowLogicTypes.WindRight:
                    for (var u = SizeU - 1; u >= 0; u--) moved |= BlowInto(u, v, u - 1);
                    break;
                case RowLogicTypes.WindLeft:
                    for (var u = 0; u < SizeU; u++) moved |= BlowInto(u, v, u + 1);
                    break;
            }
        }
        return !moved;
    }

    bool BlowInto(int u, int v, int from)
    {
        if (GetPiece(u, v) != null || _board.LayerDown.GetBlockPiece(u, v) || !CanSlideDown(from, v)) return false;
        SetPiece(u, v, PickPiece(from, v), true, Ease.OutBack);
        return true;
    }

    void RemoveButtomPieces()
    {
        for (var u = 0; u < SizeU; u++)
            if (LeavesAtBottom(u)) RemoveBottomPiece(GetPiece(u, SizeV - 1));
        for (var u = 0; u < SizeU; u++)
            for (var v = 0; v < SizeV - 1; v++)
                if (LeavesAboveBottom(u, v)) RemoveBottomPiece(GetPiece(u, v));
    }

    bool LeavesAtBottom(int u) =>
        GetPiece(u, SizeV - 1) is { ShouldRemoveAtBottom: true } && !_board.LayerDirection.GetIsHolding(u, SizeV - 1);
    bool LeavesAboveBottom(int u, int v) => _board.LayerDown.GetIsBottom(u, v + 1) && GetPiece(u, v) is { ShouldRemoveAtBottom: true };

    void RemoveBottomPiece(QuorlPiece? piece)
    {
        if (piece is { Info.CollectAtBottom: true }) _board.CollectPiece(piece);
        else _board.DestroyPiece(piece);
    }

    public bool IsRowEmpty(int v)
    {
        for (var u = 0; u < SizeU; u++)
            if (GetPiece(u, v) != null) return false;
        return true;
    }

    /// <summary>Returns the number of empty rows at the bottom.</summary>
    public int GetBottomEmptyRowCount()
    {
        var count = 0;
        while (count < SizeV && IsRowEmpty(SizeV - 1 - count)) count++;
        return count;
    }

    /// <summary>Returns the number of empty cells at the bottom of a column.</summary>
    public int GetBottomEmptyCount(int u)
    {
        var count = 0;
        while (count < SizeV && GetPiece(u, SizeV - 1 - count) == null) count++;
        return count;
    }

    /// <summary>Returns the first empty row of a column, or -1.</summary>
    /// <param name="exceptHolding">Whether to ignore cells from which nothing falls.</param>
    public int GetRowIndexOfEmpty(int u, bool exceptHolding)
    {
        for (var v = 0; v < SizeV; v++)
            if (GetPiece(u, v) == null && !(exceptHolding && IsHeld(u, v))) return v;
        return -1;
    }

    /// <param name="exceptHolding">Whether to ignore cells from which nothing falls.</param>
    public bool BoardContainsEmpty(bool exceptHolding)
    {
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++)
            {
                if (exceptHolding && IsHeld(u, v)) continue;
                if (GetPiece(u, v) is not { } piece || v == SizeV - 1 && piece.ShouldRemoveAtBottom) return true;
            }
        return false;
    }

    // Unlike GetIsHolding, this asks the pieces and not only their kinds, because a logic can decide what its piece holds.
    bool IsHeld(int u, int v) =>
        _board.LayerDirection.GetPiece(u, v) is { IsHolding: true } || _board.LayerDown.GetPiece(u, v) is { IsHolding: true }
        || _board.LayerUp.GetPiece(u, v) is { IsHolding: true };
}
