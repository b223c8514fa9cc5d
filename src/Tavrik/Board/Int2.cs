namespace Tavrik.Game;

/// <summary>A cell: column from the left, row from the top.</summary>
public readonly record struct Int2(int U, int V)
{
    public static readonly Int2 Zero = default;
    public Int2 Add(Int2 other) => new(U + other.U, V + other.V);
    public Int2 Add(int u, int v) => new(U + u, V + v);
    public override string ToString() => $"({U},{V})";
}
