namespace Tavrik.Game;

/// <summary>Helpers for directions and neighbouring cells.</summary>
public static class BoardMathHelper
{
    public static DirectionType GetOpposite(DirectionType direction) => direction switch
    {
        DirectionType.Dir_Up => DirectionType.Dir_Down,
        DirectionType.Dir_Down => DirectionType.Dir_Up,
        DirectionType.Dir_Left => DirectionType.Dir_Right,
        DirectionType.Dir_Right => DirectionType.Dir_Left,
        _ => DirectionType.None,
    };

    public static Int2 GetUVOffset(DirectionType direction) => direction switch
    {
        DirectionType.Dir_Up => new(0, -1),
        DirectionType.Dir_Down => new(0, 1),
        DirectionType.Dir_Left => new(-1, 0),
        DirectionType.Dir_Right => new(1, 0),
        _ => Int2.Zero,
    };

    public static Int2 GetTargetPosition(DirectionType direction, int u, int v) => GetUVOffset(direction).Add(u, v);

    /// <summary>Returns U for two cells in the same row, V for two cells in the same column, or None.</summary>
    public static UVMode GetUVMode(int u1, int v1, int u2, int v2) => (u1 == u2, v1 == v2) switch
    {
        (true, false) => UVMode.V,
        (false, true) => UVMode.U,
        _ => UVMode.None,
    };

    public static bool IsSibling(int u1, int v1, int u2, int v2) => Math.Abs(u1 - u2) + Math.Abs(v1 - v2) == 1;

    /// <summary>Returns the shortest turn from one direction to another, in degrees counterclockwise.</summary>
    public static float GetRotation(DirectionType from, DirectionType to)
    {
        if (from == to || GetAngle(from) is not { } start || GetAngle(to) is not { } end) return 0;
        var turn = end - start;
        return turn == 270 ? -90 : turn == -270 ? 90 : Math.Abs(turn) == 180 ? 180 : turn;
    }

    static int? GetAngle(DirectionType direction) => direction switch
    {
        DirectionType.Dir_Right => 0,
        DirectionType.Dir_Up => 90,
        DirectionType.Dir_Left => 180,
        DirectionType.Dir_Down => 270,
        _ => null,
    };
}
