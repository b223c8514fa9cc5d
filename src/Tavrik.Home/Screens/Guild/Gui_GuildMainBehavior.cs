/*
 * Fills the guild page from two records: the cached guild gives name, members, level and
 * adventure, while the player's own guild data gives the weekly points and the time left.
 * UpdateDisplay renews everything. Between those calls, new player data renews only the points,
 * and SecondAction only the time.
 */
namespace Tavrik;

/// <summary>Shows the player's guild with its level and its adventure, and the player's points for the weekly rewards.</summary>
public sealed partial class Gui_GuildMainBehavior : ViewBehaviour<GameData>
{
    protected override void OnStart()
    {
        Listeners += DataCache.PlayerGuildDataUpdated.AsVuzListener().Subscribe(_ => UpdateContributionPoints());
        Listeners += Rexes.SecondAction.AddActionListener(UpdateTimeRest);
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        if (DataCache.Guild is not { } guild) return;
        _flag.Key = "Flags/" + guild.IconKey;
        _name.Text = TextMarks.Plain(NameHelper.GetGuildName(guild.Id, guild.Name));
        _members.Text = $"{guild.Members.Count}/{GuildConfig.Default?.MaxMember}";
        _level.Text = $"{guild.GuildLevel}";
        // The bar of a guild at the highest level is full.
        var max = guild.GetExperienceMax();
        // The cast keeps the fraction: 860 of 1,000 gives 0.86. A maximum of zero must not reach
        // the division.
        _experience.UpdateProgress(max > 0 ? (float)guild.Experience / max : 1);
        _experience.SetText(max > 0 ? $"{guild.Experience:#,0}/{max:#,0}" : "");
        UpdateContributionPoints();
        UpdateTimeRest();
        // A guild without an adventure hides the panel before the null is passed on.
        _adventure.Active = guild.GuildAdventure != null;
        _adventure.PerformDisplay(guild.GuildAdventure);
    }

    void UpdateContributionPoints()
    {
        if (DataCache.Data?.Guild is not { } own) return;
        _challenge.Show(own.ChallengePoint, own.ChallengeClaimable);
        _islands.Show(own.ResIslandPoint, own.ResIslandClaimable);
        _adventures.Show(own.AdventurePoint, own.AdventureClaimable);
        _offers.Show(own.OfferQuestPoint, own.OfferQuestClaimable);
    }

    void UpdateTimeRest()
    {
        if (!Active || DataCache.Data?.Guild is not { } own) return;
        var rest = own.RewardEndTime - DataCache.Now;
        // Once the period is over the text is empty instead of showing a negative time.
        _timeRest.Text = rest > TimeSpan.Zero ? ClientText.GetStatus_TimeRest.GetTextFormat(DateTimeHelper.GetTimeSpanString(rest)) : "";
    }
}
