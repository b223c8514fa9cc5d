namespace Tavrik.Game;

// Searches go column by column, and replays rely on that order. Searches that return a sequence are lazy: they read the
// cells while the sequence is enumerated.
partial class BoardLayer
{
    public IEnumerable<QuorlPiece> FindPieces(Predicate<QuorlPiece>? condition = null)
    {
        for (var u = 0; u < SizeU; u++)
            for (var v = 0; v < SizeV; v++)
                if (GetPiece(u, v) is { } piece && (condition == null || condition(piece))) yield return piece;
    }

    public IEnumerable<Int2> FindPositions(Predicate<Int2>? condition = null)
    {
        for (var u = 0; u < SizeU; u++)
            for (var v = 0; v < SizeV; v++)
                if (condition == null || condition(new(u, v))) yield return new(u, v);
    }

    public IEnumerable<Int2> FindPositionsByTypeId(string? typeId) => FindPositions(cell => GetPieceTypeId(cell.U, cell.V) == typeId);
    public IEnumerable<Int2> FindPositionsByTypeIdExcept(string? typeId) => FindPositions(cell => GetPieceTypeId(cell.U, cell.V) != typeId);
    public Int2[] FindEmptyPositions() => [.. FindPositions(cell => GetPiece(cell.U, cell.V) == null)];

    /// <summary>
    /// Returns all connected pieces of the same family, starting with the one in the cell, in the order in which they are found.
    /// </summary>
    public IReadOnlyCollection<QuorlPiece> FindConnectedPieces(int u, int v)
    {
        var found = new List<QuorlPiece>();
        if (GetPiece(u, v) is { } start) Spread(u, v, start.PrimaryTypeId);
        return found;

        void Spread(int u, int v, string typeId)
        {
            if (GetPiece(u, v) is not { } piece || piece.PrimaryTypeId != typeId || found.Contains(piece)) return;
            found.Add(piece);
            Spread(u - 1, v, typeId);
            Spread(u + 1, v, typeId);
            Spread(u, v - 1, typeId);
            Spread(u, v + 1, typeId);
        }
    }

    /// <summary>Returns the sides of cells that form the border around all pieces of a kind.</summary>
    public IEnumerable<BorderInfo> FindBorders(string? typeId)
    {
        for (var v = 0; v < SizeV; v++)
            for (var u = 0; u < SizeU; u++)
            {
                if (GetPiece(u, v) is not { } piece || piece.TypeId != typeId) continue;
                if (GetPieceTypeId(u - 1, v) != typeId) yield return new(u, v, DirectionType.Dir_Left);
                if (GetPieceTypeId(u + 1, v) != typeId) yield return new(u, v, DirectionType.Dir_Right);
                if (GetPieceTypeId(u, v - 1) != typeId) yield return new(u, v, DirectionType.Dir_Up);
                if (GetPieceTypeId(u, v + 1) != typeId) yield return new(u, v, DirectionType.Dir_Down);
            }
    }

    /// <summary>Returns the pieces around a cell, clockwise from the one above.</summary>
    public QuorlPiece[] GetNeignbors(int u, int v, Predicate<QuorlPiece>? condition = null) =>
        [.. SiblingHelper.GetSibling8(u, v).Select(cell => GetPiece(cell.U, cell.V)).OfType<QuorlPiece>()
            .Where(piece => condition == null || condition(piece))];

    /// <summary>Returns the free cells around a cell, clockwise from the one above.</summary>
    public Int2[] GetEmptyNeignbors(int u, int v) =>
        [.. SiblingHelper.GetSibling8(u, v).Where(cell => IsEmpty(cell.U, cell.V) && !_board.LayerDown.GetBlockPiece(cell.U, cell.V))];

    // A random pick draws one number, or none when there are no candidates.
    public QuorlPiece? GetRandomNeignbor(int u, int v) => Pick(GetNeignbors(u, v));
    public Int2? GetRandomEmptyNeignbor(int u, int v) => GetEmptyNeignbors(u, v) is { Length: > 0 } cells ? Pick(cells) : null;
    public QuorlPiece? GetRandomPiece(Predicate<QuorlPiece> condition) => WithPieces(condition, Pick);

    T? Pick<T>(IReadOnlyList<T> candidates) => candidates.Count == 0 ? default : candidates[Random.Range(0, candidates.Count)];

    public QuorlPiece? GetRandomPiece(SpecialPieceType type, int tryCount) =>
        GetRandomPieceTry(piece => piece.Info.SpecialType == type, tryCount);

    /// <summary>Tries random cells, with two draws for each, until one meets the condition.</summary>
    public QuorlPiece? GetRandomPieceTry(Predicate<QuorlPiece> condition, int tryCount)
    {
        for (; tryCount > 0; tryCount--)
        {
            var u = Random.Range(0, SizeU);
            var v = Random.Range(0, SizeV);
            if (GetPiece(u, v) is { } piece && condition(piece)) return piece;
        }
        return null;
    }
}

/// <summary>A side of a cell on the border of an area.</summary>
public readonly record struct BorderInfo(int U, int V, DirectionType Direction);
