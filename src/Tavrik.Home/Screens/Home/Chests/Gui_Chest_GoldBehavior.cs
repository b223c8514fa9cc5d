/*
 * Reuses the look of the chest views for a shop offer, with the price in place of the progress.
 * Index selects the offer, so it has to be set before the data is displayed. Press is overridden
 * because buying needs a payment and a different request.
 */
namespace Tavrik;

/// <summary>A chest from the shop. Diamonds can replace missing gold.</summary>
public sealed class Gui_Chest_GoldBehavior() : ChestBehavior(ChestTypes.GoldBuying, ChestQuality.Quality3)
{
    /// <summary>The position of the chest in the shop's list.</summary>
    public int Index { get; set; }

    // A chest that is ready hides its progress, which is the price here.
    protected override bool IsReady => false;
    protected override string NotReadyMessage => ClientText.OpenGoldChestError;

    /// <summary>
    /// Looked up at each use, so it follows Index and the loaded configuration. Null means there is
    /// nothing to sell, which hides the view.
    /// </summary>
    ShopChestConfig? Offer => ShopConfig.Default?.ShopChests.GetListItemSafe(Index);
    bool CanPay => Offer is { } offer && DataCache.GetCurrency(offer.Currency) >= offer.Value;

    protected override void OnStart()
    {
        Listeners += DataCache.CurrencyUpdated.AsVuzListener().Subscribe(change =>
        {
            // The colour of the price depends on the balance, so only the offer's own currency
            // matters.
            if (change.CurrencyType == Offer?.Currency && DisplayedData != null) UpdateDisplay();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        Active = Offer != null;
        if (Offer is not { } offer) return;
        Show($"{offer.Value:#,0}", 0);
        Slider.SetTextColor(CanPay ? Palette.Paper : Palette.Chilli);
    }

    protected override void Press()
    {
        if (Offer is not { } offer) return;
        // Gold isn't checked against CanPay, because Pay.Gold decides whether diamonds are used
        // and passes that on to Buy.
        if (offer.Currency == CurrencyTypes.Gold) Pay.Gold(offer.Value, useDiamond => Buy(offer, useDiamond));
        else if (CanPay) Buy(offer, useDiamond: false);
        else Handle(new OkDialogVo { Message = ClientText.NotEnoughDiamond });
    }

    /// <summary>
    /// The window shows the rarity of the offer, not the fixed quality of the picture in the shop.
    /// </summary>
    void Buy(ShopChestConfig offer, bool useDiamond) => Sender
        .SendShopOpenChest(new() { Index = Index, ConsumeDiamond = useDiamond })
        .OnResult(result => Handle(new ChestGetVo { Reward = result.Rewards, Quality = offer.Rare })).OnError(Handle);
}
