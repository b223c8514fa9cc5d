namespace Halvex.Vuz.VirtualDom;

/// <summary>
/// Listeners in the order in which they were added. The array is only copied if it changes while the listeners are being called.
/// </summary>
struct ListenerList
{
    VuzNodeListener[]? _items;
    bool _isWalked;

    public int Count { get; private set; }
    public readonly ReadOnlySpan<VuzNodeListener> Items => _items.AsSpan(0, Count);

    public void Add(VuzNodeListener listener)
    {
        if (_items == null || _isWalked || Count == _items.Length)
            CopyItems(Math.Max(4, Count == _items?.Length ? Count * 2 : Count + 1));
        _items![Count++] = listener;
    }

    public bool Remove(VuzNodeListener listener)
    {
        var index = Items.IndexOf(listener);
        if (index < 0) return false;
        if (_isWalked) CopyItems(_items!.Length);
        Array.Copy(_items!, index + 1, _items!, index, --Count - index);
        _items![Count] = null!;
        if (Count == 0 && VuzNodeListenerSet.SetNullWhenEmtpy) this = default;
        return true;
    }

    /// <summary>Removes the newest listener with this callback.</summary>
    public bool Remove(Delegate? callback)
    {
        for (var i = Count - 1; i >= 0; i--)
            if (callback != null && callback.Equals(_items![i].Callback)) return Remove(_items[i]);
        return false;
    }

    public int RemoveByTag(string? tag)
    {
        var before = Count;
        var kept = Array.FindAll(Items.ToArray(), listener => listener.Tag != tag);
        if (kept.Length == before) return 0;
        (_items, _isWalked, Count) = (kept, false, kept.Length);
        return before - kept.Length;
    }

    public void Invoke(object? value)
    {
        if (Count == 0) return;
        var (items, count, isOuter) = (_items!, Count, !_isWalked);
        _isWalked = true;
        for (var i = 0; i < count; i++) items[i].Invoke(value);
        // The flag stays set after an exception. This only means that the next change copies the array once more than necessary.
        if (isOuter && items == _items) _isWalked = false;
    }

    public void InvokeGuarded(object value, bool mayCancel = false)
    {
        if (Count == 0) return;
        var (items, count, isOuter) = (_items!, Count, !_isWalked);
        _isWalked = true;
        for (var i = 0; i < count; i++)
        {
            try
            {
                items[i].Invoke(value);
            }
            catch (Exception e) when (!mayCancel || e is not VuzCancelException)
            {
                Logs.LogError(e);
            }
        }
        if (isOuter && items == _items) _isWalked = false;
    }

    void CopyItems(int capacity)
    {
        var items = new VuzNodeListener[capacity];
        Items.CopyTo(items);
        (_items, _isWalked) = (items, false);
    }
}
