/*
 * Draws one stored hotpot, or the locked slot when there is no record. UpdateDisplay handles a
 * record and ClearDisplay its absence; both set the shared parts anew, so nothing remains from the
 * previous state. Index must be set first, because the price, the level and the item's id depend
 * on it.
 */
namespace Tavrik;

/// <summary>
/// A slot for a hotpot that waits to be cooked. Without a record, the slot is locked and shows its price or the required level.
/// </summary>
public sealed partial class Gui_Slot_HotpotBehavior() : ViewBehaviour<HotpotSlotItem>(provideMe: false)
{
    const float FlightTime = 0.6f;

    public int Index { get; set; }

    public Gui_Item_HotpotBehavior? HotpotItem { get; private set; }

    /// <summary>Lets the hotpot fly to this slot from another position.</summary>
    public void HotpotFadeIn(Vector3 from, float delay)
    {
        if (HotpotItem is not { } item) return;
        // Begin moves the item to its starting point at once; only the movement waits for the
        // delay. Land returns it to HotpotHolder.
        var flight = HotpotFlight.Begin(item, HotpotHolder, from);
        item.MoveTo(flight.Goal.X, flight.Goal.Y, FlightTime, Ease.InOutQuad).Delay(delay).Then(flight.Land);
    }

    /// <summary>Shows whether the player can pay the price.</summary>
    public void UpdatePrice()
    {
        if (DisplayedData != null || !AddBtn.Active) return;
        // Without player data, the comparison with null is false, so the price counts as too high.
        var canPay = DataCache.Data?.Gold >= DataCache.GetHotpotSlotOpenPrice(Index);
        AddBtn.ShowPayable(canPay);
        Light.Show(canPay);
    }

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        Listeners += Rexes.GuiScaleUpHotpot.AddActionListener(() => HotpotItem?.ScaleTo(1.4f, 0.15f).Loop(2, Repeat.BackAndForth));
        base.OnStart();
        // Build hides none of its parts, so a slot that starts without a record must be drawn as
        // locked here.
        if (DisplayedData == null) ClearDisplay();
    }

    protected override void UpdateDisplay()
    {
        AddBtn.Active = OpenLevelText.Active = false;
        Light.Show(false);
        var isLost = Data.State == HotpotSlotStates.HotpotLost;
        Background.Key = isLost ? "Ui/SlotLost" : "Ui/Slot";
        StealText.Active = isLost;
        DurationText.Text = isLost || Data.Duration < 1 ? "" : DateTimeHelper.GetFormatString(TimeSpan.FromSeconds(Data.Duration));
        ShowHotpot();
    }

    protected override void ClearDisplay()
    {
        RemoveHotpot();
        StealText.Active = false;
        DurationText.Text = "";
        Background.Key = "Ui/SlotLocked";
        var canOpen = DataCache.CanHotpotSlotOpen(Index);
        AddBtn.Active = canOpen;
        AddBtn.Text = $"{DataCache.GetHotpotSlotOpenPrice(Index):#,0}";
        OpenLevelText.Active = !canOpen;
        _level.Text = ClientText.GetLvOpen.GetTextFormat(DataCache.GetHotpotSlotOpenLevel(Index));
        // UpdatePrice returns early while AddBtn is hidden, so the light must go out first.
        Light.Show(false);
        UpdatePrice();
    }

    void ShowHotpot()
    {
        // A lost hotpot passes this check and stays visible.
        if (string.IsNullOrEmpty(Data.Hotpot) || Data.State is HotpotSlotStates.Empty or HotpotSlotStates.SlotOpening)
        {
            RemoveHotpot();
            return;
        }
        if (HotpotItem == null)
        {
            HotpotItem = Produce<Gui_Item_HotpotBehavior>($"HomePage_HotpotSlot_{Index}_Item")!;
            HotpotHolder.With(HotpotItem.Sized(HotpotHolder.Width, HotpotHolder.Height).Center());
            // The whole slot can be pressed, not only the picture.
            HotpotItem.SelectBtn.Fill(-20, -3, -20, -45);
            // The item has the holder's size, so these insets give the size of the slot: 20 + 62 +
            // 20 = 102 and 3 + 50 + 45 = 98.
            HotpotItem.GrabbedBtn.Fill(-20, -3, -20, -45);
        }
        HotpotItem.Index = Index;
        HotpotItem.PerformDisplay(Data);
    }

    void RemoveHotpot()
    {
        HotpotItem?.Object.Destroy();
        // ShowHotpot only produces a new item if this is null.
        HotpotItem = null;
    }
}
