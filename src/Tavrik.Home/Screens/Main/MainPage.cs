namespace Tavrik;

/// <summary>A page of the main screen. <c>Gui_MainUIBehavior.Layout.cs</c> lists all of them.</summary>
public abstract class MainPage : ViewBehaviour<GameData>
{
    public virtual string Background => "Backgrounds/Home";

    /// <summary>Called when the player has arrived on the page.</summary>
    public virtual void OnEntered() { }

    /// <summary>Called when the player has received or spent something.</summary>
    public virtual void UpdateCurrency(CurrencyUpdateNotify change) { }
}
