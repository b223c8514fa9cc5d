namespace Tavrik;

/// <summary>Shows an item of the inventory and its number. If the player presses it, its name appears.</summary>
public sealed class Gui_Item_InventoryPreviewBehavior() : ViewBehaviour<PlayerInventoryItem>(provideMe: false)
{
    TooltipTrigger _tip = null!;

    public Image Icon { get; private set; } = null!;
    public Label NumText { get; private set; } = null!;

    protected override void Build()
    {
        Icon = Image(null, 64, 64).Top();
        Icon.CatchesPointer = true;
        Icon.Object.Add<Control>();
        _tip = Icon.Object.Add<TooltipTrigger>();
        Frame(72, 84, null, Icon, NumText = Label("", 22, Palette.Paper, 70, 28).Outlined().Bottom());
    }

    protected override void UpdateDisplay()
    {
        Icon.Key = CardPictures.OfItem(Data.Item);
        NumText.Text = $"{Data.Count:#,0}";
        _tip.Text = TextHelper.GetText<InventoryItemInfo>(Data.Item);
    }
}
