namespace Tavrik.Game;

/// <summary>One of the board's five grids of pieces. Columns count from the left, rows from the top.</summary>
public sealed partial class BoardLayer
{
    readonly QuorlBoard _board;
    readonly SceneObject _space;

    // Both are stored column by column, in the order of searches.
    readonly QuorlPiece?[] _pieceMap, _pieceMapCache;

    public BoardLayer(QuorlBoard board, LayerId id, int sizeU, int sizeV, int sizeVAll, SceneObject space)
    {
        (_board, _space) = (board, space);
        (Id, SizeU, SizeV, SizeVAll) = (id, sizeU, sizeV, sizeVAll);
        _pieceMap = new QuorlPiece?[sizeU * sizeVAll];
        _pieceMapCache = new QuorlPiece?[sizeU * sizeVAll];
    }

    public LayerId Id { get; }
    public int SizeU { get; }
    public int SizeV { get; }

    /// <summary>The number of rows including those below the board, whose pieces take no part in the game.</summary>
    public int SizeVAll { get; }

    /// <summary>The default duration of a move, in seconds.</summary>
    public float MoveDownDuration { get; set; } = 0.5f;
    public BoardFillOption FillOption { get; set; } = BoardFillOption.PushDown;

    SeededRandom Random => _board.Random;

    int IndexOf(int u, int v) => u * SizeVAll + v;
    bool IsInMap(int u, int v) => u >= 0 && u < SizeU && v >= 0 && v < SizeVAll;
}
