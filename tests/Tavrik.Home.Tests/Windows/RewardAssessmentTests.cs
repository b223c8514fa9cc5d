/*
 * Builds small reward pools in memory and checks the ranges that `RewardAssessmentVo` derives from
 * them. The first two tests pass a pool straight to `Create`. Those for hotpots and chests store
 * their pools with `Add` and name them by key, so that `CreateHotpot` and `CreateChest` have to
 * find them through `QuorlGameConfig.Default` and `DataStorage`. Both are static, so a test sets
 * them up before it asks for an assessment.
 */
using Halvex;
using Halvex.Tests;
using Tavrik.ClientModel;
using Tavrik.Model;

namespace Tavrik.Tests.Windows;

/// <summary>Tests the amounts that the tip of a chest or a hotpot promises.</summary>
public class RewardAssessmentTests : StaticStateTest
{
    /// <summary>
    /// The row with 0 comes first, last and in the middle. Its 0 is a real minimum and must not be
    /// taken for a value not yet set. The greatest maximum is 5 + 1 = 6.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 3)]
    [InlineData(5, 3, 0)]
    [InlineData(5, 0, 3)]
    public void TheOrderOfRowsDoesntMatter(params int[] gold)
    {
        var items = gold.Select(static g => new RewardPoolItem { GoldMin = g, GoldMax = g + 1 });
        var leveledItems = gold.Select(static g => new RewardPoolExItem { GoldMin = g, GoldMax = g + 1 });
        var pool = RewardAssessmentVo.Create(new RewardPool { PoolItems = [.. items] });
        var leveled = RewardAssessmentVo.Create(new RewardPoolEx { PoolItems = [.. leveledItems] });

        Assert.Equal((0, 6), (pool.GoldMin, pool.GoldMax));
        Assert.Equal((0, 6), (leveled.GoldMin, leveled.GoldMax));
    }

    [Fact]
    public void CardsCountByRarityToo()
    {
        RewardPoolCard Card(RareValue rare, int min, int max) => new() { Rare = rare, Min = min, Max = max };
        var reward = RewardAssessmentVo.Create(new RewardPool
        {
            PoolItems = [new() { Cards = [Card(RareValue.Normal, 4, 9), Card(RareValue.Rare, 2, 3)] },
                new() { Cards = [Card(RareValue.Rare, 1, 2)] }],
        });

        // Rows are alternatives, so their ranges are merged and not added. Over both rarities the
        // least minimum is 1 and the greatest maximum 9; for the rare cards alone the maximum is
        // 3. A rarity that no row lists stays at 0.
        Assert.Equal((1, 9), (reward.CardMin, reward.CardMax));
        Assert.Equal((1, 3), (reward.RCardMin, reward.RCardMax));
        Assert.Equal((0, 0), (reward.SSRCardMin, reward.SSRCardMax));
    }

    [Fact]
    public void AHotpotGivesOfAllItsPoolsAndItsGoldIsScaledOnce()
    {
        QuorlGameConfig.Default = new() { HotpotGoldRate = 1.5f };
        // With a rate of 1.5 the moment of rounding shows. Three pools give 3 × 1.5 = 4.5, which
        // becomes 4, whereas rounding each pool's 1.5 first would give 3 or 6.
        Add("pool", new RewardPoolEx { PoolItems = [new() { HotpotMin = 1, HotpotMax = 2, GoldMin = 1, GoldMax = 1 }] });
        foreach (var type in new[] { HotpotTypes.Ring, HotpotTypes.Vitality, HotpotTypes.Gold })
            Add(type + "pot", new HotpotInfo
            {
                Type = type, Rare = RareValue.Rare,
                PooledRewardsA = ["pool"], PooledRewardsB = ["pool"], PooledRewardsC = ["pool"], PooledRewardsD = ["no pool", "pool"],
            });
        // The cache is built from the stored records, so this has to follow the loop.
        HotpotInfo.CreateCache();

        var first = RewardAssessmentVo.CreateHotpot(new() { Quality = 1, RankLV = 1, Type = HotpotTypes.Ring });
        var later = RewardAssessmentVo.CreateHotpot(new() { Quality = 1, RankLV = 9, Type = HotpotTypes.Ring });
        var any = RewardAssessmentVo.CreateHotpot(new() { Quality = 1, RankLV = 9, Type = HotpotTypes.All });
        var unknown = RewardAssessmentVo.CreateHotpot(new() { Quality = 4, RankLV = 1, Type = HotpotTypes.Ring });

        // Three pools count at rank 1 and four at rank 9, hence 3 to 6 and 4 to 8 hotpots. The key
        // "no pool" has no record and adds nothing. Type `All` promises twice as much as a single
        // pot, and a quality that no pot has promises 0.
        Assert.Equal((3, 6, 4), (first.HotpotMin, first.HotpotMax, first.GoldMin));
        Assert.Equal((4, 8, 6), (later.HotpotMin, later.HotpotMax, later.GoldMin));
        Assert.Equal((8, 16, 12), (any.HotpotMin, any.HotpotMax, any.GoldMin));
        Assert.Equal(0, unknown.HotpotMax);
    }

    [Fact]
    public void EveryChestHasItsPool()
    {
        // Every pool holds a different number of rings, so the result tells which pool was taken.
        // Only `RingMin` is set while the test reads `RingMax`, so a maximum left unset must not
        // end up below the minimum. Chests without a pool give 0.
        QuorlGameConfig.Default = new() { TimerChestReward = "timer", RingChestRewards = ["ring1", "ring2", "ring3"] };
        Add("timer", new RewardPool { PoolItems = [new() { RingMin = 7 }] });
        for (var i = 1; i <= 3; i++) Add("ring" + i, new RewardPoolEx { PoolItems = [new() { RingMin = i }] });

        int Rings(ChestTypes type) =>
            RewardAssessmentVo.CreateChest(new() { ChestType = type, CharacterLevel = 2, GuildLevel = 2, RankLevel = 9 }).RingMax;
        Assert.Equal((7, 2, 3, 0, 0), (Rings(ChestTypes.Timer), Rings(ChestTypes.Ring), Rings(ChestTypes.Guild),
            Rings(ChestTypes.Level), Rings(ChestTypes.None)));
    }

    static void Add(string key, object record)
    {
        // The record gets an object and a table of its own, and is added before the table goes to
        // `DataStorage`.
        var data = new DataObject(key, key);
        data.Add(record);
        var table = new DataCollection(null, null);
        table.AddDataObject(data);
        DataStorage.AddCollection(table, DataConflictMode.Override);
    }
}
