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
        if (_isQueued || !HasOwner || IsDestroyed) return;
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
        if (IsDestroyed) return;
        var children = Object.RawChildren;
        var columns = Columns > 0 ? Columns : Math.Max(1, children.Length);
        // Each column is as wide as its widest child, and each row as high as its highest.
        Span<float> widths = stackalloc float[Math.Min(columns, children.Length)];
        Span<float> heights = stackalloc float[(children.Length + columns - 1) / columns];
        widths.Clear();
        heights.Clear();
        var count = 0;
        foreach (var child in children)
        {
            if (!IsArranged(child)) continue;
            var (row, column) = Math.DivRem(count++, columns);
            var size = SizeOf(child);
            widths[column] = MathF.Max(widths[column], size.X);
            heights[row] = MathF.Max(heights[row], size.Y);
        }
        widths = widths[..Math.Min(count, columns)];
        heights = heights[..((count + columns - 1) / columns)];
        var total = new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom)
            + Spacing * new Vector2(Math.Max(0, widths.Length - 1), Math.Max(0, heights.Length - 1));
        foreach (var width in widths)
            total.X += width;
        foreach (var height in heights)
            total.Y += height;
        // If the minimum size is wider than the children, they are centred.
        Object.Size = Vector2.Max(total, MinSize);

        var box = Object.Box;
        var start = box.Left + Padding.Left + (Object.Width - total.X) / 2;
        var (x, y) = (start, box.Top - Padding.Top);
        var index = 0;
        foreach (var child in children)
        {
            if (!IsArranged(child)) continue;
            var (row, column) = Math.DivRem(index++, columns);
            if (column == 0 && row > 0)
            {
                x = start;
                y -= heights[row - 1] + Spacing.Y;
            }
            var size = child.Size;
            var left = x + (widths[column] - size.X) * (Columns == 1 ? Across : 0.5f);
            var top = y - (heights[row] - size.Y) * (Columns == 1 ? 0.5f : Across);
            child.Unpin();
            child.Position = new(left + child.Pivot.X * size.X, top - (1 - child.Pivot.Y) * size.Y, child.Z);
            x += widths[column] + Spacing.X;
        }
        _isQueued = false;
    }

    static bool IsArranged(SceneObject child) => child is { Active: true, Floats: false };

    Vector2 SizeOf(SceneObject child) => CellSize == default ? child.Size : CellSize;
}
