/*
 * Tells the client about sites, with just the open state or with a whole PlayerSiteItem, and lets
 * it report the ship's position and buy from a site's shop.
 */
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Protocol;

[Record("446bd6eb-8b7d-4e58-ac4f-0e536bc7cae7"), Notification]
public partial class SiteStatusNotify
{
    public string SiteId;
    public bool IsOpened;
}

[Record("e62bcab5-e60c-4fdb-9422-bf66cae501c8"), Notification]
public partial class SiteItemNotify
{
    public PlayerSiteItem Site;
    public bool IsOpened;
}

[Record("83450902-f5ab-4052-a2c4-92b4a94df425"), Request<EmptyResult>(channel: 2)]
public partial class UpdateShipPosition
{
    public ShipPositionTypes Type;
    /// <summary>
    /// Read this together with Type, as the position is the pair of both.
    /// </summary>
    public string Key;
}

[Record("e769602a-3c61-4e54-9c24-f467d45945e0"), Request<BuySiteShopItemResult>]
public partial class BuySiteShopItem
{
    [Key<SiteInfo>] public string Site;
    public string Key;
}

[Record("42d9009e-bade-4d53-ac88-52cb834aafc4")]
public partial class BuySiteShopItemResult
{
    public RewardInfo Rewards;
}
