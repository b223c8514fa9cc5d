/*
 * Checks the level at the moment of the press, then lets Pay.Gold settle the price and sends the
 * request from its callback.
 */
namespace Tavrik;

/// <summary>Buys the next slot for hotpots. Diamonds can replace missing gold.</summary>
public sealed class Gui_Slot_HotpotMediator : VuzMediator<Gui_Slot_HotpotBehavior>
{
    protected override void OnInitialize()
    {
        // Index is read at the press, not when the listener is added, so it may be set later.
        if (Target is { } slot) slot.AddBtn.Clicked += () => OpenSlot(slot.Index);
    }

    static void OpenSlot(int index)
    {
        if (!DataCache.CanHotpotSlotOpen(index))
        {
            VuzMapper.Global.Handle(new OkDialogVo { Message = TavrikStatusCode.NotEnoughCharacterLevel.GetText() });
            return;
        }
        Pay.Gold(DataCache.GetHotpotSlotOpenPrice(index), useDiamond =>
            Sender.SendOpenHotpotSlot(new() { Index = index, ConsumeDiamond = useDiamond }).OnError(VuzMapper.Global.Handle),
            ClientText.GetAskOpenHotpotSlot);
    }
}
