namespace Tavrik.Game;

partial class BoardLayer
{
    /// <summary>Pops the piece in a cell by the rules of the board. A rainbow is queued to blast instead.</summary>
    public PopState PopPiece(int u, int v, PopIntent intent, PopSiblingMode popNeignbor)
    {
        if (GetPiece(u, v) is not { } piece) return PopState.GetFailed();
        if (!piece.IsRainbow) return _board.PopPiece(piece, intent, popNeignbor);
        _board.QueueRainbow(piece, null, BlastOptions.None);
        return PopState.GetSuccess(PopResult.QueueRainbow, piece);
    }

    /// <summary>Pops pieces that can't stay when the Main layer's cell above them is empty.</summary>
    public void ClearEmptyPositionFromMainLayer()
    {
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++)
                if (_board.LayerMain.GetPiece(u, v) == null && GetPiece(u, v) is { ShouldRemoveFromLayerDown: true } piece)
                    _board.PopPiece(piece, PopIntent.Normal, PopSiblingMode.None);
    }

    // The methods for magic items return whether there was something to pop.
    public bool MagicItemPopPiece(int u, int v)
    {
        if (GetPiece(u, v) == null) return false;
        PopPiece(u, v, PopIntent.Normal, PopSiblingMode.ByPiece);
        return true;
    }

    public bool MagicItemPopRow(int v)
    {
        var popped = false;
        for (var u = 0; u < SizeU; u++) popped |= MagicItemPopPiece(u, v);
        return popped;
    }

    public bool MagicItemPopColumn(int u)
    {
        var popped = false;
        for (var v = 0; v < SizeV; v++) popped |= MagicItemPopPiece(u, v);
        return popped;
    }

    public bool MagicItemPopCross(int u, int v) => MagicItemPopColumn(u) | MagicItemPopRow(v);

    /// <summary>Pops all pieces of the same kind as the food in a cell.</summary>
    public bool MagicItemPopKind(int u, int v)
    {
        if (GetPiece(u, v) is not { } chosen) return false;
        if (!chosen.IsFood)
        {
            chosen.PieceView.WrongEffect(0.2f, 0.5f);
            return false;
        }
        var typeId = chosen.TypeId;
        for (v = 0; v < SizeV; v++)
            for (u = 0; u < SizeU; u++)
                if (GetPieceTypeId(u, v) == typeId) _board.PopPosition(u, v);
        return true;
    }
}
