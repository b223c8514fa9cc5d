/*
 * Tests the battles that neighbours fight against a player: attacks on the stall, attacks on
 * islands and battles shown on television. A battle is first planned in Player.Battles.Coming,
 * then PlayBattles decides its result, and a heartbeat or login after its time makes it take
 * effect. The tests break this path at different points, by a restart, a long absence, an old
 * level version or a changed defence, and check what is kept and what is planned or played again.
 * The later helpers simulate whole weeks with one or more guests.
 */
using Halvex;
using Halvex.Networking.Client;
using Tavrik.GuildModel;
using Tavrik.Model;
using Tavrik.Protocol;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>Neighbours must come to each player, whether or not the program has played their battles before it ends.</summary>
public sealed class NeighbourTests : ServersTest
{
    /// <summary>
    /// Kept because a restart must find the same folder, which Dispose deletes at the end.
    /// </summary>
    readonly ServerOptions _options;

    /// <summary>
    /// Passes one options object on, so that the base class and the field share the same folder.
    /// </summary>
    public NeighbourTests() : this(new() { Folder = Directory.CreateTempSubdirectory("neighbours").FullName }) { }

    NeighbourTests(ServerOptions options) : base(options)
    {
        _options = options;
        Content.LoadBoard();
        Change(Open);
    }

    /// <summary>Members of the player's guild are no opponents. In a guild that the player has founded, these are five neighbours.</summary>
    [Fact]
    public void PlayersMeetManyOpponentsAtEveryRank()
    {
        // The empty guild at the end stands for a player who has none, because it excludes nobody.
        var (battle, guilds) = (BattleConfig.Default!, DataStorage.GetObjects<GuildData>().Append(new()).ToArray());
        for (var points = 0; points <= battle.MaxRank; points++)
        {
            var near = Neighbours.All.OrderBy(neighbour => Math.Abs(neighbour.BattleRank - points)).ToList();
            // The five nearest neighbours are the worst case, because excluding them leaves the
            // fewest opponents of a similar rank.
            var founded = new GuildData { Members = [.. near.Take(5).Select(static neighbour => new GuildMemberInfo { Id = neighbour.Id })] };
            Assert.InRange(Neighbours.Near(points, battle.RankRangeDown, battle.RankRangeUp, founded).Count, 8, near.Count);
            // Both ends of the range belong to it. From here on, the list holds only neighbours
            // within the usual range.
            near.RemoveAll(neighbour => neighbour.BattleRank < points - battle.RankRangeDown || neighbour.BattleRank > points + battle.RankRangeUp);
            // Near would add neighbours of other ranks. Above 2,000 points, five of a similar rank are enough.
            foreach (var guild in guilds)
                Assert.InRange(near.Count(neighbour => !guild.ContainsPlayer(neighbour.Id)), points <= 2000 ? 8 : 5, near.Count);
        }
    }

    [Fact]
    public void AnIslandIsAttackedAlthoughTheGameWasClosed()
    {
        // Taken before the fight, so that it still names the neighbour who has to win the island
        // back.
        var island = Client.GetResourceIsland(0)!;
        FightForFirstIsland(isWon: true);
        Restart(_options);
        // The defence is over by now, but the attack on it was never played. The claim below is
        // therefore refused until that battle has a result.
        Device.Now = Client.GetResourceIsland(0)!.DefendEndTime.AddMinutes(1);
        LogIn("mo");
        Assert.Equal("ChallengingByAnotherPlayer", Refusal(Sender.SendClaimResIsland(new() { Id = island.Id })));
        PlayBattles(isWon: true);
        Ask(Sender.SendHeartBeat(new()));
        Assert.Equal(island.PlayerIdB, Client.GetResourceIsland(0)!.GetDefenderId());
    }

    [Fact]
    public void ASavedDefenceIsAttackedAtTheSameTimes()
    {
        SaveDefence();
        // All attacks are planned again, so that they concern the saved defence.
        Change(static player => player.Battles.Coming.Clear());
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(isWon: false);
        Ask(Sender.SendHeartBeat(new()));
        // FindAll makes a new list, so these attacks stay available for comparison after the
        // restart.
        var planned = Attacks();
        Assert.All(planned, static attack => Assert.NotNull(attack.Result));
        // Saving the defence again drops the results, but the times, attackers and levels of the
        // attacks must stay the same.
        SaveDefence();
        Restart(_options);
        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        Assert.All(Attacks(), static attack => Assert.Null(attack.Result));
        Assert.Equal(planned.Select(Describe), Attacks().Select(Describe));
        PlayBattles(isWon: false);
        Ask(Sender.SendHeartBeat(new()));
        // The list holds bare battles, so each is wrapped in a ComingBattle for Describe.
        Assert.Equal(planned.Select(Describe), Client.GetBattleNotifyItemsList().Select(static attack => Describe(new() { Battle = attack })));
        // The player is told of these defences at the next login.
        Assert.Equal(6, LogIn("mo").PerfectProtects.LevelCount);

        List<ComingBattle> Attacks() => Player.Battles.Coming.FindAll(static coming => coming.Battle.BattleType == BattleNotifyTypes.Defend);
        // The format keeps whole seconds, so smaller differences are ignored. The boxed tuples
        // compare by value.
        static object Describe(ComingBattle attack) => (attack.Battle.Time.ToString("s"), attack.Battle.Replay.PlayerId, attack.Battle.Level);
    }

    [Fact]
    public void AnAttackThatWasPlannedForASessionFollowsIt()
    {
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(isWon: false);
        // The first attack is planned for the next 12 hours.
        Device.Now = Device.Now.AddHours(13);
        Ask(Sender.SendHeartBeat(new()));
        // The player was online at the time for which the attack was planned, so it didn't happen
        // then. It moves to this last moment of the session and appears at the next login.
        var end = Device.Now;
        Assert.Empty(Client.GetBattleNotifyItemsList());
        Device.Now = Device.Now.AddMinutes(1);
        LogIn("mo");
        Assert.Equal(end, Client.GetBattleNotifyItemsList()[0].Time);
    }

    /// <summary>Attacks that weren't played before the program ended take effect after the next login.</summary>
    [Fact]
    public void TheClientNoticesAHotpotThatIsStolenAfterTheLogin()
    {
        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        // The attacks are due but have no results yet, so nothing is lost at the login itself.
        Assert.False(Client.IsAnyHotpotLost());
        PlayBattles(isWon: true);
        Ask(Sender.SendHeartBeat(new()));
        Assert.True(Client.IsAnyHotpotLost());
    }

    [Fact]
    public void BattlesOnAnOlderVersionOfTheirLevelArePlayedAgain()
    {
        FightForFirstIsland(isWon: true);
        PlayBattles(isWon: true);
        Ask(Sender.SendHeartBeat(new()));
        Assert.NotEmpty(Player.Battles.Television);
        // Version -1 makes each record count as played on another version of its level. The
        // battles on television are changed too.
        foreach (var battle in Player.Battles.Coming.Select(static coming => coming.Battle).Concat(Player.Battles.Television))
            battle.Replay.Record = new() { Level = battle.Level, Version = -1 };
        LogIn("mo");
        // Battles on television are dropped, while coming attacks stay planned and only lose their
        // results.
        Assert.Empty(Player.Battles.Television);
        Assert.All(Player.Battles.Coming, static coming => Assert.Null(coming.Result));
        Assert.Contains(Player.Battles.Coming, static coming => coming.Battle.BattleType == BattleNotifyTypes.ResourceIslandDefend);
    }

    /// <summary>Otherwise, the player would lose gold some time after the login, and other attacks could succeed than before the update.</summary>
    [Fact]
    public void AttacksThatWereDecidedBeforeAnUpdateTakeEffectAtTheLogin()
    {
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(isWon: true);
        Ask(Sender.SendHeartBeat(new()));
        // The results are already decided, and only the version of the level is changed.
        foreach (var coming in Player.Battles.Coming) coming.Battle.Replay.Record = new() { Level = coming.Battle.Level, Version = -1 };
        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        // No battle is played after the login, so these attacks must have used the results from
        // before.
        Assert.NotEmpty(Client.GetBattleNotifyItemsList());
    }

    /// <summary>Otherwise, attackers would take more if the new version of a level brings more points.</summary>
    [Fact]
    public void AnAttackThatIsFirstPlayedAfterAnUpdateMeetsThePresentScore()
    {
        // Stands for a score from before the update, which the login must replace with that of the
        // present defence.
        Attack().Replay.ScoreMax = 1;
        LogIn("mo");
        Assert.Equal(Player.GetDefence(Attack().Level).Score, Attack().Replay.ScoreMax);

        // Searches again at each call, because the login can put another object in the list.
        BattleNotifyItem Attack() => Player.Battles.Coming.Find(static coming => coming.Battle.BattleType == BattleNotifyTypes.Defend)!.Battle;
    }

    /// <summary>The game was closed before it had played the last attack, so the others wait for it.</summary>
    [Fact]
    public void ADefenceThatHasHeldBeforeAnUpdateCannotFall()
    {
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(isWon: false);
        Ask(Sender.SendHeartBeat(new()));
        foreach (var coming in Player.Battles.Coming) coming.Battle.Replay.Record = new() { Level = coming.Battle.Level, Version = -1 };
        // Only the latest attack loses its result and record, as if the game had closed before
        // playing it.
        var last = Player.Battles.Coming.MaxBy(static coming => coming.Battle.Time)!;
        (last.Result, last.Battle.Replay.Record) = (null!, null!);
        Device.Now = Device.Now.AddDays(7);
        LogIn("mo");
        // The heartbeat of the first round can leave more battles to play, which the second round
        // decides.
        for (var i = 0; i < 2; i++)
        {
            PlayBattles(isWon: true);
            Ask(Sender.SendHeartBeat(new()));
        }
        // Every battle is now played as a win for the attacker, yet only the last one counts as
        // such. The first five keep the outcome that they had before.
        Assert.Equal([false, false, false, false, false, true], Client.GetBattleNotifyItemsList().Select(static attack => attack.AttackerWin));
    }

    /// <summary>A rise in rank or an update can give the player other kitchens.</summary>
    [Fact]
    public void FormerKitchensAreAttackedUntilANewOneIsAsHigh()
    {
        Change(static player => player.UpdateCurrency(CurrencyTypes.Rank, BattleConfig.Default!.MaxRank));
        var level = Player.GetRankConfig()!.GetLevels().First();
        // The three calls build on each other. The old kitchen has 12 storeys, so a new one with
        // 11 doesn't replace it as the target, but one with 12 does.
        Assert.Equal(["Level_B_01"], SaveAndGetTargets("Level_B_01", 12));
        Assert.Equal(["Level_B_01"], SaveAndGetTargets(level, 11));
        Assert.Equal([level], SaveAndGetTargets(level, 12));

        IEnumerable<string> SaveAndGetTargets(string level, int storeys)
        {
            Change(player =>
            {
                player.SaveDefence(new() { Level = level, TowerCount = storeys });
                // Attacks that are already planned would keep their old target, so they are
                // removed to be planned again.
                player.Battles.Coming.Clear();
            });
            // The query runs only when it is read. Each assertion reads its result before the next
            // call changes the player.
            return Player.Battles.Coming.Where(static coming => coming.Battle.BattleType == BattleNotifyTypes.Defend)
                .Select(static coming => coming.Battle.Level).Distinct();
        }
    }

    [Fact]
    public void ARefusedRequestDoesntMakeNeighboursPlayAgain()
    {
        Ask(Sender.SendHeartBeat(new()));
        PlayBattles(isWon: false);
        // An unknown ID makes the server refuse the request. The results of the planned attacks
        // must survive this.
        Refusal(Sender.SendClaimResIsland(new() { Id = "unknown" }));
        Ask(Sender.SendHeartBeat(new()));
        Assert.All(Player.Battles.Coming.Where(static coming => coming.Battle.BattleType == BattleNotifyTypes.Defend),
            static coming => Assert.NotNull(coming.Result));
    }

    [Fact]
    public void ADamagedRankDoesntKeepThePlayerOut()
    {
        // Read before the other login, after which Client belongs to another player.
        var id = Client.PlayerId;
        LogIn("lin");
        var player = Servers.Context.Players.Get(id);
        // The lowest int is far outside any rank range, and subtracting from it overflows. The
        // login must bring it back to 0 and still find opponents.
        player.Data.BattleRank = int.MinValue;
        player.Battles.Coming.Clear();
        LogIn("mo");
        Assert.Equal(0, Client.Data!.BattleRank);
        Assert.NotEmpty(Player.Battles.Coming);
    }

    [Fact]
    public void NobodyFightsThemselvesOnTelevision()
    {
        Change(static player =>
        {
            // Only one neighbour is within the usual range of these rank points.
            player.UpdateCurrency(CurrencyTypes.Rank, 1500);
            player.Battles.Coming.Clear();
        });
        // Battles of type None are those that are shown on television, between two others.
        var replay = Player.Battles.Coming.Find(static coming => coming.Battle.BattleType == BattleNotifyTypes.None)!.Battle.Replay;
        Assert.NotEqual(replay.PlayerId, replay.DefenderId);
    }

    [Fact]
    public void MembersOfAGuildDontAttackEachOther()
    {
        Ask(Sender.SendJoinGuild(new() { GuildId = "Guild_Simmer" }));
        Change(static player => player.Battles.Coming.Clear());
        Ask(Sender.SendHeartBeat(new()));
        // Including the battle on television.
        var attackers = Player.Battles.Coming.Select(static coming => coming.Battle.Replay.PlayerId);
        // All possible opponents come once before the first one comes again.
        var opponents = Enumerable.Range(0, 6).Select(_ => Player.FindOpponent().PlayerId);
        // Both sequences are evaluated only here, so FindOpponent is called during the assertion.
        Assert.DoesNotContain(attackers.Concat(opponents), Client.Guild!.ContainsPlayer);
    }

    [Fact]
    public void EachOfTwoPlayersSeesAsMuchAsOneAlone()
    {
        var alone = SpendAWeek("kim")[0];
        // Two guests share the servers and the neighbours. If the single guest saw 20 battles of a
        // type, each of the two must see between 14 and 28.
        foreach (var guest in SpendAWeek("lin", "mei"))
            foreach (var type in new[] { BattleNotifyTypes.Defend, BattleNotifyTypes.ResourceIslandDefend, BattleNotifyTypes.None })
                Assert.InRange(guest.Count(type), 0.7 * alone.Count(type), 1.4 * alone.Count(type));
    }

    /// <summary>
    /// Lets players spend a week with the game. Each of them is online every two hours, logs in again three times a day, and
    /// wins each island back.
    /// </summary>
    List<Guest> SpendAWeek(params string[] users)
    {
        // ToList creates each guest once. Without it, every loop below would start with new
        // guests.
        var guests = users.Select(user => new Guest(user)).ToList();
        // Makes 84 visits, at hours 0 to 166.
        for (var hour = 0; hour < 7 * 24; hour += 2)
        {
            foreach (var guest in guests)
            {
                // True at 0, 8 and 16 o'clock of each day. The first visit is among them, so each
                // guest is connected before the first request.
                if (hour % 8 == 0) Come(guest);
                Ask(guest.Sender.SendHeartBeat(new()));
                // Done after the first login, because only then is the player's ID known, and
                // before WinIslands, which needs the islands.
                if (hour == 0) Open(Servers.Context.Players.Get(guest.Id));
                WinIslands(guest);
            }
            // All guests report before the battles are played, so their battles wait together. The
            // second round delivers the results of the first.
            for (var i = 0; i < 2; i++)
            {
                foreach (var guest in guests) Ask(guest.Sender.SendHeartBeat(new()));
                PlayBattles(isWon: false);
            }
            // Must happen before the clock moves on, because a battle on television may be gone at
            // the next visit.
            foreach (var guest in guests) guest.Remember(Servers.Context.Players.Get(guest.Id));
            Device.Now = Device.Now.AddHours(2);
        }
        return guests;
    }

    /// <summary>
    /// Logs the guest in with a new ticket and a new connection, but keeps the sender. The old
    /// connection is closed first, and there is none at the first login.
    /// </summary>
    void Come(Guest guest)
    {
        var account = LogInAccount(guest.User);
        guest.Client?.Dispose();
        guest.Sender.SetRequester(guest.Client = Connect(GameServer));
        guest.Id = Ask(guest.Sender.SendGameLogin(Show(account))).Data.Id;
    }

    void WinIslands(Guest guest)
    {
        var player = Servers.Context.Players.Get(guest.Id);
        // Selects the islands on which the guest is the attacker, which means that somebody else
        // holds them. ToArray is needed because the battles change the islands during the loop.
        foreach (var island in player.ResourceIslands.Where(island => island.GetAttackerId() == guest.Id).ToArray())
        {
            // Set again for each island, so that the cost of one battle can't prevent the next.
            player.UpdateCurrency(CurrencyTypes.Vitality, 60);
            // The time for winning this island back is over, so a start would be pointless.
            if (island.GetAttackTimeIsUp(Device.Now)) continue;
            Ask(guest.Sender.SendStartResIslandBattle(new() { Id = island.Id }));
            Ask(guest.Sender.SendFinishResIslandBattle(Win(island)));
        }
    }

    /// <summary>
    /// The systems are unlocked before the islands are refreshed, because locked ones would leave
    /// nothing to attack.
    /// </summary>
    static void Open(Player player)
    {
        player.UnlockGameSystem(GameSystemEnum.ChallengeMode);
        player.UnlockGameSystem(GameSystemEnum.ResourceIsland);
        player.RefreshIslands();
    }

    /// <summary>
    /// Saves four walls with two cores after them. U is the index in the list, from 0 to 5.
    /// </summary>
    void SaveDefence() => Ask(Sender.SendSetupDefenseTower(new()
    {
        Defense = new()
        {
            Level = "Level_B_01",
            Towers = [.. new[] { "Piece_Wall1", "Piece_Wall1", "Piece_Wall1", "Piece_Wall1", "Piece_Core1", "Piece_Core1" }
                .Select(static (key, i) => new PlayerDefenseTowerItem { TowerKey = key, U = (byte)i })],
        },
    }));

    /// <summary>
    /// Twice the island's score is clearly above what the attacker has to beat.
    /// </summary>
    static FinishResIslandBattle Win(ResourceIslandBattleData island) =>
        new() { Id = island.Id, Info = new() { LevelKey = island.Level, TowerCleared = true, Score = 2 * island.Score } };

    /// <summary>
    /// The base class stops using the folder first, and only then is it deleted.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_options.Folder!, recursive: true);
    }

    /// <summary>
    /// Holds what must outlast a single connection, because a guest logs in many times during the
    /// week.
    /// </summary>
    sealed class Guest(string user)
    {
        public string User => user;
        public long Id { get; set; }
        public ProtocolSender Sender { get; } = new();
        public TcpNetworkClient? Client { get; set; }

        /// <summary>The times of all battles that the player has seen.</summary>
        public HashSet<(BattleNotifyTypes Type, DateTime Time)> Battles { get; } = [];

        public int Count(BattleNotifyTypes type) => Battles.Count(battle => battle.Type == type);

        /// <summary>
        /// Called at each visit. The set counts a battle once even if several visits show it,
        /// because type and time identify it.
        /// </summary>
        public void Remember(Player player)
        {
            foreach (var battle in player.GetBattleNotifyItemsList().Concat(player.Battles.Television))
                Battles.Add((battle.BattleType, battle.Time));
        }
    }
}
