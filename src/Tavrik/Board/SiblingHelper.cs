namespace Tavrik.Game;

/// <summary>
/// The cells around a cell, clockwise from the one above. Some of them can be outside the board. Replays rely on this
/// order, because cells are picked from it at random.
/// </summary>
public static class SiblingHelper
{
    static readonly Int2[] _sibling8 =
        [new(0, 0), new(0, -1), new(1, -1), new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1)];
    static readonly Int2[] _sibling4 = [new(0, 0), new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    public static IReadOnlyList<Int2> Sibling8Offsets { get; } = _sibling8[1..];
    public static IReadOnlyList<Int2> Sibling8OffsetsAndSelf => _sibling8;
    public static IReadOnlyList<Int2> Sibling4Offsets { get; } = _sibling4[1..];
    public static IReadOnlyList<Int2> Sibling4OffsetsAndSelf => _sibling4;

    public static IEnumerable<Int2> GetSibling8(int u, int v) => Around(Sibling8Offsets, u, v);
    public static IEnumerable<Int2> GetSibling8AndSelf(int u, int v) => Around(Sibling8OffsetsAndSelf, u, v);
    public static IEnumerable<Int2> GetSibling4(int u, int v) => Around(Sibling4Offsets, u, v);
    public static IEnumerable<Int2> GetSibling4AndSelf(int u, int v) => Around(Sibling4OffsetsAndSelf, u, v);

    static IEnumerable<Int2> Around(IReadOnlyList<Int2> offsets, int u, int v) => offsets.Select(offset => offset.Add(u, v));
}
