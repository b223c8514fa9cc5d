/*
 * Keeps the shop page in step with the cached player data. Changes of currency, pets, offers,
 * chests and the shop's opening lead to Refresh, which displays the cached data again.
 * UpdateDisplay then shows either the sign for a closed shop or the goods.
 */
namespace Tavrik;

/// <summary>The shop. It sells chests, and the cards of a few pets, which change every day.</summary>
public sealed partial class Gui_PageShopBehavior : MainPage
{
    public override string Background => "Backgrounds/Shop";

    public override void UpdateCurrency(CurrencyUpdateNotify change)
    {
        if (change.CurrencyType != CurrencyTypes.Vitality) Refresh();
    }

    protected override void OnStart()
    {
        Listeners += DataCache.PetUpdated.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += DataCache.ShopCardItemUpdated.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += DataCache.ShopChestUpdated.AsVuzListener().Subscribe(_ => Refresh());
        Listeners += DataCache.OpenGameSystemUpdated.AsVuzListener().Subscribe(notify =>
        {
            if (notify.GameSystem == GameSystemEnum.ShopCard) Refresh();
        });
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        var isOpen = DataCache.IsGameSystemOpened(GameSystemEnum.ShopCard);
        _notOpened.Active = !isOpen;
        _goods.Active = isOpen;
        if (!isOpen) return;
        ShowChests(_chests, isForAds: false);
        ShowChests(_adChests, isForAds: true);
        AdGroup.Active = OpSettings.AdsEnabled && AdsConfig.Default is { AdShopChestEnabled: true };
        AdGroupPromotion.Active = AdGroup.Active && AdsConfig.Default is { AdShopPromotionVisible: true };
        // The group's activity and height must be settled before ShowCards, which places the panel
        // below it. With the ribbon the height is 146 + 64 = 210.
        AdGroup.Height = ShelfHeight + (AdGroupPromotion.Active ? PromotionHeight : 0);
        // A null entry compares as false, so it drops out together with the offers that are sold
        // out.
        ShowCards(Data.ShopCardItems.Where(static item => item?.GetLevelUpRemainTimes(ShopConfig.Default!) > 0));
    }

    static void ShowChests(List<Gui_Item_ShopChestBehavior> views, bool isForAds)
    {
        // Numbered before filtering, so that each chest keeps its position in the whole list,
        // which the purchase request sends. If only the second chest requires advertisements, its
        // view gets Index 1, not 0.
        var chests = (ShopConfig.Default?.ShopChests ?? []).Index().Where(chest => chest.Item.RequireAds == isForAds).ToArray();
        foreach (var (i, view) in views.Index())
        {
            view.Active = i < chests.Length;
            if (!view.Active) continue;
            (view.Index, var chest) = chests[i];
            view.PerformDisplay(chest);
        }
    }

    void Refresh() => PerformDisplay(DataCache.Data);
}
