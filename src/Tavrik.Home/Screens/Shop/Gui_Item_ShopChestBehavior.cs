/*
 * Shows one chest of the shop and buys it for currency or for watching an advertisement.
 * UpdateDisplay draws what depends on the chest's configuration, then calls ShowNote, which also
 * runs on SecondAction to keep the cooldown and the daily count current. A paid chest goes from
 * Buy to Preview, whose dialog calls Purchase back; an advertisement chest goes from Buy straight
 * to Purchase. Index must be set before the chest is displayed, because the purchase record, the
 * button's id and the request use it.
 */
namespace Tavrik;

/// <summary>A chest in the shop, with its price and how often the player can still buy it today.</summary>
public sealed class Gui_Item_ShopChestBehavior() : ViewBehaviour<ShopChestConfig>(provideMe: false)
{
    const string OpenChestAd = "ViewAdOpenShopChest";

    Image _chest = null!, _currency = null!;
    Label _note = null!, _time = null!;
    Button _buy = null!;

    /// <summary>The position of the chest in the shop's list.</summary>
    public int Index { get; set; }

    /// <summary>
    /// Both switches must be on, and a missing configuration counts as off.
    /// </summary>
    static bool HasAds => OpSettings.AdsEnabled && AdsConfig.Default?.AdShopChestEnabled == true;

    PlayerShopChestItem? Bought => DataCache.GetOrCreateShopItem(Index);
    /// <summary>
    /// Only a definite false means that an advertisement pays for the chest; without a purchase
    /// record the result is null, and the chest counts as paid.
    /// </summary>
    bool IsPaid => Bought?.GetAdDisabled(Data) != false;
    /// <summary>
    /// The balance matters only for paid chests, and one equal to the price is enough.
    /// </summary>
    bool CanPay => !IsPaid || DataCache.GetCurrency(Data.Currency) >= Data.Value;

    protected override void Build()
    {
        _chest = Image(null, 104, 94);
        _chest.Object.With(PressArea(Preview));
        _buy = Button("", Buy, Skin.Confirm, 112, 50);
        _buy.Content.With(_currency = Image(null, 32, 32).Left(10));
        _buy.Label.Fill(42, 2, 10, 2);
        Frame(232, 146, null, _chest.At(4, 38), _buy.At(112, 76), IconButton("Icons/Info", Preview, Skin.Round).Sized(34, 34).At(100, 36),
            _time = Label("", 22, Palette.Paper, 104, 28).Outlined(3).At(4, 96),
            _note = Label("", 22, Palette.Paper, 224, 28).Outlined(3).Top(135));
    }

    protected override void OnStart()
    {
        Listeners += Rexes.SecondAction.AddActionListener(ShowNote);
        base.OnStart();
    }

    protected override void ClearDisplay() => Active = false;

    protected override void UpdateDisplay()
    {
        Active = true;
        _buy.Id($"Shop_Chest{Index}", "NormalButton");
        _chest.Key = ResPathHelper.GetChestQualityPath(Data.Rare, QualityResState.close);
        _currency.Key = IsPaid ? "Icons/" + Data.Currency : "Icons/Play";
        _buy.Text = IsPaid ? $"{Data.Value:#,0}" : ClientText.Button_ViewAd;
        _buy.ShowPayable(CanPay);
        // If the chest requires an advertisement, but there are none, the player can't get it.
        _buy.Active = IsPaid || HasAds;
        ShowNote();
    }

    void ShowNote()
    {
        // The timer can fire before a chest is displayed, and then there is nothing to update.
        if (DisplayedData == null || Bought is not { } bought) return;
        _buy.Grey = !CanPay || !bought.CanBuy(Data, DataCache.Now);
        _time.Text = bought.IsInCD(DataCache.Now) ? DateTimeHelper.GetFormatString(bought.CoolDownEndTime - DataCache.Now) : "";
        // A limit of 0 or less means no limit and no note. Otherwise the note gives the rest: a
        // limit of 5 with 2 bought shows 3.
        _note.Text = Data.DailyCountLimit <= 0 ? ""
            : bought.IsTimesLimitExceeded(Data) ? ClientText.ShopChestDailyLimitReach
            : ClientText.GetShopChestDailyLimit.GetTextFormat(Data.DailyCountLimit - bought.BuyCount);
    }

    void Preview() => Handle(new ShopChestVo { Chest = Data, DisableAd = IsPaid, BuyCallBack = Purchase });

    void Buy()
    {
        if (!CanBuy()) return;
        if (IsPaid) Preview();
        else Purchase();
    }

    bool CanBuy()
    {
        // Without a purchase record there is no limit or cooldown to check, so buying is allowed.
        if (Bought is not { } bought || bought.CanBuy(Data, DataCache.Now)) return true;
        Handle(new OkDialogVo
        {
            Message = bought.IsTimesLimitExceeded(Data) ? ClientText.ShopChestDailyLimitReach : ClientText.ShopChestIsInCD,
        });
        return false;
    }

    void Purchase()
    {
        if (IsPaid)
        {
            Send();
            return;
        }
        Logs.LogDebug("Handle ads buy chest");
        // Preview also opens from the picture and the info button, which skip the check in Buy, so
        // it is repeated before an advertisement starts.
        if (!CanBuy()) return;
        if (!OpSettings.AdsEnabled) Logs.LogWarning("Ads disabled.");
        else if (!HasAds) Logs.LogWarning("Ads shop chest disabled.");
        else
            Halvex.Extensions.Engine.AdsManager.ShowRewardAd(OpenChestAd, new() { ["Index"] = Index }, state =>
            {
                // Other end states send nothing, so an advertisement that was broken off doesn't
                // open the chest.
                if (state == Halvex.Extensions.Engine.AdState.AdComplete) Send();
            });
    }

    void Send()
    {
        // Kept for the answer, because the view may display another chest by then.
        var chest = Data;
        Sender.SendShopOpenChest(new() { Index = Index, ConsumeDiamond = true })
            .OnResult(result =>
            {
                Handle(new ChestGetVo { Reward = result.Rewards, Quality = chest.Rare });
                Rexes.AddStat.Invoke("BuyShopChest", new() { ["Index"] = Index });
            })
            .OnError(Handle);
    }
}
