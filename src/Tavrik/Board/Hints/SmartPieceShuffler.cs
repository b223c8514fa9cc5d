namespace Tavrik.Game;

/// <summary>Shuffles the foods so that nothing matches yet and at least one move makes a match.</summary>
public sealed class SmartPieceShuffler
{
    const int ShuffleTryCount = 20, MatchTryCount = 20;

    readonly PieceMoveHintCollection _hints = new();

    /// <summary>Returns false if no such order was found. The foods then stay in the last order that was tried.</summary>
    public bool Shuffle(QuorlBoard board)
    {
        var origins = CollectPieces(board.LayerMain).ToDictionary(static piece => piece, static piece => new Int2(piece.U, piece.V));
        for (var tries = 0; tries < ShuffleTryCount; tries++)
        {
            // Each attempt collects the pieces in their new order. Replays rely on that.
            var pieces = CollectPieces(board.LayerMain);
            if (!DoShuffle(board, pieces)) continue;
            _hints.Calculate(board, true, true);
            if (_hints.Hints.Count == 0) continue;
            foreach (var piece in pieces)
                piece.PieceView.FakeMove(board, origins[piece].U, origins[piece].V, 0.8f, Ease.InOutQuad);
            return true;
        }
        return false;
    }

    /// <summary>Returns everything that can be shuffled, row by row.</summary>
    static List<QuorlPiece> CollectPieces(BoardLayer layer)
    {
        var pieces = new List<QuorlPiece>();
        for (var v = 0; v < layer.SizeV; v++)
            for (var u = 0; u < layer.SizeU; u++)
                if (layer.GetPiece(u, v) is { } piece && (piece.IsFood || piece.CanMatch)) pieces.Add(piece);
        return pieces;
    }

    static bool DoShuffle(QuorlBoard board, List<QuorlPiece> pieces)
    {
        var cells = pieces.ConvertAll(static piece => new Int2(piece.U, piece.V));
        foreach (var piece in pieces) piece.Pickup(board);
        cells.Shuffle(board.Random);
        for (var i = 0; i < pieces.Count; i++) Put(board, pieces[i], cells[i]);

        for (var tries = 0; tries < MatchTryCount; tries++)
        {
            var matches = board.LayerMain.CalculateMatches();
            if (matches.MatchCount < 1) return true;
            foreach (var piece in matches.GetMatches().SelectMany(static match => match.MatchedPieces).ToArray())
                Swap(board, piece, pieces[board.Random.Range(0, pieces.Count)]);
        }
        return false;
    }

    static void Swap(QuorlBoard board, QuorlPiece piece, QuorlPiece other)
    {
        var (cell, otherCell) = (new Int2(piece.U, piece.V), new Int2(other.U, other.V));
        piece.Pickup(board);
        other.Pickup(board);
        Put(board, other, cell);
        Put(board, piece, otherCell);
    }

    static void Put(QuorlBoard board, QuorlPiece piece, Int2 cell) => board.LayerMain.SetPiece(cell.U, cell.V, piece, ease: Ease.OutBack);
}
