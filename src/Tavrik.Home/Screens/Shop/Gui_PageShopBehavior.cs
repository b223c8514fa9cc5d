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
        foreach (var chest in _chests) chest.PerformDisplay(ShopConfig.Default?.ShopChests.GetListItemSafe(chest.Index));
        ShowCards(Data.ShopCardItems.Where(static item => item.GetLevelUpRemainTimes(ShopConfig.Default!) > 0));
    }

    void Refresh() => PerformDisplay(DataCache.Data);
}
