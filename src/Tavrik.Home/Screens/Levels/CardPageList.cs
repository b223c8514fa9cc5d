using System.Collections;

namespace Tavrik.CardPages;

/// <summary>
/// A long list of titles and of rows with a fixed number of items. It only stores the positions, so that a page can
/// create views for the visible rows alone.
/// </summary>
public sealed class CardPageList : IEnumerable<CardPageRow>
{
    readonly List<CardPageRow> _rows = [];

    /// <param name="height">The distance from one row to the next.</param>
    /// <param name="yOffset">The position of the first row. The others are below it.</param>
    public CardPageList(int itemsPerRow, float height, float yOffset)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(itemsPerRow, 1);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        (ItemsPerRow, Height, YOffset) = (itemsPerRow, height, yOffset);
    }

    public int ItemsPerRow { get; }
    public float Height { get; }
    public float YOffset { get; }
    public int Count => _rows.Count;
    public CardPageRow this[int v] => _rows[v];
    public float MinY => YOffset;
    public float MaxY => YOffset + Height * (Count + 1);

    /// <summary>The items of all rows, in their order.</summary>
    public IEnumerable<CardPageItem> AllItems => _rows.OfType<CardPageRowContainer>().SelectMany(static row => row.AllItems);

    public void AddRow(CardPageRow row)
    {
        ArgumentNullException.ThrowIfNull(row);
        if (row.List != null) throw new ArgumentException("The row belongs to a list already.", nameof(row));
        Append(row);
    }

    /// <summary>Adds an item to the last row. If that row is full or a title, a new row is started.</summary>
    public void AutoAppend(CardPageItem item)
    {
        ArgumentNullException.ThrowIfNull(item);
        if (_rows.LastOrDefault() is CardPageRowContainer last && last.Add(item)) return;
        var row = new CardPageRowContainer();
        AddRow(row);
        row.Add(item);
    }

    public void Clear()
    {
        foreach (var row in _rows) row.List = null;
        _rows.Clear();
    }

    /// <summary>Moves all rows of another list to the end of this list.</summary>
    public void MoveFrom(CardPageList other) => Take(other, [.. other._rows]);

    /// <summary>Moves all rows of another list to the end of this list, in reverse order.</summary>
    public void MoveRevertFrom(CardPageList other) => Take(other, [.. Enumerable.Reverse(other._rows)]);

    public bool IsInList(int v) => v >= 0 && v < Count;
    public bool IsInList(float y) => IsInList(GetV(y));
    public CardPageRow? GetRow(int v) => IsInList(v) ? _rows[v] : null;
    public CardPageRow? GetRow(float y) => GetRow(GetV(y));

    public float GetY(int v) => YOffset - v * Height;
    public int GetV(float y) => (int)(-(y - YOffset) / Height);
    public float GetSnapY(float y) => GetY(GetV(y));

    public IEnumerator<CardPageRow> GetEnumerator() => _rows.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Take(CardPageList other, CardPageRow[] rows)
    {
        other._rows.Clear();
        foreach (var row in rows) Append(row);
    }

    void Append(CardPageRow row)
    {
        row.List = this;
        row.UpdateV(Count, ItemsPerRow);
        _rows.Add(row);
    }
}
