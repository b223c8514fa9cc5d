namespace Tavrik.Game;

/// <summary>A side of a cell on the edge of a region.</summary>
public readonly record struct BorderInfo(int U, int V, DirectionType Direction);

/// <summary>One of the board's five grids of pieces.</summary>
public sealed partial class BoardLayer
{
    public BoardLayer(QuorlBoard board, LayerId id, int sizeU, int sizeV, int sizeVAll, SceneObject space) => throw new NotImplementedException();
    public float CellWidth { get; set; } = 1;
    public float CellHeight { get; set; } = 1;
    public float CellDepth { get; set; } = 0.3f;
    public float OffsetX { get; set; }
    public float OffsetY { get; set; }
    public float PieceZ { get; set; } = -10;
    public float MoveDownDuration { get; set; } = 0.5f;
    public BoardFillOption FillOption { get; set; } = BoardFillOption.PushDown;
    public LayerId Id => throw new NotImplementedException();
    public int SizeU => throw new NotImplementedException();
    public int SizeV => throw new NotImplementedException();
    public int SizeVAll => throw new NotImplementedException();
    public float GetX(int u) => throw new NotImplementedException();
    public float GetY(int v) => throw new NotImplementedException();
    public float GetMidX(int u) => throw new NotImplementedException();
    public float GetMidY(int v) => throw new NotImplementedException();
    public float GetPieceZ(int v) => throw new NotImplementedException();
    public Vector3 GetPiecePosition(int u, int v) => throw new NotImplementedException();
    public int GetU(float x) => throw new NotImplementedException();
    public int GetV(float y) => throw new NotImplementedException();
    public float GetSnapX(float x) => throw new NotImplementedException();
    public float GetSnapY(float y) => throw new NotImplementedException();
    public bool IsInBoardX(float x) => throw new NotImplementedException();
    public bool IsInBoardY(float y) => throw new NotImplementedException();
    public bool IsInBoardXY(float x, float y) => throw new NotImplementedException();
    public bool IsInBoardU(int u) => throw new NotImplementedException();
    public bool IsInBoardV(int v) => throw new NotImplementedException();
    public bool IsInBoardUV(int u, int v) => throw new NotImplementedException();
}
