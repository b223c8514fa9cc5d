namespace Tavrik.Game;

public enum MatchDirection
{
    Horizontal, Vertical, Square,
}

/// <summary>A run: three or more matching pieces in a row or in a column.</summary>
public sealed class PieceMatch(MatchDirection direction)
{
    readonly List<QuorlPiece> _pieces = [];

    public MatchDirection Direction { get; } = direction;
    public IReadOnlyList<QuorlPiece> MatchedPieces => _pieces;

    /// <summary>The kind that the run counts as, or null if it consists of rainbows only.</summary>
    public string? TypeId { get; set; }

    public bool Popped { get; set; }

    /// <summary>The number of pieces that popped with this run, including those of crossing runs.</summary>
    public int PopNum { get; set; }

    /// <summary>The number of runs that popped together, including this one.</summary>
    public int MatchLineNum { get; set; } = 1;

    // The first and the last cell. They are stored because popped pieces no longer know their cells.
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

    /// <summary>Returns the cell for the run's dish or rainbow: the middle one, or the first one without an energy piece.</summary>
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
