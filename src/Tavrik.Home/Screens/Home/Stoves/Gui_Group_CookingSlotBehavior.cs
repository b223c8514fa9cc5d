namespace Tavrik;

/// <summary>The stoves of the stall, and the next one that the player can unlock.</summary>
public sealed class Gui_Group_CookingSlotBehavior : ViewBehaviour<List<CookingSlotItem>>
{
    public const int Count = 4;
    const float ColumnWidth = 122.7f;

    readonly List<Gui_Slot_CookingBehavior> _items = [];
    SceneObject _places = null!;

    public bool HasAnyHotpotSlot => _items.Exists(static stove => !string.IsNullOrEmpty(stove.DisplayedData?.Hotpot));

    public Gui_Slot_CookingBehavior? GetSlotAt(int index) => index >= 0 && index < _items.Count ? _items[index] : null;

    public Gui_Slot_CookingBehavior? GetSlot(string hotpot) => _items.Find(stove => stove.DisplayedData?.Hotpot == hotpot);

    /// <summary>Updates the colour of the price after the player's gold has changed.</summary>
    public void UpdatePrice() => _items.LastOrDefault()?.UpdatePrice();

    protected override void Build()
    {
        Object.Size = new(Gui_Slot_CookingBehavior.Width + (Count - 1) * ColumnWidth, Gui_Slot_CookingBehavior.Height);
        Object.With(_places = Box(0, 0).Fill());
        for (var i = 0; i < Count; i++)
        {
            var stove = Image("Home/StoveClosed", 106, 74).At(i * ColumnWidth + 8, Gui_Slot_CookingBehavior.StoveTop);
            stove.Object.Alpha = 0.45f;
            stove.Object.AddTip();
            _places.With(stove);
        }
    }

    protected override void OnStart()
    {
        Listeners += DataCache.CookingSlotUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data?.CookingSlots));
        // An empty stove shows a button while there is a hotpot to cook.
        Listeners += DataCache.HotpotSlotUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data?.CookingSlots));
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var count = Math.Min(Count, Data.Count + 1);
        // The next stove is only shown if there is a level that unlocks it.
        if (count > Data.Count && DataCache.GetCookingSlotOpenLevel(Data.Count) < 0) count--;
        for (var i = _items.Count; i < count; i++)
        {
            var stove = Produce<Gui_Slot_CookingBehavior>($"HomePage_CookingSlot_{i}")!;
            stove.Index = i;
            _items.Add(stove);
            Object.With(stove.At(i * ColumnWidth, 0));
        }
        while (_items.Count > count)
        {
            _items[^1].Object.Destroy();
            _items.RemoveAt(_items.Count - 1);
        }
        for (var i = 0; i < Count; i++)
        {
            var place = _places.Child(i)!;
            place.Active = i >= count;
            place.ShowOpenLevel(DataCache.GetCookingSlotOpenLevel(i));
        }
        foreach (var stove in _items) stove.PerformDisplay(stove.Index < Data.Count ? Data[stove.Index] : null);
    }
}
