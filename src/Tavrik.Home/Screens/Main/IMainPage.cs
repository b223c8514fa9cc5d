namespace Tavrik;

/// <summary>A page of the main screen.</summary>
public interface IMainPage
{
    void PerformDisplay(GameData? data);

    /// <summary>The player has got or spent something.</summary>
    void UpdateCurrency(CurrencyUpdateNotify change) { }
}
