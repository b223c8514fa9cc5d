namespace Stage;

/// <summary>
/// Puts the children of its object into a row, a column or a grid, in their order, and gives the object the size that this takes.
/// Children that are switched off take no room. Where a child was pinned before counts no more, unless it floats.
/// </summary>
public sealed class Flow : Component, IArranged
{
    bool _isQueued;

    /// <summary>Cells beside each other: 1 is a column, 0 a single row.</summary>
    public int Columns { get; set { field = value; Invalidate(); } }

    /// <summary>Size of each cell; zero takes the children's own.</summary>
    public Vector2 CellSize { get; set { field = value; Invalidate(); } }

    public Vector2 Spacing { get; set { field = value; Invalidate(); } }

    public Borders Padding { get; set { field = value; Invalidate(); } }

    /// <summary>So large the object is at least, however little stands in it.</summary>
    public Vector2 MinSize { get; set { field = value; Invalidate(); } }

    /// <summary>Where children stand across their row or column: 0 at its left or top, 1 at its right or bottom.</summary>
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
        // Widths of columns and heights of rows follow their largest child.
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
        // What is narrower than the least size stands in its middle.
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
