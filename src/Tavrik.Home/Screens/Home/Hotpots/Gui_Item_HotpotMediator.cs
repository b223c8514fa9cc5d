namespace Tavrik;

/// <summary>Handles the buttons of a hotpot and its menu.</summary>
public sealed class Gui_Item_HotpotMediator : VuzMediator<Gui_Item_HotpotBehavior>
{
    protected override void OnInitialize()
    {
        if (Target is not { } hotpot) return;
        hotpot.GrabbedBtn.Clicked += () => Clear(hotpot);
        hotpot.MenuMade += menu =>
        {
            menu.CookingBtn.Clicked += () => Rexes.GuiCookHotpot.Invoke(hotpot.Index);
            menu.ProtectBtn.Clicked += () => Protect(hotpot);
            menu.DiamondOpenBtn.Clicked += () => hotpot.DiamondOpen?.Invoke();
            menu.SpeedUpBtn.Clicked += () => hotpot.AdSpeedUp?.Invoke();
        };
    }

    static void Protect(Gui_Item_HotpotBehavior hotpot)
    {
        hotpot.SetMenuShow(false);
        Sender.SendProtectCookingSlot(new() { Index = hotpot.Index }).OnError(VuzMapper.Global.Handle);
    }

    /// <summary>Clears the slot of a stolen hotpot. The gold that the player gets in its place flies from there.</summary>
    static void Clear(Gui_Item_HotpotBehavior hotpot) => Sender
        .SendClearLostHotpot(new() { Index = hotpot.Index, IsCooking = hotpot.IsCooking })
        .OnResult(result => VuzMapper.Global.Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, hotpot))
        .OnError(VuzMapper.Global.Handle);
}
