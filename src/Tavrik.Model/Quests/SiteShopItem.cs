/*
 * Describes an item in a site's shop, with its costs, its reward and the count of purchases.
 */
using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>An item that a site sells.</summary>
[Record("680d8c0f-9f48-4f5c-9b11-b3cfe2c806ae")]
public partial class SiteShopItem
{
    public string Key;
    [Key<ClientTextInfo>] public string Text;
    public ChestQuality Quality;
    public List<CurrencyValue> Prices = [];
    [Key<ValueLevelUpInfo>] public string PriceLevelUp;
    public List<PlayerInventoryItem> InventoryItemCosts = [];
    public RewardInfo Reward;
    [Key<RewardStrategyInfo>] public string CustomRewardHandler;
    public int BuyTimes;
    public int BuyTimesLimit;
    public bool FlashingLight;

    /// <summary>
    /// A limit below 1 means no limit. With a limit of 3, BuyTimes 2 gives false and 3 gives true.
    /// </summary>
    public bool IsBuyTimesExceedLimit() => BuyTimesLimit >= 1 && BuyTimes >= BuyTimesLimit;
}
