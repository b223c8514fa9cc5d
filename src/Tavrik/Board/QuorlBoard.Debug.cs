/*
 * Changes go through one of two paths, and both set IsDebugging. DebugWin and DebugBonus set a
 * result and jump to a state of the win phase through DebugEnd, while DebugLose calls Lose. The
 * setters for pieces, areas and locks swap a piece on one layer through DebugReplace; wrap and
 * size change the piece that is already there.
 */
namespace Tavrik.Game;

// Tools with which developers can change a game, mostly in the cell under the pointer. A changed game can't be
// replayed, and its result tells the server about it.
partial class QuorlBoard
{
    public void DebugWin()
    {
        // Raises the score to one above the third star but never lowers it: with a limit of 3000,
        // 1200 becomes 3001 and 5000 stays.
        Score = Math.Max(Score, GamePlays.Setup.GetStarScore(3) + 1);
        DebugEnd(GameResults.Win, BoardActionStates.Win_Final);
    }

    public void DebugLose()
    {
        IsDebugging = true;
        Lose();
    }

    /// <summary>
    /// Enters the win phase at the creation of the bonus, whereas DebugWin jumps to Win_Final.
    /// </summary>
    public void DebugBonus() => DebugEnd(GameResults.LevelClear, BoardActionStates.Win_CreateBonus);

    void DebugEnd(GameResults result, BoardActionStates state)
    {
        IsDebugging = true;
        _gameResult = result;
        GotoState(state, BoardActionPhase.Win, 0);
    }

    /// <summary>Puts one of the level's foods into a cell.</summary>
    public QuorlPiece? DebugSetPiece(Int2 cell, int index) =>
        DebugSetPiece(cell, _playingLevel?.GetPieceInfo(SpawnLibraryType.Default, index)?.Key);

    public QuorlPiece? DebugSetPiece(Int2 cell, string? key) => DebugReplace(_layerMain, cell, key);

    public void DebugSetPieceOnMouseLocation(int index) => DebugSetPiece(BoardView.GetMouseUVPosition(), index);
    public QuorlPiece? DebugSetPieceOnMouseLocation(string key) => DebugSetPiece(BoardView.GetMouseUVPosition(), key);

    public void DebugSetAreaOnMouseLocation()
    {
        var cell = BoardView.GetMouseUVPosition();
        // A cell that is already in the attack area is left as it is. The border is redrawn only
        // when a new area piece was really placed.
        if (GetIsInAttackArea(cell.U, cell.V) || DebugReplace(_layerArea, cell, Rules.AttackAreaPiece) == null) return;
        BoardView.UpdateMyBorder();
    }

    public void DebugSetLockOnMouseLocation(int power) => DebugReplace(_layerUp, BoardView.GetMouseUVPosition(), Rules.GetLockKey(power));

    public void DebugSetWrapOnMouseLocation(PieceWrapType wrap)
    {
        IsDebugging = true;
        GetPieceOnMouseLocation(LayerId.Main)?.SetWrap(wrap, true);
    }

    public void DebugSetSmallOnMouseLocation()
    {
        IsDebugging = true;
        GetPieceOnMouseLocation(LayerId.Main)?.SetSmall(true);
    }

    public QuorlPiece? GetPieceOnMouseLocation(LayerId layerId)
    {
        var (u, v) = BoardView.GetMouseUVPosition();
        return GetLayer(layerId)?.GetPiece(u, v);
    }

    QuorlPiece? DebugReplace(BoardLayer layer, Int2 cell, string? key)
    {
        IsDebugging = true;
        // The new piece is created before the old one is destroyed, so an unknown key or a cell
        // outside the board leaves the old piece in place.
        if (!layer.IsInBoardUV(cell.U, cell.V) || CreatePiece(key) is not { } piece) return null;
        layer.GetPiece(cell.U, cell.V)?.Destroy(this);
        layer.SetPiece(cell.U, cell.V, piece);
        return piece;
    }
}
