namespace Tavrik.CardPages;

/// <summary>A row of a list, such as a title.</summary>
public abstract class CardPageRow
{
    /// <summary>The index of the row in the list.</summary>
    public int V { get; private set; }

    public CardPageList? List { get; internal set; }

    public virtual void UpdateV(int v, int itemsPerRow) => V = v;
}

/// <summary>An item in a row.</summary>
public abstract class CardPageItem
{
    /// <summary>The item's column.</summary>
    public int U { get; internal set; }

    /// <summary>The index of the item's row in the list.</summary>
    public int V { get; internal set; }

    public CardPageRowContainer? Row { get; internal set; }
}

/// <summary>A row with room for an item in each column.</summary>
public sealed class CardPageRowContainer : CardPageRow
{
    CardPageItem?[] _items = [];
    int _index;

    /// <summary>The number of columns. It is 0 until the row is added to a list.</summary>
    public int Length => _items.Length;

    public IEnumerable<CardPageItem> AllItems => _items.OfType<CardPageItem>();

    /// <summary>Setting an item replaces the one in this column. The item is removed from the row in which it was before.</summary>
    public CardPageItem? this[int u]
    {
        get => _items[u];
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(u);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(u, Length);
            if (_items[u] is { } former) former.Row = null;
            if (value?.Row is { } old) old._items[value.U] = null;
            _items[u] = value;
            _index = u + 1;
            if (value != null) (value.Row, value.U, value.V) = (this, u, V);
        }
    }

    /// <summary>Adds an item in the next column. Returns false if the row is full.</summary>
    public bool Add(CardPageItem item)
    {
        ArgumentNullException.ThrowIfNull(item);
        if (_index >= Length) return false;
        this[_index] = item;
        return true;
    }

    public void Clear()
    {
        Array.Clear(_items);
        _index = 0;
    }

    public override void UpdateV(int v, int itemsPerRow)
    {
        base.UpdateV(v, itemsPerRow);
        if (Length != itemsPerRow) Array.Resize(ref _items, itemsPerRow);
        foreach (var item in AllItems) item.V = v;
    }
}
