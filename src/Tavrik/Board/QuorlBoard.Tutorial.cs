namespace Tavrik.Game;

// Lessons highlight pieces, and can prevent the player from tapping any others.
partial class QuorlBoard
{
    readonly List<Int2> _tutorialPositions = [];
    readonly List<QuorlPiece> _highlighted = [];

    /// <summary>
    /// Whether the player can only tap some cells. This ends when their pieces have left the board, because then there
    /// is nothing left to tap.
    /// </summary>
    public bool HasTutorialFocusingPieces => _tutorialPositions.Count > 0 && _highlighted.Exists(static piece => piece.IsInBoard);

    /// <summary>If set, dishes and other special pieces appear in this cell, whatever the rules would choose.</summary>
    public Int2? TutorialLockedDishPosition { get; private set; }

    public bool CanTutorialClickAt(int u, int v) => !HasTutorialFocusingPieces || _tutorialPositions.Contains(new(u, v));

    /// <param name="multiple">Whether to show a finger at each piece. Otherwise, one finger taps them in turn.</param>
    public void HighlightPieces(IReadOnlyCollection<UVPosition> positions, LayerId layerId, bool multiple)
    {
        if (GetLayer(layerId) is not { } layer) return;
        var pieces = positions.Select(cell => layer.GetPiece(cell.U, cell.V)).OfType<QuorlPiece>();
        if (Highlight(pieces, positions)) BoardView.TutorialHighLightPieces(_highlighted, multiple);
    }

    public void HighlightPieceDrag(UVPosition from, UVPosition to, LayerId layerId)
    {
        var layer = GetLayer(layerId);
        if (layer?.GetPiece(from.U, from.V) is not { } first || layer.GetPiece(to.U, to.V) is not { } second)
            _tutorialPositions.Clear();
        else if (Highlight([first, second], [from, to])) BoardView.TutorialShowPieceDrag(first, second);
    }

    /// <summary>Highlights all pieces of a kind, on one layer or on all. The player can still tap any cell.</summary>
    public void HighlightPiecesByTypeId(string? typeId, LayerId layerId)
    {
        if (Highlight(FindPieces(layerId).Where(piece => piece.TypeId == typeId), []))
            BoardView.TutortialShowPieces(_highlighted);
    }

    bool Highlight(IEnumerable<QuorlPiece> pieces, IEnumerable<UVPosition> cells)
    {
        EndHighlight();
        _highlighted.AddRange(pieces);
        if (_highlighted.Count == 0) return false;
        _tutorialPositions.AddRange(cells.Select(static cell => new Int2(cell.U, cell.V)));
        return Config.PieceMoveDisabled = true;
    }

    /// <summary>Removes a lesson's highlights, on one layer or on all.</summary>
    public void CancelHighlightPieces(LayerId layerId)
    {
        _tutorialPositions.Clear();
        _highlighted.Clear();
        BoardView.TutorialCancelHighlight(layerId);
        Config.PieceMoveDisabled = false;
    }

    void EndHighlight()
    {
        if (_highlighted.Count > 0) CancelHighlightPieces(LayerId.None);
    }

    void EndFinishedHighlight()
    {
        if (!_highlighted.Exists(static piece => piece.IsInBoard)) EndHighlight();
    }

    /// <summary>Returns the pieces of a layer. <see cref="LayerId.None"/> stands for the Main, Down and Up layers.</summary>
    internal IEnumerable<QuorlPiece> FindPieces(LayerId layerId) =>
        (GetLayer(layerId) is { } layer ? [layer] : (BoardLayer[])[_layerMain, _layerDown, _layerUp])
        .SelectMany(static layer => layer.FindPieces());

    public void LockDishPosition(int u, int v) => TutorialLockedDishPosition = new(u, v);
    public void UnlockDishPosition() => TutorialLockedDishPosition = null;
}
