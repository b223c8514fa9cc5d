/*
 * Turns presses on a stove into requests to the server. OnInitialize stores three actions on the
 * stove and listens to its two buttons. A press on a finished hotpot and a paid finish both end in
 * Collect. The handlers do not change the stove's record; the stoves are drawn again when
 * DataCache reports an updated slot.
 */
namespace Tavrik;

/// <summary>
/// Handles presses on a stove: collects the reward, opens the hotpot's menu, shows the stored hotpots, or unlocks the stove.
/// </summary>
public sealed class Gui_Slot_CookingMediator : VuzMediator<Gui_Slot_CookingBehavior>
{
    const string SpeedUpAd = "ViewAdCookingSpeedUp";

    protected override void OnInitialize()
    {
        if (Target is not { } stove) return;
        // The stove copies this action and the next to its hotpot item only when it produces the
        // item, so they must be set before the first record is shown.
        stove.DiamondOpenAction = () => DiamondOpen(stove);
        stove.AdSpeedUpAction = () => AdSpeedUp(stove);
        // This action collects at once, without the question that DiamondOpen passes to
        // Pay.Diamonds.
        stove.PressOpenHotpotAction = () => Collect(stove, useDiamond: true);
        stove.ChestBtn.Clicked += () => HandleButtonClick(stove);
        stove.AddBtn.Clicked += () => OpenSlot(stove.Index);
    }

    static void HandleButtonClick(Gui_Slot_CookingBehavior stove)
    {
        // A finished hotpot comes first, so a press collects it even if its menu is still open.
        // Otherwise a press closes an open menu.
        if (stove.CanOpenHotpot)
        {
            if (DataCache.HasTutorialLevel())
            {
                Rexes.DoControllerEvent.Invoke(GuiTypes.ChestHotpot);
                Rexes.DoControllerEvent.Invoke(GuiTypes.HotpotReady);
            }
            Collect(stove, useDiamond: false);
        }
        else if (stove is { HotpotState: HotpotSlotStates.HasHotpot, HotpotItem: { IsMenuShowing: true } shown })
            shown.SetMenuShow(false);
        else
        {
            // A lost hotpot matches neither case, because its item exists but its state is not
            // HasHotpot. The press then only invokes GuiTweenToHotpot.
            if (stove is { HotpotState: HotpotSlotStates.HasHotpot, HotpotItem: { SelectBtn.Interactable: true } hotpot })
                hotpot.SetMenuShow(true);
            else if (stove.HotpotItem == null)
            {
                if (DataCache.GetIdleHotpotCount() > 0) VuzMapper.Global.Get<Gui_PageHomeBehavior>()?.HotpotSlots.ShowFirstMenu();
                else ToolTipComponent.Instance?.ShowTooltip(ClientText.Stove_NoHotpot, stove);
            }
            // Shows the stored hotpots, because there may be a free stove for one of them.
            Rexes.GuiTweenToHotpot.Invoke();
        }
    }

    static void Collect(Gui_Slot_CookingBehavior stove, bool useDiamond)
    {
        // Read before the request, because the record may be gone when the result arrives. Without
        // a known hotpot, the quality is that of a normal one.
        var quality = CardHelper.GetRareChestQuality(stove.DisplayedData?.GetHotpotObject()?.Rare ?? RareValue.Normal);
        Sender.SendGetCookingReward(new() { Index = stove.Index, ConsumeDiamond = useDiamond }).OnResult(result =>
            VuzMapper.Global.Handle(new ChestGetVo
            {
                Reward = result.Rewards, Quality = quality, CallBack = () =>
                {
                    // The callback runs later, when the stove may no longer exist, so Alive is
                    // asked before its background is used.
                    Rexes.GuiCheckTweenToHotpot.Invoke();
                    VuzMapper.Global.Get<CurrencyFlyEffectComponent>()?.StartRewardFly(result.Rewards, stove.Alive()?.Background);
                },
            })).OnError(VuzMapper.Global.Handle);
    }

    static void DiamondOpen(Gui_Slot_CookingBehavior stove)
    {
        if (stove.DisplayedData is not { } data || ShopConfig.Default is not { } rates) return;
        // The price is worked out from the remaining time at the press and is not updated while
        // the player decides.
        Pay.Diamonds(data.ConvertDiamondFromRestTime(rates, DataCache.Now), ClientText.GetAskOpenCookingByDiamond,
            () => Collect(stove, useDiamond: true));
    }

    static void AdSpeedUp(Gui_Slot_CookingBehavior stove)
    {
        // The menu hides its button under the same conditions, but the action can also be called
        // without the menu.
        if (!OpSettings.AdsEnabled || AdsConfig.Default is not { CookingSpeedUpEnabled: true } ads) return;
        if (!DataCache.CanViewAds)
        {
            VuzMapper.Global.Handle(new ErrorResult(nameof(TavrikStatusCode.MaxAdsViewTimesReach)));
            return;
        }
        // Loading starts before the question, so the ad can load while the dialog is open.
        AdsManager.LoadRewardAd(SpeedUpAd);
        VuzMapper.Global.Handle(new YesNoDialogVo
        {
            Ads = true,
            Message = ClientText.GetAskAdCookingSpeedUp.GetTextFormat(DataCache.RestAdViewTimes, ads.CookingSpeedUpM),
            OnYes = () => AdsManager.ShowRewardAd(SpeedUpAd, null, state =>
            {
                // In other states, such as an ad that was not watched to the end, no request is
                // sent.
                if (state == AdState.AdComplete) AdSpeedUpFinish(stove.Index, ads.CookingSpeedUpM);
            }),
        });
    }

    /// <summary>
    /// The minutes only appear in the message. The request contains just the index of the stove.
    /// </summary>
    static void AdSpeedUpFinish(int index, int minutes) => Sender.SendAdsCookingSpeedUp(new() { CookingIndex = index })
        .OnResult(_ => VuzMapper.Global.Handle(new OkDialogVo { Message = ClientText.GetDialog_AdCookingSpeedUpOk.GetTextFormat(minutes) }))
        .OnError(VuzMapper.Global.Handle);

    static void OpenSlot(int index)
    {
        if (!DataCache.CanCookingSlotOpen(index))
        {
            VuzMapper.Global.Handle(new OkDialogVo { Message = TavrikStatusCode.NotEnoughCharacterLevel.GetText() });
            return;
        }
        // Pay.Gold tells the callback whether diamonds are used, and the request passes this on.
        // Only errors are handled here.
        Pay.Gold(DataCache.GetCookingSlotOpenPrice(index), useDiamond =>
            Sender.SendOpenCookingSlot(new() { Index = index, ConsumeDiamond = useDiamond }).OnError(VuzMapper.Global.Handle),
            ClientText.GetAskOpenCookingSlot);
    }
}
