namespace Tavrik.Model;

/// <summary>A chest that the shop offers.</summary>
[Record("94796b90-c868-4259-a739-c253162538b2")]
public partial class ShopChestConfig
{
    [Key<ClientTextInfo>] public string Name;
    public CurrencyTypes Currency;
    public int Value;
    [Key<RewardPoolEx>] public string Reward;
    public ChestQuality Rare;
    public int DailyCountLimit;
    public bool RequireAds;
    public float CoolDownM;

    public bool RequireCurrency => Currency != CurrencyTypes.None && Value > 0;
}

/// <summary>A player's purchases of one of the shop's chests.</summary>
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
    /// Whether the chest can't be opened with an advertisement. If it also has a price, an advertisement only opens the
    /// first one of the day.
    /// </summary>
    public bool GetAdDisabled(ShopChestConfig config) => !config.RequireAds || config.RequireCurrency && BuyCount > 0;
}
