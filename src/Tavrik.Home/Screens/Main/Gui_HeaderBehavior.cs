namespace Tavrik;

/// <summary>The player's face, level and purse at the top of every main page, and the ways to his mail and the settings.</summary>
public sealed partial class Gui_HeaderBehavior : ViewBehaviour<GameData>
{
    static ClientGameDataCache Cache => TavrikClientGlobal.DataCache;

    protected override void UpdateDisplay()
    {
        _gold.Show(Data.Gold, Rate(Data.Gold, Cache.GetMaxGold()));
        _diamond.Show(Data.Diamond);
        _rank.Show(Data.BattleRank);
        _level.Text = FormattableString.Invariant($"{Data.CharacterLevel}");
        _experience.UpdateProgress(Rate(Data.Experience, Cache.GetNextLevelExperience()));
        Rexes.UpdateVitality.Invoke();
    }

    protected override void OnStart()
    {
        Listeners += GetMediators(this);
        base.OnStart();
    }

    // Nothing to reach yet means an empty bar.
    static float Rate(float value, float max) => max > 0 ? value / max : 0;
}
