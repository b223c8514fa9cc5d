namespace Tavrik;

public interface IMainPage
{
    void PerformDisplay(GameData? data);

    /// <summary>Called when the player has earned or spent a currency.</summary>
    void UpdateCurrency(CurrencyUpdateNotify change) { }
}
