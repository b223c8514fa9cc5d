namespace Tavrik.Game;

// What the pointer and the stick can do in a cell.
partial class QuorlBoard
{
    /// <summary>Whether the stick can move up through a cell.</summary>
    /// <param name="effect">Whether to highlight the piece that stops the stick.</param>
    public bool TestBlockingStickUp(int u, int v, bool effect) =>
        TestPassage(u, v, static piece => piece.IsBlockingStickUp, effect ? static piece => piece.PieceView.WrongEffect(0.2f, 0.5f) : null);

    /// <summary>Whether the stick can move sideways into a cell.</summary>
    public bool TestBlockingStickPan(int u, int v, bool effect) =>
        TestPassage(u, v, static piece => piece.IsBlockingStickPan, effect
            ? static piece => piece.PieceView.ShowSideBlockingNotice() : null);

    bool TestPassage(int u, int v, Predicate<QuorlPiece> blocks, Action<QuorlPiece>? show)
    {
        foreach (var piece in (ReadOnlySpan<QuorlPiece?>)[_layerMain.GetPiece(u, v), _layerUp.GetPiece(u, v), _layerDown.GetPiece(u, v)])
        {
            if (piece == null || !blocks(piece)) continue;
            show?.Invoke(piece);
            return false;
        }
        return true;
    }

    public bool GetInteractionBlocked(int u, int v, bool effect)
    {
        if (_layerUp.GetPiece(u, v) is not { IsBlockingStickUp: true } cover) return false;
        if (effect) cover.PieceView.WrongEffect(0.2f, 0.5f);
        return true;
    }

    public bool GetCanDrag(int u, int v, bool allowEmpty)
    {
        if (_layerUp.GetBlockStickUp(u, v) || _layerDown.GetBlockPiece(u, v)) return false;
        return _layerMain.GetPiece(u, v)?.Info.CanDrag ?? allowEmpty && _layerMain.IsInBoardUV(u, v);
    }

    /// <summary>Returns the piece that reacts to a tap in a cell, or null.</summary>
    public QuorlPiece? GetClickInteractionPiece(int u, int v)
    {
        if (_layerUp.GetPiece(u, v) is { } cover)
        {
            if (cover.GetHasClickInteraction(this)) return cover;
            if (cover.IsLock) return null;
        }
        var piece = _layerMain.GetPiece(u, v);
        if (piece?.GetHasClickInteraction(this) == true) return piece;
        if (_layerDown.GetPiece(u, v) is not { } below || !below.GetHasClickInteraction(this)) return null;
        // A serving plate holds one piece. As long as that is there, taps are for the piece and not for the plate.
        return piece != null && below.Info.SpecialType == SpecialPieceType.PlaceButton ? null : below;
    }

    public void DoClickInteraction(int u, int v) => GetClickInteractionPiece(u, v)?.Send_OnClickInteraction(this);

    public QuorlPiece? GetUpperPiece(int u, int v) => _layerMain.GetPiece(u, v) ?? _layerDown.GetPiece(u, v);

    public void ShowPieceFocus(int u, int v) => (_layerUp.GetPiece(u, v) ?? GetUpperPiece(u, v))?.PieceView.ShowFocus();

    public void HidePieceFocus(int u, int v)
    {
        _layerUp.GetPiece(u, v)?.PieceView.HideFocus();
        _layerMain.GetPiece(u, v)?.PieceView.HideFocus();
        _layerDown.GetPiece(u, v)?.PieceView.HideFocus();
    }
}
