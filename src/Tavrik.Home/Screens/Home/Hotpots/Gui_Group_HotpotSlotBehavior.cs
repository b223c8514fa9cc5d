namespace Tavrik;

/// <summary>The slots for hotpots that wait to be cooked, and the next slot that the player can unlock.</summary>
public sealed class Gui_Group_HotpotSlotBehavior : ViewBehaviour<List<HotpotSlotItem>>
{
    const int Columns = 4;
    const float ColumnWidth = 114, RowHeight = 104;

    readonly List<Gui_Slot_HotpotBehavior> _items = [];
    SceneObject _places = null!;

    public Gui_Slot_HotpotBehavior? GetSlotAt(int index) => index >= 0 && index < _items.Count ? _items[index] : null;

    public Gui_Slot_HotpotBehavior? GetSlot(string hotpot) => _items.Find(slot => slot.DisplayedData?.Hotpot == hotpot);

    /// <summary>Returns the first slot with a hotpot, even if the hotpot was stolen.</summary>
    public Gui_Slot_HotpotBehavior? GetFirstReadyHotpotSlot() =>
        _items.Find(static slot => !string.IsNullOrEmpty(slot.DisplayedData?.Hotpot));

    /// <summary>Opens the menu of the first hotpot that can be cooked.</summary>
    public void ShowFirstMenu() => _items.Find(static slot => slot.DisplayedData?.State == HotpotSlotStates.HasHotpot)?.HotpotItem?.SetMenuShow(true);

    /// <summary>Updates the colour of the price after the player's gold has changed.</summary>
    public void UpdatePrice() => _items.LastOrDefault()?.UpdatePrice();

    protected override void Build()
    {
        Object.Size = new(Columns * ColumnWidth, RowHeight * 2);
        Object.With(_places = Box(0, 0).Fill());
    }

    protected override void OnStart()
    {
        Listeners += DataCache.HotpotSlotUpdated.AsVuzListener().Subscribe(_ => PerformDisplay(DataCache.Data?.HotpotSlots));
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var count = QuorlGameConfig.Default?.GetHotpotSlotOpenLevelsObject()?.GetValueCount() ?? 0;
        while (_places.ChildCount < count)
        {
            var place = At(Image("Ui/SlotLocked", Gui_Slot_HotpotBehavior.Width, Gui_Slot_HotpotBehavior.Height));
            place.Object.Alpha = 0.4f;
            place.Object.AddTip();
            _places.With(place);
        }
        // The player's slots and the next one to unlock.
        count = Math.Min(count, Data.Count + 1);
        for (var i = 0; i < _places.ChildCount; i++)
            _places.Child(i)!.ShowOpenLevel(i >= count ? DataCache.GetHotpotSlotOpenLevel(i) : -1);
        for (var i = _items.Count; i < count; i++)
        {
            var slot = Produce<Gui_Slot_HotpotBehavior>($"HomePage_HotpotSlot_{i}")!;
            slot.Index = i;
            _items.Add(slot);
            Object.With(slot.At(i % Columns * ColumnWidth, i / Columns * RowHeight));
        }
        while (_items.Count > count)
        {
            _items[^1].Object.Destroy();
            _items.RemoveAt(_items.Count - 1);
        }
        foreach (var slot in _items)
        {
            if (slot.Index < Data.Count && DataCache.HasTutorialLevel()) Rexes.DoControllerEvent.Invoke(GuiTypes.HotpotReady);
            slot.PerformDisplay(slot.Index < Data.Count ? Data[slot.Index] : null);
        }

        Image At(Image place) => place.At(_places.ChildCount % Columns * ColumnWidth, _places.ChildCount / Columns * RowHeight);
    }
}
