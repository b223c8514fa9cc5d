/*
 * Builds the fixed goods of the home and black iron sites from their configurations. Of joins the
 * lists of those configurations whose site matches, so other sites get an empty list. Each call
 * creates new items, on which RenewShops can set the purchase counts.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>The goods that sites always sell.</summary>
static class SiteShops
{
    public static List<SiteShopItem> Of(string site) =>
    [
        .. HomelandConfig.Default is { } home && home.Site == site ? OfHome(home) : [],
        .. BlackIronConfig.Default is { } blackIron && blackIron.Site == site ? OfBlackIron(blackIron) : [],
    ];

    /// <summary>
    /// The keys are the names of settings, not the ids of hotpots, so a purchase count that
    /// RenewShops carries over by key survives a change of the hotpot.
    /// </summary>
    static IEnumerable<SiteShopItem> OfHome(HomelandConfig config) =>
    [
        Hotpot(nameof(config.HotpotEpicReward), config.HotpotEpicText, config.HotpotEpicReward,
            config.LobsterSmall, config.HotpotEpicLobster),
        Hotpot(nameof(config.HotpotLegendReward), config.HotpotLegendText, config.HotpotLegendReward,
            config.LobsterBig, config.HotpotLegendLobster),
    ];

    /// <summary>
    /// A hotpot that the data doesn't contain gets the quality for Normal.
    /// </summary>
    static SiteShopItem Hotpot(string key, string text, string hotpot, string item, int count) => new()
    {
        Key = key,
        Text = text,
        Quality = RareHelper.GetQuality(DataStorage.GetObject<HotpotInfo>(hotpot)?.Rare ?? RareValue.Normal),
        InventoryItemCosts = [new() { Item = item, Count = count }],
        Reward = new() { Hotpots = [new() { State = HotpotSlotStates.HasHotpot, Hotpot = hotpot }] },
    };

    static IEnumerable<SiteShopItem> OfBlackIron(BlackIronConfig config) =>
    [
        new()
        {
            // The prices are cloned so that the shop item doesn't share them with the
            // configuration.
            Key = nameof(config.ArmorElement),
            Text = config.ArmorElementShopText,
            Quality = ChestQuality.Quality3,
            Prices = [.. config.ArmorElementShopPrices.Select(price => ObjectType.Clone(price)!)],
            Reward = new() { InventoryItems = [new() { Item = config.ArmorElement, Count = 1 }] },
        },
        new()
        {
            Key = nameof(config.LegendShopRewardHandler),
            Text = config.LegendShopText,
            Quality = ChestQuality.Quality5,
            InventoryItemCosts = [new() { Item = config.Medal, Count = config.LegendShopMedalCount }],
            CustomRewardHandler = config.LegendShopRewardHandler,
        },
    ];
}
