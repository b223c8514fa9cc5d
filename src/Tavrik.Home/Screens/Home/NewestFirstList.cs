namespace Tavrik;

/// <summary>A list of views, which begins with the last entry of the data.</summary>
public abstract class NewestFirstList<TData, TEntry, TItem> : ViewBehaviour<TData>
    where TData : class
    where TEntry : class
    where TItem : ViewBehaviour<TEntry>, new()
{
    readonly List<TItem> _items = [];

    public int ItemCount => _items.Count;

    /// <summary>The entries to show. Requests to the server refer to their index in the complete list.</summary>
    protected abstract IEnumerable<(int Index, TEntry Entry)> Entries { get; }

    protected override void Build()
    {
        var flow = Object.Add<Flow>();
        (flow.Columns, flow.Spacing) = (1, new(10));
        Object.Add<OffscreenCuller>();
    }

    protected override void UpdateDisplay()
    {
        foreach (var item in _items) item.Object.Destroy();
        _items.Clear();
        foreach (var (index, entry) in Entries.Reverse())
        {
            var item = Produce<TItem>()!;
            SetIndex(item, index);
            item.PerformDisplay(entry);
            _items.Add(item);
            Object.With(item);
        }
    }

    protected virtual void SetIndex(TItem item, int index) { }
}
