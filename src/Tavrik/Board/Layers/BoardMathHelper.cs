namespace Tavrik.Game;

public static partial class BoardMathHelper
{
    public static DirectionType GetOpposite(DirectionType direction) => throw new NotImplementedException();
    public static Int2 GetUVOffset(DirectionType direction) => throw new NotImplementedException();
    public static Int2 GetTargetPosition(DirectionType direction, int u, int v) => throw new NotImplementedException();
    public static UVMode GetUVMode(int u1, int v1, int u2, int v2) => throw new NotImplementedException();
    public static bool IsSibling(int u1, int v1, int u2, int v2) => throw new NotImplementedException();
    public static float GetRotation(DirectionType from, DirectionType to) => throw new NotImplementedException();
}
