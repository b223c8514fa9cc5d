/*
 * Builds a guild adventure from a number of hours and a short state text, displays it on the
 * panel, and compares the ids of the buttons found there with the expected ones. The state text
 * describes who has played or is playing, and whether the adventure is won and the reward claimed.
 * The member's title reaches the panel through the cached guild, so the cache is filled before the
 * panel is displayed.
 */
using Stage;
using Tavrik.GuildModel;
using Tavrik.Samples;

namespace Tavrik.Tests.Guilds;

/// <summary>Tests which buttons the guild's page shows to a member in each phase of a guild adventure.</summary>
public class GuildAdventurePanelTests : StageTest
{
    const long Me = 1, Other = 2;

    public GuildAdventurePanelTests()
    {
        Content.LoadWorld();
        SamplePlayers.Load("new");
    }

    // The first column is the number of hours since the start. An adventure lasts 10 hours, and the next one can start after 20.
    // For a client whose clock is slightly behind the server's, the start is still to come.
    [Theory]
    [InlineData(-0.0001, "", GuildMemberTitle.Member, "Enter")]
    [InlineData(5, "", GuildMemberTitle.Member, "Enter")]
    [InlineData(5, "other played", GuildMemberTitle.Member, "Rank Enter")]
    [InlineData(5, "me played", GuildMemberTitle.Captain, "Rank")]
    [InlineData(5, "other plays", GuildMemberTitle.Captain, "Rank")]
    [InlineData(5, "me won", GuildMemberTitle.Member, "Rank Claim")]
    [InlineData(15, "me won", GuildMemberTitle.Member, "Rank Claim")]
    [InlineData(15, "me won claimed", GuildMemberTitle.Member, "Rank")]
    [InlineData(15, "other won", GuildMemberTitle.Captain, "Rank")]
    [InlineData(15, "me played", GuildMemberTitle.Captain, "Rank")]
    [InlineData(21, "me won", GuildMemberTitle.Member, "")]
    [InlineData(21, "me won", GuildMemberTitle.Manager, "StartEasy StartNormal StartHard")]
    public void EachPhaseHasItsButtons(double hours, string state, GuildMemberTitle title, string buttons)
    {
        var cache = TavrikClientGlobal.DataCache;
        var now = cache.ServerTime!.RemoteNow;
        // Counts back from the server's time. With 15 hours, the adventure ended 5 hours ago and
        // the next can start in 5. With -0.0001, the start is 0.36 seconds ahead.
        var start = now.AddHours(-hours);
        var adventure = new GuildAdventureInfo
        {
            Record = new() { TowerTotal = 12, TowerRest = 3, Win = state.Contains("won", StringComparison.Ordinal) },
            StartTime = start, EndTime = start.AddHours(10), NextStartTime = start.AddHours(20),
        };
        // The first word of the state says who played, and the last may add "claimed" or "plays".
        // An empty state leaves the list without players, and then the Rank button is missing too.
        if (state != "")
        {
            var player = state.StartsWith("me", StringComparison.Ordinal) ? Me : Other;
            var isClaimed = state.EndsWith("claimed", StringComparison.Ordinal);
            adventure.Players.Add(new() { PlayerId = player, PlayerName = "Lin", IsRewardClaimed = isClaimed });
            // While somebody plays, nobody else can enter, so even a captain who hasn't played yet
            // sees just Rank.
            if (state.EndsWith("plays", StringComparison.Ordinal))
                (adventure.CurrentPlayerId, adventure.CurrentPlayerName, adventure.CurrentEndTime) = (player, "Lin", now.AddMinutes(3));
        }
        // Once the next adventure can start, the title decides: a manager gets the three start
        // buttons, a plain member none.
        cache.UpdateGuild(new() { Id = "guild", GuildAdventure = adventure, Members = [new() { Id = Me, Title = title }] });
        var panel = Widgets.Make<Gui_GuildAdventureBehavior>();
        panel.PerformDisplay(adventure);
        Theatre.Step(2);

        const string Prefix = "GuildAdventure_";
        // Both sides are sorted, so the layout order doesn't matter, but a missing, extra or
        // doubled button fails. Parts whose id lacks the prefix are ignored.
        Assert.Equal(buttons.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(), panel.Object.FindAll<VuzComponent>()
            .Select(static part => part.Id ?? "").Where(static id => id.StartsWith(Prefix, StringComparison.Ordinal))
            .Select(static id => id[Prefix.Length..]).Order());
        Assert.Equal(state.EndsWith("plays", StringComparison.Ordinal),
            panel.Object.FindAll<Label>().Any(static label => label.Text.StartsWith("Lin is playing", StringComparison.Ordinal)));
    }
}
