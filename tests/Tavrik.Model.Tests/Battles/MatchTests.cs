/*
 * Checks what the attacker of a player gets out of a battle and how the battle is reported
 * afterwards. Stars decide the share of score, gold and rings, the time of protection and the
 * rarity of the hotpot that may be grabbed. `Match` builds a battle from a short text, and
 * `LoadHotpots` has to run before hotpots are grabbed, because their rarity comes from the loaded
 * records. Chance is replaced by `Draws`, which hands out given numbers.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Battles;

public class MatchTests : ModelTest
{
    static readonly DateTime _noon = new(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    static void LoadHotpots() => Load(
        ("low", new HotpotInfo { Rare = RareValue.Normal }),
        ("mid", new HotpotInfo { Rare = RareValue.Rare }),
        ("epic", new HotpotInfo { Rare = RareValue.Epic }),
        ("legend", new HotpotInfo { Rare = RareValue.Legend }));

    // A hotpot in brackets is cooking.
    static BattleMatchInfo Match(string hotpots) => new()
    {
        Hotpots = [.. hotpots.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name =>
            new HotpotBattleItem { Hotpot = name.Trim('(', ')'), IsCookingHotpot = name[0] == '(' })],
    };

    /// <summary>
    /// Fractions are dropped. Two stars give 101 × 0.5 = 50.5, so 50 points, and 101 × 0.5 × 1.5 =
    /// 75.75, so 75 gold. Protection is divided by the time scale of 2, so 7 seconds become 3.
    /// Stars 0 and 4 have no settings and give nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(1, 30, 15, 5, 3)]
    [InlineData(2, 50, 75, 10, 30)]
    [InlineData(3, 101, 151, 20, 60)]
    [InlineData(4, 0, 0, 0, 0)]
    public void EachStarHasItsThresholdAndItsSpoils(int star, int score, int gold, int ring, int protectedSeconds)
    {
        Load(
            ("battle", new BattleConfig
            {
                Star1Config = new() { ScoreRate = 0.3f, GoldRate = 0.1f, RingRate = 0.5f, ProtectingTime = 7 },
                Star2Config = new() { ScoreRate = 0.5f, GoldRate = 0.5f, RingRate = 1, ProtectingTime = 60 },
                Star3Config = new() { ScoreRate = 1, GoldRate = 1, RingRate = 2, ProtectingTime = 120 },
            }),
            ("game", new QuorlGameConfig { DebugTimeScale = 2 }));
        var match = new BattleMatchInfo { Score = 101, Gold = 101, Ring = 10 };

        Assert.Equal((score, gold, ring),
            (match.GetScoreByScoreStar(star), match.GetGoldByScoreStar(star, 1.5f), match.GetRingByScoreStar(star, 1)));
        Assert.Equal(protectedSeconds, match.GetProtectingTimeSpan(star).TotalSeconds);
    }

    /// <summary>
    /// One star reaches normal hotpots, two reach rare ones and three reach epic and legendary
    /// ones. If none of that rarity is there, a lower one is taken, but `HasHotpot` is then false.
    /// "lost" has no record, so its rarity is unknown and it is not grabbed.
    /// </summary>
    [Theory]
    [InlineData("low mid epic legend", 3, 0.5, "legend", true)]
    [InlineData("low mid (epic)", 3, 0.0, "epic", true)]
    [InlineData("epic (epic) (legend)", 3, 0.99, "epic", true)] // waiting hotpots come before cooking ones
    [InlineData("low mid", 3, 0.0, "mid", false)] // the best one there is
    [InlineData("low epic", 2, 0.0, "low", false)]
    [InlineData("mid epic", 1, null, null, false)] // never one of a higher rarity
    [InlineData("low mid epic", 0, null, null, false)]
    [InlineData("lost", 3, null, null, false)]
    public void StarsGrabHotpotsOfTheirRarityOrLess(string hotpots, int star, double? draw, string? grabbed, bool ofItsRarity)
    {
        LoadHotpots();
        var draws = Draws.Of(draw);
        var match = Match(hotpots);

        Assert.Equal(grabbed, match.GetRandomHotpots(draws, star)?.Hotpot);
        // Nothing is left over, so the choice used up the number it was given. Rows without a
        // number expect no draw.
        Assert.Equal(0, draws.Left);
        Assert.Equal(ofItsRarity, match.HasHotpot(_noon, star));
    }

    [Fact]
    public void HotpotsAreGrabbedByTheServersClock()
    {
        LoadHotpots();
        var match = new BattleMatchInfo { Hotpots = [new() { Hotpot = "low", HasFinishTime = true, FinishTime = _noon }] };

        // No time is passed to `GetRandomHotpots`, so it depends on this static clock. A minute
        // before the end the hotpot can be grabbed, and at the very end it is done and out of
        // reach.
        ModelClock.ServerClock = new RemoteDateTime(_noon.AddMinutes(-1));
        Assert.NotNull(match.GetRandomHotpots(new Draws(0)));
        ModelClock.ServerClock = new RemoteDateTime(_noon);
        Assert.Null(match.GetRandomHotpots(new Draws()));
    }

    /// <summary>
    /// The name comes first, then the id, even a negative one. Id 0 without a name stands for the
    /// system.
    /// </summary>
    [Theory]
    [InlineData("Mia", 0, "Mia")]
    [InlineData("", 42, "ID:42")]
    [InlineData(null, -42, "ID:-42")]
    [InlineData("", 0, "System")]
    public void EverybodyHasANameToShow(string? name, long id, string shown) =>
        Assert.Equal(shown, new BattleMatchInfo { PlayerName = name!, PlayerId = id }.GetPlayerDisplayName());

    /// <summary>
    /// Null means that no revenge has started. One that ends at this very tick still blocks
    /// another, while one that ended a tick ago does not. A lost `RevengeDefend` gives no right to
    /// revenge.
    /// </summary>
    [Theory]
    [InlineData(BattleNotifyTypes.Defend, true, null, true)]
    [InlineData(BattleNotifyTypes.Defend, false, null, false)]
    [InlineData(BattleNotifyTypes.Defend, true, 0, false)]
    [InlineData(BattleNotifyTypes.Defend, true, -1, true)]
    [InlineData(BattleNotifyTypes.Attack, true, null, false)]
    [InlineData(BattleNotifyTypes.RevengeDefend, true, null, false)]
    public void LostDefenceCanBeRevengedOnceAtATime(BattleNotifyTypes type, bool lost, int? ticksToEndOfRevenge, bool possible)
    {
        var battle = new BattleNotifyItem
        {
            BattleType = type, AttackerWin = lost, RevengeStarted = ticksToEndOfRevenge != null,
            RevengeEndTime = _noon.AddTicks(ticksToEndOfRevenge ?? 0),
        };
        Assert.Equal(possible, battle.CanRevenge(_noon));
    }
}
