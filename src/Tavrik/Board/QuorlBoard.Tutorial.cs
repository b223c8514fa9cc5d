namespace Tavrik.Game;

// Lessons point at cells, and let the player tap only there.
partial class QuorlBoard
{
    readonly List<Int2> _tutorialPositions = [];

    public bool HasTutorialFocusingPieces => _tutorialPositions.Count > 0;

    /// <summary>Where the next dish comes, whatever the rules would choose.</summary>
    public Int2? TutorialLockedDishPosition { get; private set; }

    public bool CanTutorialClickAt(int u, int v) => _tutorialPositions.Count == 0 || _tutorialPositions.Contains(new(u, v));

    /// <param name="multiple">A finger at each of them; otherwise one taps them in turn.</param>
    public void HighlightPieces(IReadOnlyCollection<UVPosition> positions, LayerId layerId, bool multiple)
    {
        if (GetLayer(layerId) is not { } layer) return;
        _tutorialPositions.Clear();
        _tutorialPositions.AddRange(positions.Select(static position => new Int2(position.U, position.V)));
        BoardView.TutorialHighLightPieces(positions, layer, multiple);
        Config.PieceMoveDisabled = true;
    }

    public void HighlightPieceDrag(UVPosition from, UVPosition to, LayerId layerId)
    {
        _tutorialPositions.Clear();
        var layer = GetLayer(layerId);
        if (layer?.GetPiece(from.U, from.V) is not { } first || layer.GetPiece(to.U, to.V) is not { } second) return;
        _tutorialPositions.AddRange([new(from.U, from.V), new(to.U, to.V)]);
        BoardView.TutorialShowPieceDrag(first, second);
        Config.PieceMoveDisabled = true;
    }

    /// <summary>Shows all pieces of a kind. Any cell may be tapped.</summary>
    public void HighlightPiecesByTypeId(string typeId, LayerId layerId)
    {
        _tutorialPositions.Clear();
        BoardView.TutortialShowPiecesByTypeId(typeId, layerId);
        Config.PieceMoveDisabled = true;
    }

    /// <summary>Removes a lesson's highlights, on one layer or on all.</summary>
    public void CancelHighlightPieces(LayerId layerId)
    {
        _tutorialPositions.Clear();
        BoardView.TutorialCancelHighlight(layerId);
        Config.PieceMoveDisabled = false;
    }

    public void LockDishPosition(int u, int v) => TutorialLockedDishPosition = new(u, v);
    public void UnlockDishPosition() => TutorialLockedDishPosition = null;
}
