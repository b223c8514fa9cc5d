/*
 * Handles purchases of cards and strengthenings, the end of a strengthening cooldown, the opening
 * of chests, and notifications about single shop entries. Requests name a card by a string, but
 * the notifications give an entry's index; chests go by index in both. The replies for cards,
 * strengthenings and the cooldown have no fields, so they confirm the request without telling what
 * changed.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("50a7ed90-7170-4520-bba9-f161cf23f569"), Request<ShopBuyCardResult>]
public partial class ShopBuyCard
{
    public string Card;
    public int Count;
    public bool ConsumeDiamond;
}

[Record("33878e28-6a77-4687-b114-eb24ba6db117")]
public partial class ShopBuyCardResult;

[Record("47ba6d3f-a4df-4888-9167-9abcdce4e82e"), Request<ShopBuyStrengthenResult>]
public partial class ShopBuyStrengthen
{
    public string Card;
    public int Count;
    public bool ConsumeDiamond;
}

[Record("9541af5d-1725-4b5c-838e-c90a1454bdff")]
public partial class ShopBuyStrengthenResult;

[Record("d3a1d957-8eb2-46d0-9aaa-c2606e9cfad4"), Request<ShopClearStrengthenCDResult>]
public partial class ShopClearStrengthenCD
{
    public string Card;
}

[Record("e3a68fb5-f0a4-4b33-a92e-c97d4c9f1ce6")]
public partial class ShopClearStrengthenCDResult;

[Record("18651f06-461f-4e39-9c82-0f9366261e8b"), Request<ShopOpenChestResult>]
public partial class ShopOpenChest
{
    public int Index; // in the shop configuration
    public bool ConsumeDiamond;
}

[Record("77691f01-1dda-48cb-a49c-46dc907b35c6")]
public partial class ShopOpenChestResult
{
    public RewardInfo Rewards;
}

[Record("b3bca91f-4930-4ccc-8637-ad3014c36dad"), Notification]
public partial class ShopCardItemNotify
{
    public int Index;
    public ShopCardItem Item;
}

[Record("f9eefc15-7781-4f2a-a7ac-4cb4ed9a22d3"), Notification]
public partial class ShopCardStrengthNotify
{
    /// <summary>
    /// The fields are the same as in ShopCardItemNotify, so only the message type tells the two
    /// kinds of entry apart.
    /// </summary>
    public int Index;
    public ShopCardItem Item;
}

[Record("5b8e6d30-1ec3-4a76-a0ab-7eaf3c89e9fd"), Notification]
public partial class ShopChestNotify
{
    public int Index;
    public PlayerShopChestItem Item;
}
