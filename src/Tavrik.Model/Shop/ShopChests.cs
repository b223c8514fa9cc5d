namespace Tavrik.Model;

/// <summary>A chest on offer.</summary>
[Record("94796b90-c868-4259-a739-c253162538b2")]
public partial class ShopChestConfig
{
    /// <summary>Key of its name's text.</summary>
    public string Name;
    public CurrencyTypes Currency;
    public int Value;
    [Key<RewardPoolEx>] public string Reward;
    public ChestQuality Rare;
    public int DailyCountLimit;
    public bool RequireAds;
    public float CoolDownM;

    public bool RequireCurrency => Currency != CurrencyTypes.None && Value > 0;
}

/// <summary>A player's purchases of one chest on offer.</summary>
[Record("e156752b-0d10-448c-aa84-84ce1fc20ad2")]
public partial class PlayerShopChestItem
{
    public int BuyCount;
    public int BuyCountTotal;
    public DateTime CoolDownEndTime;

    public bool CanBuy(ShopChestConfig config, DateTime now) => !IsInCD(now) && !IsTimesLimitExceeded(config);

    public bool IsInCD(DateTime now) => now < CoolDownEndTime;

    public bool IsTimesLimitExceeded(ShopChestConfig config) => config.DailyCountLimit >= 1 && BuyCount >= config.DailyCountLimit;

    /// <summary>
    /// Whether no advertisement opens the chest: it needs none, or it has a price as well and the first one of the day,
    /// which an advertisement opens, is gone.
    /// </summary>
    public bool GetAdDisabled(ShopChestConfig config) => !config.RequireAds || config.RequireCurrency && BuyCount > 0;
}
