namespace Tavrik.Game;

/// <summary>The cells around a cell, clockwise from the one above.</summary>
public static partial class SiblingHelper
{
    public static IReadOnlyList<Int2> Sibling8Offsets => throw new NotImplementedException();
    public static IReadOnlyList<Int2> Sibling8OffsetsAndSelf => throw new NotImplementedException();
    public static IReadOnlyList<Int2> Sibling4Offsets => throw new NotImplementedException();
    public static IReadOnlyList<Int2> Sibling4OffsetsAndSelf => throw new NotImplementedException();
    public static IEnumerable<Int2> GetSibling8(int u, int v) => throw new NotImplementedException();
    public static IEnumerable<Int2> GetSibling8AndSelf(int u, int v) => throw new NotImplementedException();
    public static IEnumerable<Int2> GetSibling4(int u, int v) => throw new NotImplementedException();
    public static IEnumerable<Int2> GetSibling4AndSelf(int u, int v) => throw new NotImplementedException();
}
