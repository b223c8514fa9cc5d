/*
 * Checks which wins the servers keep as replays of a level and who gets to see them. Win plays a
 * whole game as one user: it logs in, starts the level, reports the win and then finishes the
 * battles waiting in NeighbourBattles, where the win is replayed. Scores asks for the replays as
 * whoever is logged in, so the tests log in as "mo" to look at the wins of others. The scores also
 * serve as names: each win gets its own number, and the lists show which wins are left, oldest
 * first.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

/// <summary>Players can watch how others have won a main level.</summary>
public class ReplayTests() : ServersTest(new ServerOptions { Developer = true })
{
    const string Level = "Level_1_01";

    static readonly string[] _cooks = ["a", "b", "c", "d", "e", "f"];

    // Each use sends a new request, so the result depends on the player who is logged in at that
    // moment.
    IEnumerable<int> Scores => Ask(Sender.SendGetReplay(new() { LevelKey = Level })).Replay.Replays.Select(static replay => replay.Score);

    [Fact]
    public void TheLatestWinsOfOthersComeBack()
    {
        Win("mo", 100);
        Win("mo", 200);
        Assert.Empty(Scores);
        foreach (var (i, cook) in _cooks.Index()) Win(cook, i + 1);
        // The servers keep five wins. The first cook's is gone, and the last cook doesn't see their own.
        Assert.Equal([2, 3, 4, 5], Scores);
        LogIn("mo");
        Assert.Equal([2, 3, 4, 5, 6], Scores);
        // The new win comes in at the end, and score 2 is gone, so there are still five.
        Win("b", 7);
        LogIn("mo");
        Assert.Equal([3, 4, 5, 6, 7], Scores);
        // The replay shows the winner with the chef level from the start of the game. The win has raised it.
        var replay = Ask(Sender.SendGetReplay(new() { LevelKey = Level })).Replay.Replays[0];
        var basic = DataStorage.GetObject<LevelBasicInfo>(Level)!;
        Assert.Equal((Level, true, basic.ScoreStar3, CardProfession.Cooking, 1),
            (replay.Record.Level, replay.Cleared, replay.ScoreMax, replay.PlayerProfession, replay.PlayerCharLevel));
    }

    // Each row spoils an otherwise good report in one way just before it is sent. The text only
    // names the row when the test fails.
    public static TheoryData<string, Action<FinishLevelInfo>> Unplayable => new()
    {
        { "no record", static win => win.Record = null! },
        { "a developer's commands", static win => win.IsDebugging = true },
        { "another level", static win => win.Record.Level = "Level_1_02" },
        { "another version", static win => win.Record.Version++ },
        { "check entries", static win => win.Record.ExInfoEnabled = true },
        { "a check entry", static win => win.Record.Steps[0].ExInfos = [new() { Name = "init" }] },
        { "no actions", static win => win.Record.Steps.Clear() },
        { "too many actions", static win => win.Record.Steps.AddRange(Enumerable.Range(0, 1000).Select(static _ => new ReplayStep())) },
    };

    [Theory, MemberData(nameof(Unplayable))]
    public void OnlyWinsThatEverybodyCanReplayAreKept(string reason, Action<FinishLevelInfo> change)
    {
        // The untouched win shows that replays are kept at all. Without it, an empty list could
        // pass for a correct refusal.
        Win("lin", 1);
        Win("mei", 2, change);
        LogIn("mo");
        Assert.True(Scores.SequenceEqual([1]), reason);
    }

    [Fact]
    public void OnlyTheResultOfTheReplayCounts()
    {
        // Both players report 1000, but the replays give 1 and 0. The first win is stored with 1,
        // and the second counts as lost and is dropped.
        Win("lin", 1000, replayedScore: 1);
        Win("mei", 1000, replayedScore: 0);
        LogIn("mo");
        Assert.Equal([1], Scores);
    }

    [Fact]
    public void ReplaysUseAllAbilitiesSoPlayersWithoutThemAreLeftOut()
    {
        LogIn("lin");
        Change(static player => player.Data.CharacterAbility.Abilities.Remove(CharacterAbilities.DishFloating));
        // Without hasAbilities: false, Win would give the removed ability back before the game.
        Win("lin", 1, hasAbilities: false);
        LogIn("mo");
        Assert.Empty(Scores);
    }

    [Fact]
    public void StoredWinsOnAnOlderVersionAndDamagedOnesAreGone()
    {
        Win("lin", 1);
        Win("mei", 2);
        LogIn("mo");
        var data = StoredRecords.Read<PlayerReplayData>((byte[])Servers.Database.Read("SELECT data FROM replays")!);
        // Makes the oldest win, the one with score 1, look like one from an earlier version. Only
        // score 2 may remain.
        data.Replays[0].Record.Version--;
        Store(StoredRecords.Write(data));
        Assert.Equal([2], Scores);
        // These bytes are no valid record. Reading them must give an empty list, and the next win
        // must start a new one.
        Store([1, 2, 3]);
        Assert.Empty(Scores);
        Win("lin", 3);
        LogIn("mo");
        Assert.Equal([3], Scores);

        // The update has no WHERE and overwrites all rows, which is enough here because the test
        // plays a single level.
        void Store(byte[] bytes) => Servers.Database.Write("UPDATE replays SET data = @0", bytes);
    }

    /// <summary>Neighbours play until there are three wins to watch. This doesn't depend on unlocked battles.</summary>
    [Fact]
    public void NeighboursPlayTheLevelThatThePlayerHasStarted()
    {
        // Round 0 is lost and leaves no replay. Rounds 1 to 3 are won with scores 1, 2 and 3. That
        // makes three wins, so rounds 4 and 5 get no battle.
        for (var i = 0; i < 6; i++)
        {
            Start();
            var game = Servers.NeighbourBattles.Next;
            Assert.Equal(i < 4, game != null);
            if (game == null) continue;
            // The level has cards of its own.
            Assert.Empty(game.Replay.PlayerPets);
            Assert.Equal((Level, CardProfession.Cooking), (game.Level, game.Replay.PlayerProfession));
            // Starting the level again while a battle is waiting must not add a second one, so
            // Next is null once this one is finished.
            Start();
            Servers.NeighbourBattles.Finish(game, Won(i));
            Assert.Null(Servers.NeighbourBattles.Next);
            Ask(Sender.SendHeartBeat(new()));
        }
        Assert.Equal([1, 2, 3], Scores);
        Assert.Empty(Player.Battles.Television);
        Assert.Empty(Player.Battles.Coming);
    }

    void Start()
    {
        // The tests start the level many times, so each start gets vitality first.
        Change(static player => player.UpdateCurrency(CurrencyTypes.Vitality, 60));
        Ask(Sender.SendStartLevel(new() { LevelKey = Level }));
    }

    // Plays the level as the user and leaves that user logged in. The change can spoil the report
    // before it is sent, and replayedScore lets the replay end differently from the report;
    // without it, both have the same score.
    void Win(string user, int score, Action<FinishLevelInfo>? change = null, bool hasAbilities = true, int? replayedScore = null)
    {
        LogIn(user);
        // Replays need all abilities, so the player gets each of them, while the stick stays as it
        // was.
        if (hasAbilities)
            Change(static player => player.UpdateCharacterAbility(new CharacterAbilityInfo
            {
                Enabled = true, Abilities = [.. Enum.GetValues<CharacterAbilities>()], BaseStick = player.Data.CharacterAbility.BaseStick,
            }));
        Start();
        var win = Won(score);
        change?.Invoke(win);
        Ask(Sender.SendFinishLevel(new() { Info = win }));
        // The program replays the win. The neighbour who plays the level, too, loses.
        while (Servers.NeighbourBattles.Next is { } game)
            Servers.NeighbourBattles.Finish(game, Won(game.Replay.Record == null ? 0 : replayedScore ?? score));
        Ask(Sender.SendHeartBeat(new()));
    }

    // With a score of 0, the game is lost.
    static FinishLevelInfo Won(int score) => new()
    {
        LevelKey = Level, TargetCleared = score > 0, Score = score,
        Record = new() { Level = Level, Steps = [new() { Action = 1 }] },
    };
}
