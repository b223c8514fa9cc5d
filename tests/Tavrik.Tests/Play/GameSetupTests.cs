/*
 * Starts the setup of each game mode in a headless game and compares the board with the data that
 * the setup was given. Begin brings a game to the player's first move, and Play drives it to its
 * end and returns one mark for each new step, so that a game and its replay can be compared as
 * lists. Services that a mode asks for, such as the clock of a battle, are provided through
 * VuzMapper for the length of one test and must be in place before the game starts.
 */
using System.Xml.Linq;
using Halvex;
using Halvex.Vuz.Mapping;
using Tavrik.ClientModel;
using Tavrik.Data;
using Tavrik.Functions;
using Tavrik.Game;
using Tavrik.Model;
using Tavrik.Simulation;

namespace Tavrik.Tests.Play;

/// <summary>Tests the setups of all game modes with the game's own content.</summary>
public class GameSetupTests
{
    const string Level = "Level_1_04";

    static readonly BattleMatchInfo _match = new() { Level = "Level_B_01", Seed = 4, Score = 1000, TowerCount = 9 };

    /// <summary>
    /// Holds functions, not setups, so that each test gets a new setup, created after the
    /// constructor has filled the data cache.
    /// </summary>
    static readonly Dictionary<string, Func<QuorlGameSetup>> _setups = new()
    {
        ["Level"] = static () => new GameSetupLevel(Level, LevelHeroMode.Hero, 4),
        ["Challenge"] = static () => new GameSetupChallenge(_match),
        ["Island"] = static () => new GameSetupResourceIsland(new()
        {
            Level = Level, PlayerIdA = 1, PlayerIdB = 2, PlayerSetupA = new(), PlayerSetupB = new(), TowerCount = 9,
        }),
        ["Iron"] = static () => new GameSetupBlackIronActivity(Level),
        ["Solo"] = static () => new GameSetupSoloAdventure(0, new() { Level = Level }),
        ["Guild"] = static () => new GameSetupGuildAdventure(new() { Level = Level, Record = new() { TowerRest = 10 } }),
    };

    readonly HeadlessGame _game = Content.Game;

    /// <summary>
    /// The test framework creates an object for each test case, so each begins with this player.
    /// Without that, the rank set in ANightAdventureBeginsWithItsMonsters would reach later tests
    /// of this class.
    /// </summary>
    public GameSetupTests() =>
        TavrikClientGlobal.DataCache.SetData(new() { Id = 1, CharacterLevel = 2, PlayingEndTime = DateTime.MaxValue });

    QuorlBoard Board => _game.Board;

    public static TheoryData<string> Modes => [.. _setups.Keys];

    [Theory]
    [MemberData(nameof(Modes))]
    public void EachBegins(string mode)
    {
        Begin(_setups[mode]());
        Assert.True(Board.CanUserMove());
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void ADefenceIsLaidOutWithoutAGame()
    {
        using var decks = VuzMapper.Global.Provide<ICardDeckService>(new FirstDeck());
        _game.Start(new GameSetupDefenseSetup(new() { Level = Level, Towers = [] }));
        // This mode comes to rest in a state of its own, so the test waits for that instead of
        // using Begin.
        Assert.True(_game.RunUntil(() => Board.ActionState == BoardActionStates.DefenseSetup, 5));
        Assert.Empty(_game.Errors);
    }

    sealed class FirstDeck : ICardDeckService
    {
        public CardDeckTypes AttackCardDeck => default;
        public CardDeckTypes DefendCardDeck => default;
        public bool RequestChangeAttackCardDeck(CardDeckTypes deck) => false;
        public bool RequestChangeDefendCardDeck(CardDeckTypes deck) => false;
    }

    // Each member of the guild must meet the towers that the others have left.
    [Theory]
    [InlineData("Level_G_01", 48)]
    [InlineData("Level_G_04", 72)]
    public void AGuildWearsTheSameDefenceDown(string level, int total)
    {
        var before = new int[64];
        for (var rest = 1; rest <= total; rest++)
        {
            Begin(new GameSetupGuildAdventure(new() { Level = level, Record = new() { Seed = 5, TowerTotal = total, TowerRest = rest } }));
            // Lists the 8 by 8 cells in a fixed order, so that cell 19 is at (2, 3) in each round.
            // A cell without a battle tower counts as 0, and a stack counts with its height.
            int[] towers = [.. Enumerable.Range(0, 64).Select(cell => Board.LayerMain.GetPiece(cell / 8, cell % 8)?.Info)
                .Select(piece => piece?.IsBattleTower == true ? piece.StackNum : 0)];
            Assert.Equal((rest, rest, rest), (towers.Sum(), Board.InitialTowerCount, Board.RestTargetCount));
            // The rounds go from one remaining tower up to all of them, with the same seed. If no
            // cell ever loses a tower on the way up, then each smaller defence is part of the next
            // larger one.
            Assert.All(towers.Zip(before), pair => Assert.True(pair.First >= pair.Second));
            before = towers;
        }
    }

    [Fact]
    public void ABattleBeginsWithALookAtTheOpponent()
    {
        var window = new AssessmentWindow();
        using var serving = VuzMapper.Global.ProvideHandler(window);
        Begin(new GameSetupChallenge(_match));
        Assert.Same(_match, window.Match);
    }

    // In a battle, the first foods fall in after the player has looked at the defence, but in a replay they do so
    // immediately. In one step, the player does nothing until the time is up.
    [Fact]
    public void ABattleCanBeWatchedAsItWas()
    {
        Begin(new GameSetupChallenge(_match));
        var battle = Play(new RandomPlayer(_game, 2));
        // The record is taken from the board before Start replaces the battle. The player's level
        // must be the 2 that the constructor has set, since it is passed on beside the record.
        _game.Start(new GameSetupReplay(new()
        {
            Record = Board.GetRecordInfo()!, PlayerCharLevel = 2, PlayerProfession = TavrikClientGlobal.DataCache.GetAttackProfession(),
            TowerCount = _match.TowerCount,
        }));
        Assert.Equal(battle, Play(null));
    }

    /// <summary>At each rank level, other monsters come. At the highest ones, the same monsters get stronger.</summary>
    [Theory]
    [InlineData("Level_1_04")]
    [InlineData("Level_1_06")]
    public void ANightAdventureBeginsWithItsMonsters(string level) => Assert.All(BattleConfig.Default!.RankConfigs, rank =>
    {
        // The rank must be set before the Night is created, because its constructor arguments
        // already use the rank level to choose the monsters.
        TavrikClientGlobal.DataCache.Data!.BattleRank = rank.Rank;
        var night = new Night(level);
        Begin(night);
        var monsters = night.MonsterConfig!;
        foreach (var monster in monsters.MonsterGrade.Concat(monsters.EliteGrade).Concat(monsters.BossGrade))
        {
            var kind = PieceInfoManager.Global.GetInfo(monster.PieceKey)!;
            // A value of zero or less means that the monster keeps the one of its piece kind.
            var (hp, attack) = (monster.GetHp(night.MonsterLevelIndex), monster.GetAttack(night.MonsterLevelIndex));
            Assert.Equal(Enumerable.Repeat((hp > 0 ? hp : kind.HpMax, attack > 0 ? attack : kind.Attack), monster.Count),
                Board.LayerMain.FindPieces(piece => piece.Info == kind).Select(static piece => (piece.Hp, piece.Attack)));
        }
        Assert.Equal((monsters.BossGrade.Single().Count, 0), (Board.RestTargetCount, Board.StatsLevel.BoardPopTimes));
        Assert.Empty(_game.Errors);
    });

    [Fact]
    public void TheSameSeedAndTheSameMovesLeadToTheSameNight()
    {
        Begin(new Night("Level_1_04"));
        var night = Play(new RandomPlayer(_game, 2));
        _game.Start(new Night("Level_1_04", Board.GetRecordInfo()));
        Assert.Equal(night, Play(null));
    }

    /// <summary>
    /// With id 0, the name "12" is shown as the NPC name "Mo" from the XML below. With id 7, it is
    /// shown as it stands. Replays and battles must agree on this.
    /// </summary>
    [Theory]
    [InlineData(0, "Mo")]
    [InlineData(7, "12")]
    public void APlayerCanHaveANumberForAName(long id, string shown)
    {
        TextInfoManager.NpcName.ReadXml(XElement.Parse("<NPCName><Name><Key>NPC_Name0</Key><Text>Mo</Text></Name></NPCName>"));
        var replay = new PlayerReplayItem { DefenderId = id, DefenderName = "12", Record = new() { Level = Level } };
        Assert.Equal(shown, new GameSetupReplay(replay).GetDisplayName(PlayerSides.DefenderSide));
        var match = new BattleMatchInfo { PlayerId = id, PlayerName = "12", Level = _match.Level };
        Assert.Equal(shown, new GameSetupChallenge(match).GetDisplayName(PlayerSides.DefenderSide));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ABattleLastsAsLongAsTheServerLetsIt(bool isRefused)
    {
        var clock = new TestClock();
        using var serving = VuzMapper.Global.Provide<IBattleClock>(clock);
        Begin(new GameSetupChallenge(_match));
        // Counts from here, so that requests made during Begin do not matter.
        var asked = clock.Asked;
        clock.RestTime = TimeSpan.Zero;
        _game.Theatre.Run(5);
        // There must be no second request until the reply arrives.
        Assert.Equal(asked + 1, clock.Asked);
        Assert.False(Board.CanUserMove());
        clock.Answer!(isRefused);
        // RunUntil returns true if the game ends within the 10 seconds. After a refusal it must,
        // and after a consent it must not.
        Assert.Equal(isRefused, _game.RunUntil(() => _game.EndReason != null, 10));
        Assert.Equal(isRefused ? GameResults.Lose : GameResults.None, Board.GameResult);
        // After a consent, the clock still shows zero, so the game may have asked again by now. As
        // nobody answers that request, the number must not grow any further. After a refusal, the
        // game is over and must not ask at all.
        asked = clock.Asked;
        _game.Theatre.Run(5);
        Assert.Equal(asked, clock.Asked);
    }

    /// <summary>
    /// Modes with an assessment stop there until HandleAssessmentStart lets them go on, and then
    /// need a second wait. In the others, the first wait already ends at the player's move. The
    /// results of the waits are ignored, so a test that depends on them must check the board
    /// itself.
    /// </summary>
    void Begin(QuorlGameSetup setup)
    {
        _game.Start(setup);
        _game.RunUntil(() => Board.CanUserMove() || Board.ActionState == BoardActionStates.BattleAssessment, 10);
        Board.HandleAssessmentStart();
        _game.RunUntil(() => Board.CanUserMove(), 10);
    }

    /// <summary>Plays a game until it is over. Returns the state of the board at each new step.</summary>
    List<(ulong, float, int)> Play(RandomPlayer? player)
    {
        var marks = new List<(ulong, float, int)>();
        using var listening = Rexes.DoControllerEvent.AddActionListener(key =>
        {
            if (key == GuiTypes.LevelNewStep) marks.Add((Board.GetChecksum(), Board.TotalScore, Board.LastRandomValue));
        });
        // The condition also makes the moves, since RunUntil evaluates it again and again. A null
        // player does nothing, and the steps then come from the record.
        _game.RunUntil(() =>
        {
            if (Board.StepUsed != 1 || !GamePlays.Setup.RequireStepTime) player?.Act();
            return _game.EndReason != null;
        }, 600);
        // Two empty lists would be equal, and the comparison with a replay would prove nothing.
        Assert.NotEmpty(marks);
        return marks;
    }

    /// <summary>
    /// The rank level counts from 1 and the monster groups from 0, hence the subtraction. The fixed
    /// seed makes two nights comparable.
    /// </summary>
    sealed class Night(string level, ReplayInfo? replay = null) : GameSetupSoloAdventure(0, new()
    {
        Level = level, Monster = DataStorage.GetObject<AdventureLevelInfo>(level)!.GetMonsters(Player.GetRankLevel() - 1)!,
    })
    {
        public override int Seed => 7;
        public override ReplayInfo? Replay => replay;
    }

    sealed class AssessmentWindow : IVuzHandler<AssessmentChallengeVo>
    {
        public BattleMatchInfo? Match { get; private set; }
        public void Handle(AssessmentChallengeVo value) => Match = value.Match;
    }

    sealed class TestClock : IBattleClock
    {
        public TimeSpan RestTime { get; set; } = TimeSpan.FromMinutes(1);
        public int Asked { get; private set; }
        /// <summary>
        /// Keeps the last callback without calling it, so the test decides when the reply arrives.
        /// True means that more time is refused.
        /// </summary>
        public Action<bool>? Answer { get; private set; }

        public void Prolong(BattleBriefInfo brief, Action<bool> onAnswer)
        {
            Asked++;
            Answer = onAnswer;
        }
    }
}
