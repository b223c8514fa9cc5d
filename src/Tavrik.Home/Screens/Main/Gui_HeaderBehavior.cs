namespace Tavrik;

/// <summary>The player's face, level and purse at the top of every main page, and the ways to his mail and the settings.</summary>
public sealed partial class Gui_HeaderBehavior : ViewBehaviour<GameData>
{
    // On the page, from its middle.
    const float ShownY = (Widgets.PageHeight - Height) / 2;

    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    protected override void UpdateDisplay()
    {
        _gold.Show(Data.Gold, Rate(Data.Gold, Cache.GetMaxGold()));
        _diamond.Show(Data.Diamond);
        _rank.Show(Data.BattleRank);
        _level.Text = FormattableString.Invariant($"{Data.CharacterLevel}");
        _experience.UpdateProgress(Rate(Data.Experience, Cache.GetNextLevelExperience()));
        _newMail.Active = Data.NewMailFlag;
        Rexes.UpdateVitality.Invoke();
    }

    /// <summary>Leaves the page to what has taken its place.</summary>
    public void SlideAway(float duration) => this.MoveY(ShownY + Height + 20, duration, Ease.InQuad);

    public void SlideBack(float duration) => this.MoveY(ShownY, duration, Ease.OutBack);

    /// <summary>What the player gains flies to the icons that count it.</summary>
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

    // Nothing to reach yet means an empty bar.
    static float Rate(float value, float max) => max > 0 ? value / max : 0;
}
