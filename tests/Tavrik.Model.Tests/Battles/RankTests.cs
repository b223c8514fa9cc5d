/*
 * Checks how `BattleConfig` turns a player's points into a rank, the rank into a level to play,
 * and a battle's outcome into points won or lost. Ranks are looked up through a cache, which one
 * test builds itself and the others get by loading the settings with `Load`.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Battles;

public class RankTests : ModelTest
{
    [Theory]
    [InlineData(-1, 0, 0, 100)]
    [InlineData(0, 0, 0, 100)]
    [InlineData(99, 0, 0, 100)]
    [InlineData(100, 1, 100, 300)]
    [InlineData(299, 1, 100, 300)]
    [InlineData(300, 2, 300, 300)]
    [InlineData(int.MaxValue, 2, 300, 300)]
    public void PointsGiveTheRankAndTheNext(int points, int index, int rank, int next)
    {
        // The rows are out of order on purpose: indexes count by ascending rank, so 100 has index
        // 1. Points below the lowest rank get the lowest, and the highest rank is its own next.
        var battle = new BattleConfig { RankConfigs = [new() { Rank = 300 }, new() { Rank = 0 }, new() { Rank = 100 }] };
        battle.CreateCache();

        Assert.Equal(index, battle.GetRankIndex(points));
        Assert.True(battle.FindRankConfigAndNext(points, out var own, out var above));
        Assert.Equal((rank, next), (own!.Rank, above!.Rank));
    }

    [Fact]
    public void RankListedTwiceIsReportedAndItsFirstRowCounts()
    {
        Load(("battle", new BattleConfig { RankConfigs = [new() { Rank = 100, NpcTowerMin = 1 }, new() { Rank = 100, NpcTowerMin = 2 }] }));

        Assert.Contains(Device.Errors, error => error!.Contains("100 twice"));
        Assert.Equal(1, BattleConfig.Default.GetRankConfig(150)!.NpcTowerMin);
    }

    [Fact]
    public void RankPlaysTheLevelsOfItsChapter()
    {
        Load(
            ("chapter", new ChallengeChapterInfo()),
            ("fort", new LevelBasicInfo()), ("fort", new LevelChallengeInfo { Chapter = "chapter" }),
            ("battle", new BattleConfig { RankConfigs = [new() { Chapter = "chapter" }, new() { Rank = 100 }] }));

        Assert.Equal("fort", BattleConfig.Default.GetRandomLevel(5, new Draws(0)));
        Assert.True(BattleConfig.Default.GetRankConfig(5)!.ContainsLevel("fort"));
        // The row of rank 100 names no chapter, so it has no level to offer.
        Assert.Null(BattleConfig.Default.GetRandomLevel(100, new Draws(0)));
    }

    /// <summary>
    /// The difference in level picks the entry: 12 against 10 takes entry 2 of "up", 30 × 1.5 = 45.
    /// A difference of 89 takes the last entry of "down", and -2.7 becomes -2. Stars 0 and 4 have
    /// no rate and leave the value as it is.
    /// </summary>
    [Theory]
    [InlineData(12, 10, 2, 45)]
    [InlineData(10, 10, 0, 10)]
    [InlineData(10, 12, 0, 4)]
    [InlineData(10, 99, 4, -2)]
    public void StrongerOpponentsGiveMorePoints(int opponent, int own, int star, int points)
    {
        Load(("up", Values(10, 20, 30)), ("down", Values(0, 6, 4, -2.7f)));
        var battle = new BattleConfig { RankAddLevelUp = "up", RankAddLevelDown = "down", Star2Config = new() { RankRate = 1.5f } };
        Assert.Equal(points, battle.GetRankWin(opponent, own, star));
    }
}
