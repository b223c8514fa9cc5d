/*
 * Defines how chests are opened, either by chest type or by site. Both replies carry the rewards,
 * but only the one for a chest type also reports success and the chest's new state.
 */
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Tavrik.Protocol;

[Record("069d65b2-f1bc-47ab-b97e-b4165ca0c265"), Request<OpenChestResult>]
public partial class OpenChest
{
    public ChestTypes ChestType;
    public bool ConsumeDiamond;
    public bool Ads;
}

[Record("5c0c4f98-5269-4cef-bb76-c63f804b90c8")]
public partial class OpenChestResult
{
    public bool IsSuccess;
    public ChestState State;
    public RewardInfo Rewards;
}

[Record("ff3d4407-5dfc-49c3-b557-08eb791333ec"), Notification]
public partial class ChestStateNotify
{
    /// <summary>
    /// Needed because a notification answers no request. OpenChestResult can omit the type, since
    /// its request named it.
    /// </summary>
    public ChestTypes Type;
    public ChestState Chest;
}

/// <summary>Opens the chest of a site for one of its two currencies.</summary>
[Record("477bb21f-b901-4279-aeec-4d19d6ca55a2"), Request<OpenSiteChestResult>]
public partial class OpenSiteChest
{
    [Key<SiteInfo>] public string Site;
    public CurrencyTypes Currency;
    public bool Ads;
}

[Record("18cd20e7-c17b-42b5-a2df-47d18c02b3ee")]
public partial class OpenSiteChestResult
{
    public RewardInfo Rewards;
}
