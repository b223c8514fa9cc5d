namespace Tavrik;

/// <summary>A list of battles, the newest first.</summary>
public abstract class BattleList<TItem> : ViewBehaviour<IReadOnlyList<BattleNotifyItem>>
    where TItem : ViewBehaviour<BattleNotifyItem>, new()
{
    readonly List<TItem> _items = [];

    public int ItemCount => _items.Count;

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
        // The index has to be the one in the complete list, because a request for revenge refers to it.
        foreach (var (index, battle) in Data.Index().Take(MatchConfig.Default?.NotifyItemMax ?? int.MaxValue).Reverse())
        {
            var item = Make<TItem>();
            Place(item, index);
            item.PerformDisplay(battle);
            _items.Add(item);
            Object.With(item);
        }
    }

    protected virtual void Place(TItem item, int index) { }
}
