/*
 * Checks guilds: founding, joining and leaving, the members that join by themselves (neighbours),
 * weekly points and chests, and the adventure that members fight together. Most tests play through
 * the client, move Device.Now and then send a heartbeat or log in, so that the server brings the
 * guild up to date. The later tests call GuildTime directly with a guild and a time, without any
 * player. Guild is the client's view and ServerGuild the server's object, and both need a player
 * who is in a guild. The users mo, lin and mei take turns on the same client, so Guild and Status
 * refer to whoever logged in last.
 */
using Halvex;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public class GuildTests : ServersTest
{
    GuildData Guild => Client.Guild!;
    /// <summary>
    /// The id comes from the client's guild, so this fails for a player without one.
    /// </summary>
    GuildData ServerGuild => Servers.Context.Guilds.Find(Guild.Id)!;

    [Fact]
    public void AGuildIsFoundedGrowsAndOutlivesItsCaptain()
    {
        // Two characters are too few and 25 too many, and an empty or missing name gets the same
        // refusal.
        foreach (var name in new[] { "ab", "", null, new string('x', 25) })
            Assert.Equal("GuildNameLengthInvalid", Refusal(Found(name!)));
        // There is already a guild called Slow Simmer, so names are compared without regard to
        // case.
        Assert.Equal("GuildExist", Refusal(Found("slow simmer")));
        // Spaces at the ends are removed, and a run of line breaks becomes one space.
        Ask(Found("  The Ladles ", " Soup\n\n\nfirst. "));
        Assert.Equal("Soup first.", Guild.Description);
        Assert.Equal(("The Ladles", GuildMemberTitle.Captain, 1), (Guild.Name, Client.MyGuildMember!.Title, Guild.GuildLevel));
        Assert.Equal("NotAllowed", Refusal(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" })));
        // The captain can't step down this way, which would leave the guild without one.
        Assert.Equal("InsufficientGuildTitle",
            Refusal(Sender.SendChangeGuildMemberTitle(new() { MemberId = Client.PlayerId, Title = GuildMemberTitle.Member })));

        // Two hours bring two neighbours, who make three members together with the founder.
        Device.Now = Device.Now.AddHours(2);
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal(3, Guild.Members.Count);
        // Both ids are read before the kick, because it moves the second neighbour up in the list.
        var (first, second) = (Guild.Members[1].Id, Guild.Members[2].Id);
        Ask(Sender.SendChangeGuildMemberTitle(new() { MemberId = second, Title = GuildMemberTitle.ViceCaptain }));
        Ask(Sender.SendKickGuildMember(new() { MemberId = first }));
        var id = Guild.Id;
        LogIn("lin");
        // Neighbours leave a guild along with its last player, so another player has to join
        // before the captain goes.
        Ask(Sender.SendJoinGuild(new() { GuildId = id }));
        LogIn("mo");
        Ask(Sender.SendExitGuild(new()));
        Assert.Equal(((GuildData?)null, "NotInGuild"), (Client.Guild, Refusal(Sender.SendExitGuild(new()))));
        // The player is no longer a member, so the guild is asked for by its id. The vice-captain
        // has become captain and moved to the front, ahead of the player who joined later.
        var left = Ask(Sender.SendGetGuildData(new() { GuildId = id })).Guild;
        Assert.Equal((second, GuildMemberTitle.Captain), (left.Members[0].Id, left.Members[0].Title));
        Assert.Equal(id, Ask(Sender.SendSearchGuild(new() { Keyword = "ladles" })).Guilds.Single().Id);
    }

    [Fact]
    public void NeighboursLeaveAGuildWithItsLastPlayer()
    {
        // The same name is used in each round, which only works if the guild before is really gone
        // and its name is free again.
        for (var i = 0; i < 5; i++)
        {
            Ask(Found("The Ladles"));
            Device.Now = Device.Now.AddDays(4);
            Ask(Sender.SendHeartBeat(new()));
            // The founder and five neighbours.
            Assert.Equal(6, Guild.Members.Count);
            Ask(Sender.SendExitGuild(new()));
            Assert.Empty(Ask(Sender.SendSearchGuild(new() { Keyword = "ladles" })).Guilds);
        }
    }

    [Fact]
    public void WhoFoundsAGuildAnewWaitsAsLongAsInTheOldOne()
    {
        Ask(Found("The Ladles"));
        // The time is read now, because the client loses this guild when the player leaves it.
        var next = Begin().NextStartTime;
        // The player takes part in the old guild's adventure, so its waiting time must follow them
        // into the next guild.
        Ask(Sender.SendEnterGuildAdventure(new()));
        Device.Now = Device.Now.AddHours(1);
        Ask(Sender.SendExitGuild(new()));
        Ask(Found("The Forks"));
        Assert.Equal((GuildAdventurePlayerStatus.None, "TimeIsNotUp"), (Status(), Refusal(Sender.SendStartGuildAdventure(new()))));
        // The wait ends exactly at the old guild's time, neither an hour later nor at a time of
        // the new guild.
        Device.Now = next;
        Begin();
    }

    [Fact]
    public void NeighboursDontWaitForPlayersWhoCannotChoose()
    {
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        // A new member has no say in the difficulty and can only wait for the others.
        Assert.Equal(GuildAdventurePlayerStatus.ModeSelectWaiting, Status());
        // After six minutes the neighbours have chosen by themselves, although a player is in the
        // guild.
        Device.Now = Device.Now.AddMinutes(6);
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal(GuildAdventurePlayerStatus.Started, Status());
    }

    [Fact]
    public void OnlyWhoHasTheRankJoins()
    {
        // Guild_Foxes requires a higher rank, so it isn't recommended either.
        Assert.Equal(["Slow Simmer"], Ask(Sender.SendGetRecommendedGuilds(new())).Guilds.Select(guild => guild.Name));
        Assert.Equal("NotEnoughRank", Refusal(Sender.SendJoinGuild(new() { GuildId = "Guild_Foxes" })));
        Assert.Equal("GuildNotFound", Refusal(Sender.SendJoinGuild(new() { GuildId = "unknown" })));
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        Assert.Equal("InsufficientGuildTitle", Refusal(Sender.SendKickGuildMember(new() { MemberId = 107 })));
        Assert.Equal("InsufficientGuildTitle", Refusal(Sender.SendEditGuild(new() { FlagKey = "Cat" })));
        Assert.Equal("Slow Simmer", Ask(Sender.SendGetPlayerPublicInfo(new() { PlayerId = Client.PlayerId })).Info.GuildName);
        // The new login shows that the membership was stored.
        LogIn("mo");
        Assert.Equal(5, Guild.Members.Count);
    }

    [Fact]
    public void WhoChangesTheirGuildFollowsTheNewOnesWeek()
    {
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        var end = Client.Data!.Guild.RewardEndTime;
        Ask(Sender.SendExitGuild(new()));
        Device.Now = Device.Now.AddDays(3);
        Ask(Found("The Ladles"));
        // The new guild was founded three days later, so its week also ends three days later.
        Assert.Equal(end.AddDays(3), Client.Data.Guild.RewardEndTime);
        Ask(Sender.SendExitGuild(new()));
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        // Back in the first guild, its own week applies again. It is still running, so its end
        // hasn't moved.
        Assert.Equal(end, Client.Data.Guild.RewardEndTime);
    }

    [Fact]
    public void AWeekOfPointsEndsInAChest()
    {
        Ask(Found("The Ladles"));
        var won = new GamePlayed(GameModeEnum.ChallengeBattle, new() { TowerCleared = true }, 3, new());
        // Each win gives four points, but the weekly counter ends at thirty.
        Change(player =>
        {
            // 200 wins give 800 points for the guild's experience and the member's contribution.
            // Only the player's weekly counter stops at 30.
            for (var i = 0; i < 200; i++) GuildPoints.Add(Servers.Context.Guilds, player, won);
            // A level gives one point and counts as adventure, which makes 801 in total.
            GuildPoints.Add(Servers.Context.Guilds, player, won with { Mode = GameModeEnum.Level });
        });
        Assert.Equal((30, 1), (Client.Data!.Guild.ChallengePoint, Client.Data.Guild.AdventurePoint));
        // A new guild has level 1, which requires 1200 points. The first row of the table isn't used.
        Assert.Equal((1, 801, 801), (ServerGuild.GuildLevel, ServerGuild.Experience, ServerGuild.GetMember(Client.PlayerId)!.Contribution));
        // The counter is full, but the chest only comes when the week is over.
        Assert.Equal("ConditionInvalid", Refusal(Sender.SendClaimGuildWeeklyReward(new())));

        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        Assert.True(Client.Data.Guild.ChallengeClaimable);
        // The new week starts from zero. One adventure point wasn't enough for a chest, so the
        // claim below is refused.
        Assert.Equal((0, 0), (Client.Data.Guild.AdventurePoint, Client.MyGuildMember!.Contribution));
        Assert.Equal("ConditionInvalid",
            Refusal(Sender.SendClaimGuildWeeklyReward(new() { RewardType = PlayerGuildRewardTypes.Adventure })));
        // This win already counts for the new week, although the chest of the last one is still there.
        Change(player => GuildPoints.Add(Servers.Context.Guilds, player, won));
        Assert.True(Ask(Sender.SendClaimGuildWeeklyReward(new())).Reward.Cards.Count > 0);
        // The claim takes the chest of the last week and leaves the four new points alone. There
        // was only one chest, so a second claim fails.
        Assert.Equal((4, "ConditionInvalid"), (Client.Data.Guild.ChallengePoint, Refusal(Sender.SendClaimGuildWeeklyReward(new()))));
    }

    [Fact]
    public void EachFullWeekBringsAChestEvenIfNoneIsClaimedMeanwhile()
    {
        Ask(Found("The Ladles"));
        for (var week = 0; week < 3; week++)
        {
            // 30 points fill a week. The chest isn't claimed, so the next week must add another
            // one instead of replacing it.
            Change(static player => player.AddGuildPoints(PlayerGuildRewardTypes.Challenge, 30));
            Device.Now = Device.Now.AddDays(7);
            LogIn("mo");
        }
        Change(static player => player.AddGuildPoints(PlayerGuildRewardTypes.Challenge, 4));
        // Each claim takes one of the three waiting chests, and the points of the current week
        // stay at 4.
        for (var week = 0; week < 3; week++) Ask(Sender.SendClaimGuildWeeklyReward(new()));
        Assert.Equal((4, false), (Client.Data!.Guild.ChallengePoint, Client.Data.Guild.ChallengeClaimable));
    }

    [Fact]
    public void ARefusedRequestDoesntEndTheWeek()
    {
        // Stored times only have whole milliseconds, and the player is loaded again after the refusal.
        Device.Now = Device.Now.AddTicks(1);
        Ask(Found("The Ladles"));
        Change(player => GuildPoints.Add(Servers.Context.Guilds, player,
            new GamePlayed(GameModeEnum.ChallengeBattle, new() { TowerCleared = true }, 3, new())));
        // The player already has a guild, so this is refused, and the reload cuts the extra tick
        // off the stored times. If that difference counted as a new week, the four points would be
        // lost.
        Refusal(Found("The Forks"));
        Device.Now = Device.Now.AddMinutes(2);
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal(4, Client.Data!.Guild.ChallengePoint);
    }

    [Fact]
    public void ThreeMembersTearADefenceDownTogether()
    {
        Ask(Found("The Ladles"));
        Assert.Equal("RequestIsInvalid", Refusal(Sender.SendStartGuildAdventure(new() { Difficulty = LevelDifficulty.VeryHard })));
        // The object is kept in a variable, because lin and mei aren't in the guild yet when they
        // need its id.
        var guild = ServerGuild;
        // With this date, all neighbours who want to join the guild do so now, and not during the test.
        guild.CreateTime = guild.UpdateTime = Device.Now.AddYears(-1);
        var adventure = Begin();
        Assert.Equal((48, GuildAdventurePlayerStatus.Started), (adventure.Record.TowerRest, Status()));

        Ask(Sender.SendEnterGuildAdventure(new()));
        Assert.Equal(GuildAdventurePlayerStatus.StartedInAction, Status());
        // One second or a few more than an attempt lasts. The player can't enter again, because
        // each member has one attempt.
        Device.Now = Device.Now.AddSeconds(201);
        Assert.Equal("MaxTimesReached", Refusal(Sender.SendEnterGuildAdventure(new())));
        Assert.Equal(GuildAdventurePlayerStatus.StartedEntered, Status());
        // The player's time is up, but the report still counts. It arrives twice.
        for (var i = 0; i < 2; i++) Ask(Report(rest: 7));
        // The report destroyed 41 of 48 towers. If the second one counted too, none would be left.
        Assert.Equal(7, Guild.GuildAdventure.Record.TowerRest);

        // The last of them claims to have destroyed 48 towers, but only 3 were left.
        foreach (var (user, taken) in new[] { ("lin", 4), ("mei", 48) })
        {
            LogIn(user);
            Ask(Sender.SendJoinGuild(new() { GuildId = guild.Id }));
            Assert.Equal(GuildAdventurePlayerStatus.Started, Status());
            Ask(Sender.SendEnterGuildAdventure(new()));
            // Each player reports what is left of a full board of 48. The server takes the
            // difference from the shared rest: 7 - 4 = 3, and of the claimed 48 only the last 3
            // count.
            Ask(Report(rest: 48 - taken));
        }
        Assert.Equal((0, GuildAdventurePlayerStatus.Claim), (Guild.GuildAdventure.Record.TowerRest, Status()));
        // This player has the third place. The first place gets more gold.
        var last = Ask(Sender.SendClaimGuildAdventureReward(new())).Reward;
        // The reward can only be claimed once per member.
        Assert.Equal("RewardAlreadyClaimed", Refusal(Sender.SendClaimGuildAdventureReward(new())));
        LogIn("mo");
        // This player destroyed 41 towers, more than the others with 4 and 3, and so has the first
        // place.
        Assert.True(Ask(Sender.SendClaimGuildAdventureReward(new())).Reward.Gold > last.Gold);
        Assert.Equal(GuildAdventurePlayerStatus.WaitForNextAdventure, Status());
        // From exactly this time on, the captain can choose again.
        Device.Now = Guild.GuildAdventure.NextStartTime;
        Assert.Equal(GuildAdventurePlayerStatus.ModeSelect, Status());
    }

    [Fact]
    public void ANewOfficerLeavesTheChoiceToOthersForAWhile()
    {
        Ask(Found("The Ladles"));
        Device.Now = Device.Now.AddDays(5);
        Ask(Sender.SendHeartBeat(new()));
        // The neighbour may now start adventures, but must give the captain time to choose first.
        Ask(Sender.SendChangeGuildMemberTitle(new() { MemberId = Guild.Members[1].Id, Title = GuildMemberTitle.Manager }));
        // The hours add up: two hours after the promotion nothing has started, and after four the
        // new officer has chosen.
        foreach (var (hours, status) in new[] { (2, GuildAdventurePlayerStatus.ModeSelect), (2, GuildAdventurePlayerStatus.Started) })
        {
            Device.Now = Device.Now.AddHours(hours);
            Ask(Sender.SendHeartBeat(new()));
            Assert.Equal(status, Status());
        }
    }

    [Fact]
    public void TimeBringsTheSameHoweverOftenOneLooks()
    {
        var start = Device.Now;
        // Both guilds come from the same key and time, so they start out equal, and any difference
        // later comes from the updates.
        var (often, once) = (NeighbourGuilds.Create("Guild_Foxes", start), NeighbourGuilds.Create("Guild_Foxes", start));
        // This guild is updated 501 times, the other one jumps to the same moment in one step.
        // What happens in between must depend on the time alone, and not on the number of calls.
        for (var hour = 0; hour <= 500; hour++) GuildTime.Update(often, start.AddHours(hour), _ => true);
        GuildTime.Update(once, start.AddHours(500), _ => true);
        // The time of the last update may differ between the two ways, so it is left out of the
        // comparison.
        once.UpdateTime = often.UpdateTime;
        Assert.True(ObjectType.ObjectEquals(often, once));
        // The neighbours have taken part in the current adventure, and contributed in the current week.
        Assert.True(once.GuildAdventure.Players.Count > 0);
        Assert.All(once.Members, static member => Assert.True(member.Contribution > 0));
    }

    [Fact]
    public void AClockThatWasAheadStopsNothing()
    {
        var start = Device.Now;
        var guild = NeighbourGuilds.Create("Guild_Foxes", start);
        // The guild first lives two years ahead, and then the clock goes back. Without a
        // correction, its times would lie in the future and nothing would happen for two years.
        GuildTime.Update(guild, start.AddYears(2), _ => true);
        GuildTime.Update(guild, start, _ => true);
        Assert.Equal((start, start.AddDays(7)), (guild.GuildAdventure.StartTime, guild.ContributionResetTime));
        Assert.InRange(guild.GuildAdventure.NextStartTime, start, start.AddDays(3));
        // Update tells whether it changed anything. A second call for the same moment must find
        // nothing left to correct.
        Assert.False(GuildTime.Update(guild, start, _ => true));

        var founded = new GuildData { Id = "ladles" };
        GuildTime.Begin(founded, start.AddYears(2));
        GuildTime.Update(founded, start.AddYears(2).AddMinutes(2), _ => false);
        GuildTime.Update(founded, start, _ => false);
        // The only member joined at the wrong time, two years ahead, and the join time is moved
        // back to the present.
        Assert.Equal(start, founded.Members.Single().JoinTime);
        // Eight hours on the corrected clock bring more neighbours, so their arrival doesn't wait
        // for the wrong time either.
        GuildTime.Update(founded, start.AddHours(8), _ => false);
        Assert.Equal(4, founded.Members.Count);
    }

    /// <summary>
    /// Each entry spoils one value of a stored adventure: missing objects, impossible numbers of
    /// towers, or times at the ends of DateTime, where further calculation can overflow.
    /// </summary>
    public static TheoryData<Action<GuildData>> Damages =>
    [
        static guild => guild.GuildAdventure = null!,
        static guild => guild.GuildAdventure.Record = null!,
        static guild => guild.GuildAdventure.Record.TowerTotal = -1,
        static guild => guild.GuildAdventure.Record.TowerRest = -1,
        static guild => guild.GuildAdventure.Record.TowerRest = 0,
        static guild => guild.GuildAdventure.StartTime = DateTime.MaxValue,
        static guild => guild.GuildAdventure.NextStartTime = DateTime.MaxValue,
        static guild => guild.GuildAdventure.NextStartTime = DateTime.MinValue,
    ];

    [Theory, MemberData(nameof(Damages))]
    public void ADamagedAdventureIsReplaced(Action<GuildData> damage)
    {
        var start = Device.Now;
        var guild = NeighbourGuilds.Create("Guild_Foxes", start);
        GuildTime.Update(guild, start.AddHours(1), _ => true);
        damage(guild);
        // The update must neither throw nor keep the damage, and it reports the replacement as a
        // change.
        Assert.True(GuildTime.Update(guild, start.AddHours(2), _ => true));
        // The replacement may start at once, at the time of the update that repaired it.
        Assert.Equal(start.AddHours(2), guild.GuildAdventure.NextStartTime);
        // Four hours later the neighbours have started it, so the new adventure really works.
        GuildTime.Update(guild, start.AddHours(6), _ => true);
        Assert.True(guild.GuildAdventure.IsGuildAdventureStarted(start.AddHours(6)));
    }

    /// <summary>The time until the first adventure depends on the last one of the founder.</summary>
    [Fact]
    public void ANewGuildWaitsForItsFirstAdventureAfterARestart()
    {
        var (start, first) = (Device.Now, Device.Now.AddDays(2));
        var guild = new GuildData { Id = "ladles" };
        GuildTime.Begin(guild, start);
        // This has to follow Begin, which sets up the adventure. Two days stand for the wait that
        // a founder brings along.
        guild.GuildAdventure.NextStartTime = first;
        // Writing and reading the guild does what a restart does: only stored values survive. If
        // the time were lost or taken for damage, the next update would set another one.
        guild = StoredRecords.Read<GuildData>(StoredRecords.Write(guild));
        GuildTime.Update(guild, start.AddHours(1), _ => true);
        Assert.Equal(first, guild.GuildAdventure.NextStartTime);
    }

    /// <summary>
    /// The status depends on the clock, the player and their title, and is worked out from the
    /// client's copy. It needs a player who is in a guild.
    /// </summary>
    GuildAdventurePlayerStatus Status() => Guild.GuildAdventure.GetStatus(Device.Now, Client.PlayerId, Client.MyGuildMember!.Title);

    GuildAdventureInfo Begin()
    {
        Ask(Sender.SendStartGuildAdventure(new()));
        // The guild is read after the answer, so the adventure already contains what the start
        // changed.
        return Guild.GuildAdventure;
    }

    /// <summary>
    /// The number is what is left of the player's own 48 towers, not of the guild's shared rest. A
    /// report with 44 therefore means four destroyed towers.
    /// </summary>
    IFuture<FinishGuildAdventureResult> Report(int rest) => Sender.SendFinishGuildAdventure(new()
    {
        Info = new() { LevelKey = Guild.GuildAdventure.Level, TowerCount = 48, TargetRests = rest, Score = 1000 },
    });

    /// <summary>
    /// Returns the future without waiting, so that a test can pass it to Ask or Refusal.
    /// </summary>
    static IFuture<GuildLocationResult> Found(string name, string description = "") =>
        Sender.SendCreateGuild(new() { Name = name, Description = description, FlagKey = "Cat" });
}
