namespace Tavrik;

/// <summary>Buys slots of the deck, and notifies the page when the player has chosen a slot.</summary>
public sealed class Gui_Slot_EquipMediator : VuzMediator<Gui_Slot_EquipBehavior>
{
    protected override void OnInitialize()
    {
        Target!.SelectBtn.Clicked += () => Rexes.GuiSwapEquipPetToIndex.Invoke(Target!.Index);
        Target.RequestOpenEquipSlot = RequestOpenEquipSlot;
    }

    protected override void OnDispose() => Target!.RequestOpenEquipSlot = null;

    static void RequestOpenEquipSlot(bool useDiamond) =>
        Sender.SendOpenPetSlot(new() { Type = BattleSides.Attack, Count = 1, UseDiamond = useDiamond })
            .OnResult(static _ => Rexes.DoControllerEvent.Invoke(GuiTypes.EquipSlotOpened))
            .OnError(static error => VuzMapper.Global.Handle(error));
}
