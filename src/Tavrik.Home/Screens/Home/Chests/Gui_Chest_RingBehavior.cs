namespace Tavrik;

/// <summary>The chest that is opened with rings.</summary>
public sealed class Gui_Chest_RingBehavior()
    : ChestBehavior(ChestTypes.Ring, ChestQuality.Quality4, "Icons/Ring", ClientText.Label_Shop_Card)
{
    protected override bool IsReady => DataCache.CanGetRingChestReward();
    protected override string NotReadyMessage => ClientText.OpenRingChestError;

    protected override void OnStart()
    {
        Listeners += DataCache.CurrencyUpdated.AsVuzListener().Subscribe(change =>
        {
            if (change.CurrencyType == CurrencyTypes.Ring && DisplayedData != null) UpdateDisplay();
        });
        base.OnStart();
    }

    // The progress is the number of the player's rings. The record of the chest isn't used.
    protected override void UpdateDisplay() =>
        Show(DataCache.GetCurrency(CurrencyTypes.Ring), PlayerConfig.Default?.CurrencyBankingMax ?? 0);
}
