namespace Tavrik;

/// <summary>Buys the next slot for hotpots. Diamonds can replace missing gold.</summary>
public sealed class Gui_Slot_HotpotMediator : VuzMediator<Gui_Slot_HotpotBehavior>
{
    protected override void OnInitialize()
    {
        if (Target is { } slot) slot.AddBtn.Clicked += () => OpenSlot(slot.Index);
    }

    static void OpenSlot(int index)
    {
        var cache = TavrikClientGlobal.DataCache;
        if (!cache.CanHotpotSlotOpen(index))
        {
            VuzMapper.Global.Handle(new OkDialogVo { Message = TavrikStatusCode.NotEnoughCharacterLevel.GetText() });
            return;
        }
        VuzMapper.Global.Get<IEconomyService>()?.TestGoldOrDiamond(cache.GetHotpotSlotOpenPrice(index), state =>
        {
            if (state == ConsumeState.Cancel) return;
            TavrikClientGlobal.Sender.SendOpenHotpotSlot(new() { Index = index, ConsumeDiamond = state == ConsumeState.UseDiamond })
                .OnError(VuzMapper.Global.Handle);
        }, ask: true);
    }
}
