namespace Tavrik.Game;

// Converts between cells and positions in the pieces' space, where y grows upwards.
partial class BoardLayer
{
    public float CellWidth { get; set; } = 1;
    public float CellHeight { get; set; } = 1;

    /// <summary>The difference in depth between a row and the one above.</summary>
    public float CellDepth { get; set; } = 0.3f;

    /// <summary>The origin of the grid, which is used to find the cell at a position.</summary>
    public float OffsetX { get; set; }
    public float OffsetY { get; set; }

    /// <summary>Depth of the top row.</summary>
    public float PieceZ { get; set; } = -10;

    public float GetX(int u) => CellWidth * u;
    public float GetY(int v) => -CellHeight * v;
    public float GetMidX(int u) => (u + 0.5f) * CellWidth;
    public float GetMidY(int v) => (-v - 0.5f) * CellHeight;
    public float GetPieceZ(int v) => PieceZ - CellDepth * v;

    /// <summary>Returns the position of a piece at rest in a cell.</summary>
    public Vector3 GetPiecePosition(int u, int v) => new(GetX(u), GetY(v), GetPieceZ(v));

    public int GetU(float x) => (int)MathF.Floor((x - OffsetX) / CellWidth);
    public int GetV(float y) => -(int)MathF.Floor((y - OffsetY) / CellHeight);
    public float GetSnapX(float x) => GetX(GetU(x));
    public float GetSnapY(float y) => GetY(GetV(y));

    public bool IsInBoardU(int u) => u >= 0 && u < SizeU;
    public bool IsInBoardV(int v) => v >= 0 && v < SizeV;
    public bool IsInBoardUV(int u, int v) => IsInBoardU(u) && IsInBoardV(v);
    public bool IsInBoardX(float x) => IsInBoardU(GetU(x));
    public bool IsInBoardY(float y) => IsInBoardV(GetV(y));
    public bool IsInBoardXY(float x, float y) => IsInBoardX(x) && IsInBoardY(y);
}
