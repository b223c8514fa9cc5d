namespace Tavrik.Game;

/// <summary>One of the board's five grids of pieces. Columns count from the left, rows from the top.</summary>
public sealed partial class BoardLayer
{
    readonly QuorlBoard _board;
    readonly SceneObject _space;

    // Column by column, as searches go.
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

    /// <summary>Pieces in rows below this take no part in the game.</summary>
    public int SizeVAll { get; }

    /// <summary>Default seconds of a move.</summary>
    public float MoveDownDuration { get; set; } = 0.5f;
    public BoardFillOption FillOption { get; set; } = BoardFillOption.PushDown;

    SeededRandom Random => _board.Random;

    int IndexOf(int u, int v) => u * SizeVAll + v;
    bool IsInMap(int u, int v) => u >= 0 && u < SizeU && v >= 0 && v < SizeVAll;
}
