namespace Tavrik.CardPages;

/// <summary>A row of a list, such as a title.</summary>
public abstract class CardPageRow
{
    /// <summary>Its position in the list.</summary>
    public int V { get; private set; }

    public CardPageList? List { get; internal set; }

    public virtual void UpdateV(int v, int itemsPerRow) => V = v;
}

/// <summary>Something that lies in a row beside others.</summary>
public abstract class CardPageItem
{
    /// <summary>Its column.</summary>
    public int U { get; internal set; }

    /// <summary>The position of its row in the list.</summary>
    public int V { get; internal set; }

    public CardPageRowContainer? Row { get; internal set; }
}

/// <summary>A row with a place for each column.</summary>
public sealed class CardPageRowContainer : CardPageRow
{
    CardPageItem?[] _items = [];
    int _index;

    /// <summary>Places; none before the row belongs to a list.</summary>
    public int Length => _items.Length;

    public IEnumerable<CardPageItem> AllItems => _items.OfType<CardPageItem>();

    /// <summary>Setting an item takes it out of the row where it was, and puts out whoever was here.</summary>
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

    /// <summary>Puts an item into the next place; false when there is none.</summary>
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
