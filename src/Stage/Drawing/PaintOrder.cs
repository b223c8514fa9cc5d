namespace Stage;

/// <summary>Receives every visible graphic.</summary>
interface IPaintVisitor
{
    /// <param name="key">Graphics with a smaller key are drawn first.</param>
    void Visit(Graphic graphic, ulong key, float alpha, Rect? clip);
}

/// <summary>Decides which graphics are in front of others. Both drawing and the pointer depend on it.</summary>
static class PaintOrder
{
    public const int SequenceBits = 16;

    public static void Walk<T>(SceneObject root, ref T visitor) where T : struct, IPaintVisitor
    {
        var sequence = 0u;
        Walk(root, ref visitor, ref sequence, 1, null, 0, 0);
    }

    static void Walk<T>(SceneObject node, ref T visitor, ref uint sequence, float alpha, Rect? clip, int order, float depth)
        where T : struct, IPaintVisitor
    {
        alpha *= node.Alpha;
        if (alpha <= 0 || !node.ActiveInTree) return;
        foreach (var component in node.Components)
        {
            if (component is Page page) (order, depth) = (page.Order, node.WorldZ);
            else if (component is Graphic { Enabled: true } graphic)
                visitor.Visit(graphic, graphic is BoardGraphic board
                    ? Key(board.Order, node.WorldZ, sequence++)
                    : Key(order, depth, sequence++), alpha, clip);
        }
        if (node.ClipsChildren)
        {
            var box = node.Box.Transform(node.World);
            clip = clip?.Intersect(box) ?? box;
        }
        foreach (var child in node.RawChildren)
            Walk(child, ref visitor, ref sequence, alpha, clip, order, depth);
    }

    static ulong Key(int order, float depth, uint sequence)
    {
        // The bits of positive floats have the same order as their values. The next line makes that true for negative
        // floats, too. Since the depth is negated, farther graphics come first.
        var bits = BitConverter.SingleToUInt32Bits(-depth + 0f);
        bits = bits >> 31 != 0 ? ~bits : bits | 0x80000000;
        var number = (ulong)(ushort)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue);
        return number << 48 | (ulong)bits << SequenceBits | (ushort)sequence;
    }
}
