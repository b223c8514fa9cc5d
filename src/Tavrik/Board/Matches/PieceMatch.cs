namespace Tavrik.Game;

public enum MatchDirection
{
    Horizontal, Vertical, Square,
}

/// <summary>Three or more pieces of a kind in a row or in a column.</summary>
public sealed class PieceMatch(MatchDirection direction)
{
    readonly List<QuorlPiece> _pieces = [];

    public MatchDirection Direction { get; } = direction;
    public IReadOnlyList<QuorlPiece> MatchedPieces => _pieces;

    /// <summary>The kind that the run counts as; null when it consists of rainbows only.</summary>
    public string? TypeId { get; set; }

    public bool Popped { get; set; }

    /// <summary>Pieces that popped with it, including those of crossing runs.</summary>
    public int PopNum { get; set; }

    /// <summary>Runs that popped together, including this one.</summary>
    public int MatchLineNum { get; set; } = 1;

    // Kept because popped pieces no longer know their cells.
    public int U1 { get; private set; }
    public int V1 { get; private set; }
    public int U2 { get; private set; }
    public int V2 { get; private set; }

    public void AddPiece(QuorlPiece piece)
    {
        if (_pieces.Count == 0) (U1, V1) = (piece.U, piece.V);
        (U2, V2) = (piece.U, piece.V);
        _pieces.Add(piece);
        if (piece.TypeId != GameConfigInfo.Default.RainbowPiece) TypeId ??= piece.TypeId;
    }

    public bool Contains(QuorlPiece piece) => _pieces.Contains(piece);

    public bool IsEnergyPiece(QuorlBoard board, int u, int v) => board.LayerMain.GetIsEnergyPiece(u, v);

    /// <summary>Where the run puts its dish or rainbow: in its middle, else on its first cell without an energy piece.</summary>
    public Int2? GetEnergyPiecePosition(QuorlBoard board)
    {
        var middle = new Int2((U1 + U2) / 2, (V1 + V2) / 2);
        if (!IsEnergyPiece(board, middle.U, middle.V)) return middle;
        for (var u = U1; u <= U2; u++)
            for (var v = V1; v <= V2; v++)
                if (!IsEnergyPiece(board, u, v)) return new(u, v);
        return null;
    }
}
