namespace Tavrik;

/// <summary>The header of the main screen, with the player's level and currencies, and buttons for the mails and the settings.</summary>
public sealed partial class Gui_HeaderBehavior : ViewBehaviour<GameData>
{
    // The position on the page, measured from the centre.
    const float ShownY = (PageHeight - Height) / 2;

    protected override void UpdateDisplay()
    {
        _gold.Show(Data.Gold, Rate(Data.Gold, DataCache.GetMaxGold()));
        _diamond.Show(Data.Diamond);
        _rank.Show(Data.BattleRank);
        _level.Text = $"{Data.CharacterLevel}";
        _experience.UpdateProgress(Rate(Data.Experience, DataCache.GetNextLevelExperience()));
        _newMail.Active = Data.NewMailFlag;
        Rexes.UpdateVitality.Invoke();
    }

    /// <summary>Moves the header out of the way for the page with all stalls.</summary>
    public void SlideAway(float duration) => this.MoveY(ShownY + Height + 20, duration, Ease.InQuad);

    public void SlideBack(float duration) => this.MoveY(ShownY, duration, Ease.OutBack);

    /// <summary>Makes the icons of the header the targets of flying rewards.</summary>
    public void Receive(CurrencyFlyEffectComponent flights)
    {
        flights.GoldTarget = _gold.Icon;
        flights.DiamondTarget = _diamond.Icon;
        flights.RankTarget = _rank.Icon;
        flights.VitalityTarget = _vitality.Icon;
        flights.ExperienceTarget = flights.StarTarget = _star;
    }

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        base.OnStart();
    }

    // The bar is empty if there is no maximum.
    static float Rate(float value, float max) => max > 0 ? value / max : 0;
}
