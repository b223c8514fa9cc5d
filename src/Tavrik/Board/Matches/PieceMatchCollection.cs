namespace Tavrik.Game;

/// <summary>The runs on a layer. Runs that cross each other pop together, one group after another.</summary>
public sealed partial class PieceMatchCollection
{
    readonly List<PieceMatch> _matches = [];
    int _index;

    /// <summary>
    /// The value of the ability <see cref="AttackAbilities.AdditionalPopPower"/>. It has no effect here:
    /// <see cref="QuorlBoard.PopPiece"/> makes the additional hits.
    /// </summary>
    public int MultipleSiblingPop { get; set; }
    public int MatchCount => _matches.Count;
    public bool HasPop => _index < _matches.Count;
    public IReadOnlyList<PieceMatch> GetMatches() => _matches;
    public bool Contains(QuorlPiece piece) => _matches.Exists(match => match.Contains(piece));

    /// <summary>Finds all runs. A piece can belong to one in its row and to another in its column.</summary>
    public void Calculate(BoardLayer layer)
    {
        _matches.Clear();
        _index = 0;
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
                if (layer.GetPiece(u, v) is { } piece) piece.UMatch = piece.VMatch = null;

        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
            {
                if (layer.GetPiece(u, v) is not { CanMatch: true } piece) continue;
                if (GetMatchHori(layer, piece) is { } row) _matches.Add(row);
                if (GetMatchVert(layer, piece) is { } column) _matches.Add(column);
            }
    }

    static PieceMatch? GetMatchHori(BoardLayer layer, QuorlPiece piece)
    {
        if (piece.UMatch != null || GetLength(layer, piece, 1, 0) is not (>= 3 and var length)) return null;
        var match = new PieceMatch(MatchDirection.Horizontal);
        for (var i = 0; i < length; i++)
        {
            var matched = layer.GetPiece(piece.U + i, piece.V)!;
            match.AddPiece(matched);
            matched.UMatch = match;
        }
        return match;
    }

    static PieceMatch? GetMatchVert(BoardLayer layer, QuorlPiece piece)
    {
        if (piece.VMatch != null || GetLength(layer, piece, 0, 1) is not (>= 3 and var length)) return null;
        var match = new PieceMatch(MatchDirection.Vertical);
        for (var i = 0; i < length; i++)
        {
            var matched = layer.GetPiece(piece.U, piece.V + i)!;
            match.AddPiece(matched);
            matched.VMatch = match;
        }
        return match;
    }

    static int GetLength(BoardLayer layer, QuorlPiece first, int stepU, int stepV)
    {
        var typeId = first.TypeId;
        var length = 1;
        for (int u = first.U + stepU, v = first.V + stepV; layer.IsInBoardUV(u, v); u += stepU, v += stepV, length++)
        {
            if (layer.GetPiece(u, v) is not { CanMatch: true } next
                || (stepU > 0 ? next.UMatch : next.VMatch) != null || !next.MatchTo(typeId)) break;
            // Rainbows take on the kind of the first other piece.
            if (next.TypeId != typeId && (typeId == GameConfigInfo.Default.RainbowPiece || PieceInfo.CanPieceMatchAll(typeId)))
                typeId = next.TypeId;
        }
        return length;
    }

    /// <summary>Replaces the pieces of all runs by new ones, as if they had never matched.</summary>
    public void DestroyAndReGen(QuorlBoard board, bool mustNormal)
    {
        foreach (var match in _matches)
            foreach (var piece in match.MatchedPieces)
            {
                // The piece where two runs cross has already been replaced.
                if (!piece.IsInBoard || board.GetLayer(piece.Layer) is not { } layer) continue;
                var (u, v) = (piece.U, piece.V);
                piece.Destroy(board);
                layer.CreateRandomPiece(u, v, false, mustNormal, SpawnLibraryType.Default);
            }
    }
}
