namespace Stage;

/// <summary>
/// Arranges the children of its object in a row, a column or a grid, and adapts the object's size. Inactive children
/// take no space. Children lose their pins, unless <see cref="SceneObject.Floats"/> is set.
/// </summary>
public sealed class Flow : Component, IArranged
{
    bool _isQueued;

    /// <summary>The number of columns. 1 makes a column, 0 a single row.</summary>
    public int Columns { get; set { field = value; Invalidate(); } }

    /// <summary>The size of all cells, or zero if cells are as large as their children.</summary>
    public Vector2 CellSize { get; set { field = value; Invalidate(); } }

    public Vector2 Spacing { get; set { field = value; Invalidate(); } }

    public Borders Padding { get; set { field = value; Invalidate(); } }

    /// <summary>The minimum size of the object.</summary>
    public Vector2 MinSize { get; set { field = value; Invalidate(); } }

    /// <summary>How children are aligned across their row or column, from 0 (top or left) to 1 (bottom or right).</summary>
    public float Across { get; set { field = value; Invalidate(); } } = 0.5f;

    public void Invalidate()
    {
        if (_isQueued || !HasOwner || IsDestroyed)
            return;
        _isQueued = true;
        Theatre.QueueArrange(this);
    }

    protected override void OnCreate()
    {
        Object.layout = this;
        Invalidate();
    }

    protected override void OnDestroy() => Object.layout = null;

    void IArranged.Arrange()
    {
        if (IsDestroyed)
            return;
        var children = Object.RawChildren;
        var columns = Columns > 0 ? Columns : int.MaxValue;
        // Each column is as wide as its widest child, and each row as high as its highest.
        Span<float> widths = stackalloc float[Math.Min(columns, Math.Max(1, children.Length))];
        widths.Clear();
        var count = 0;
        foreach (var child in children)
            if (IsArranged(child))
            {
                ref var width = ref widths[count++ % columns];
                width = MathF.Max(width, SizeOf(child).X);
            }
        var used = Math.Min(count, widths.Length);
        var total = new Vector2(Padding.Left + Padding.Right + MathF.Max(0, used - 1) * Spacing.X, Padding.Top + Padding.Bottom);
        foreach (var width in widths)
            total.X += width;
        for (var first = 0; first < count; first += used)
            total.Y += RowHeight(children, first, used) + (first > 0 ? Spacing.Y : 0);
        // If the minimum size is wider than the children, they are centred.
        Object.Size = Vector2.Max(total, MinSize);

        var box = Object.Box;
        var start = box.Left + Padding.Left + (Object.Width - total.X) / 2;
        var (x, y) = (start, box.Top - Padding.Top);
        var height = 0f;
        var index = 0;
        foreach (var child in children)
        {
            if (!IsArranged(child))
                continue;
            var column = index % Math.Max(1, used);
            if (column == 0)
            {
                if (index > 0)
                    y -= height + Spacing.Y;
                x = start;
                height = RowHeight(children, index, used);
            }
            var size = child.Size;
            var left = x + (widths[column] - size.X) * (Columns == 1 ? Across : 0.5f);
            var top = y - (height - size.Y) * (Columns == 1 ? 0.5f : Across);
            child.Unpin();
            child.Position = new(left + child.Pivot.X * size.X, top - (1 - child.Pivot.Y) * size.Y, child.Z);
            x += widths[column] + Spacing.X;
            index++;
        }
        _isQueued = false;
    }

    static bool IsArranged(SceneObject child) => child is { Active: true, Floats: false };

    Vector2 SizeOf(SceneObject child) => CellSize == default ? child.Size : CellSize;

    float RowHeight(ReadOnlySpan<SceneObject> children, int first, int count)
    {
        var height = 0f;
        var index = 0;
        foreach (var child in children)
            if (IsArranged(child) && index++ is var i && i >= first && i < first + count)
                height = MathF.Max(height, SizeOf(child).Y);
        return height;
    }
}
