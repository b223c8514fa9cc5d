namespace Tavrik.ClientModel;

/// <summary>Opens the window in which the player buys cards of a pet.</summary>
[Record("a2cd249a-7696-4278-8bd4-1ebc8e820785")]
public partial class BuyingCardVo : ViewObject
{
    public ShopCardItem? Card;
}

/// <summary>Opens the window with the content and the price of a chest in the shop.</summary>
[Record("b22d1f70-a5ab-4607-aa96-3ca1c0249e07")]
public partial class ShopChestVo : ViewObject
{
    public ShopChestConfig? Chest;

    /// <summary>Whether the player can open this chest without an advertisement.</summary>
    public bool DisableAd;

    [NotWritten] public Action? BuyCallBack;
}
