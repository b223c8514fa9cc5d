/*
 * These tests cover the counters and records that make up a player's state, without a logged-in
 * player. The periodic counters decide when a rare hotpot or card is due, using periods that
 * LoadPeriods puts into the settings. The others check how statistics are added and shortened for
 * display, and how the tutorial hands out its hotpots and levels one by one.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Players;

public class PlayerStateTests : ModelTest
{
    static void LoadPeriods(CardLevelUpInfo legend, CardLevelUpInfo epic, CardLevelUpInfo rare) => Load(
        ("game", new QuorlGameConfig { CardLevelUpLegend = "legend", CardLevelUpEpic = "epic", CardLevelUpRare = "rare" }),
        ("legend", legend), ("epic", epic), ("rare", rare));

    [Fact]
    public void RareHotpotIsDueAfterItsPeriodTheRarestFirst()
    {
        // A hotpot is due when its count exceeds the period, so a legend period of 3 gives a
        // legend on the fourth call. The epic count stays at 1 during that call, which makes the
        // fifth one epic. Rare has no period, so its count stays at 0.
        LoadPeriods(new() { HotpotPeriodic = 3 }, new() { HotpotPeriodic = 1 }, new());
        var counts = new PlayerPeriodicInfo();

        // While a legend is due, the count for epic ones doesn't advance.
        Assert.Equal("Normal Epic Normal Legend Epic Normal Epic Legend",
            string.Join(' ', Enumerable.Range(0, 8).Select(_ => counts.IncreaseHotpotPeriodic())));
        Assert.Equal(0, counts.HotpotPeriodicRare);
    }

    [Fact]
    public void RareCardStaysDueUntilItIsGiven()
    {
        LoadPeriods(new() { CardPeriodic = 5 }, new(), new() { CardPeriodic = 100, CardHotpotPoints = 2 });
        var counts = new PlayerPeriodicInfo { CardPeriodicLegend = 4 };

        Assert.Equal(RareValue.Normal, counts.IncreaseCardPeriodic(-5, RareValue.Rare)); // counts as 1
        Assert.Equal(RareValue.Normal, counts.IncreaseCardPeriodic(2, RareValue.Normal)); // normal hotpots never contain legend cards
        // Legend goes from 4 to 5 and then 7, and rare from 0 to 1 and then 3. The first call only
        // reaches the period of 5 and doesn't exceed it.
        Assert.Equal((7, 3), (counts.CardPeriodicLegend, counts.CardPeriodicRare));

        // Without a number of points, the call takes the 2 from the settings of the given rarity.
        // The legend stays due until the reset, and meanwhile the rare count stands still at 3, so
        // the last call brings it to 5.
        Assert.Equal(RareValue.Legend, counts.IncreaseCardPeriodic(RareValue.Rare));
        Assert.Equal(RareValue.Legend, counts.IncreaseCardPeriodic(RareValue.Rare));
        counts.ResetCardPeriodic(RareValue.Legend);
        Assert.Equal(RareValue.Normal, counts.IncreaseCardPeriodic(RareValue.Rare));
        Assert.Equal((2, 5), (counts.CardPeriodicLegend, counts.CardPeriodicRare));
    }

    [Fact]
    public void CountsStartSomewhereBelowTheirPeriods()
    {
        LoadPeriods(new() { HotpotPeriodic = 10, CardPeriodic = 10 }, new() { HotpotPeriodic = -1 },
            new() { HotpotPeriodic = 5, CardPeriodic = 1 });
        var counts = new PlayerPeriodicInfo();
        // The draws are used in the order of the values below, each multiplied by its period and
        // rounded down: 0.99 of 5 is 4, and 0.1 of 10 is 1. Epic has no valid period and starts at
        // 0, but still uses up its draws.
        counts.InitializeRandomValue(new Draws(0.99, 0.5, 0.1, 0.5, 0.5, 0.2));
        Assert.Equal((4, 0, 1, 0, 0, 2), (counts.HotpotPeriodicRare, counts.HotpotPeriodicEpic, counts.HotpotPeriodicLegend,
            counts.CardPeriodicRare, counts.CardPeriodicEpic, counts.CardPeriodicLegend));
    }

    [Theory]
    [InlineData(7, 0, 7)]
    [InlineData(1L << 32, 1, int.MaxValue)] // no overflow
    [InlineData(int.MaxValue, 1, int.MaxValue)]
    public void BriefCountersStopAtTheirLimit(long epics, long legends, int shown)
    {
        var brief = new PlayerBriefInfo();
        var stats = new PlayerStatsInfo { HotpotEpicGrabs = epics, HotpotLegendGrabs = legends, CardUsedMost = ["cat"] };

        // The result tells whether anything changed, so copying the same statistics again gives
        // false.
        Assert.True(brief.CopyFrom(stats));
        Assert.Equal(shown, brief.BigHotpotGrabTimes);
        Assert.Equal(["cat"], brief.CardUsedMost);
        Assert.False(brief.CopyFrom(stats));
    }

    [Fact]
    public void StatisticsAddUpButForTheHighestRank()
    {
        var stats = new PlayerStatsInfo { WinTimes = 2, HighestRank = 5, ShopOpenChestTimes = 1, CardUsedMost = ["cat"] };
        var other = new PlayerStatsInfo { WinTimes = 3, HighestRank = 7, ShopOpenChestTimes = 9, StarChestAds = 1, CardUsedMost = ["dog"] };
        stats.AddFrom(other);

        // Wins are added, 2 and 3 making 5, while the rank takes the higher value.
        // ShopOpenChestTimes keeps its 1 and ignores the other's 9.
        Assert.Equal((5, 7, 1, 1), (stats.WinTimes, stats.HighestRank, stats.ShopOpenChestTimes, stats.StarChestAds));
        Assert.Equal(["cat"], stats.CardUsedMost);
        Assert.Equal((3, 7), (other.WinTimes, other.HighestRank));
    }

    [Fact]
    public void TutorialHandsOutItsHotpotsInTurn()
    {
        var cooked = new HotpotSlotItem { State = HotpotSlotStates.HasHotpot, Hotpot = "soup" };
        Load(("player", new PlayerConfig { TutorialHotpots = [cooked, new(), cooked], TutorialChallangeLevels = ["fort"] }));
        var player = new PlayerInternalData();

        // Peeking returns a copy and doesn't advance the index. Otherwise the new name would show
        // up in the settings and in the reads below.
        player.PeekTutorialHotpot()!.Hotpot = "changed";
        Assert.Equal(["soup", null, "soup", null], Enumerable.Range(0, 4).Select(_ => player.ReadTutorialHotpot()?.Hotpot));
        Assert.Equal(3, player.TutorialHotpotIndex);

        Assert.False(player.IsTutorialChallengeLevelFinished());
        Assert.Equal(("fort", null), (player.ReadTutorialChallengeLevel(), player.ReadTutorialChallengeLevel()));
        Assert.True(player.IsTutorialChallengeLevelFinished());
    }
}
