/*
 * Checks how a level table turns an index into a value: alone, on top of a base table, and shifted
 * by a card's rarity. The tables are loaded first because base and rarity tables are found by key.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Config;

public class ValueTableTests : ModelTest
{
    /// <summary>
    /// "scaled" at index 2 gives 2 * 30 * 0.5 = 30: its only entry is clamped while the base is
    /// read at 2. A table without entries of its own counts as 1 on a base, an unset multiplier is
    /// 0, and a base that isn't found is left out.
    /// </summary>
    [Theory]
    [InlineData("plain", -3, 1f)]
    [InlineData("plain", 1, 2f)]
    [InlineData("plain", 7, 4f)]
    [InlineData("scaled", 2, 30f)]
    [InlineData("scaled", 0, 10f)]
    [InlineData("only scaled", 0, 15f)]
    [InlineData("only scaled", 5, 45f)]
    [InlineData("scaled to nothing", 1, 0f)]
    [InlineData("lost base", 0, 5f)]
    [InlineData("empty", 3, 0f)]
    public void IndexIsClampedAndBaseScaled(string table, int index, float expected)
    {
        Load(
            ("plain", Values(1, 2, 4)),
            ("base", Values(10, 20, 30)),
            ("scaled", new ValueLevelUpInfo { LevelUps = [2], BaseInfo = "base", BaseMultiplier = 0.5f }),
            ("only scaled", new ValueLevelUpInfo { BaseInfo = "base", BaseMultiplier = 1.5f }),
            ("scaled to nothing", new ValueLevelUpInfo { LevelUps = [2], BaseInfo = "base" }),
            ("lost base", new ValueLevelUpInfo { LevelUps = [5], BaseInfo = "nowhere" }),
            ("empty", Values()));

        Assert.Equal(expected, Halvex.DataStorage.GetObject<ValueLevelUpInfo>(table)!.GetValue(index));
    }

    [Fact]
    public void RarerCardsStartFurtherAlongTheTable()
    {
        // Epic cards start at index 2, so index 0 reads the 3, and 9 + 2 is clamped to the 4.
        // Normal cards have no table here and aren't shifted.
        Load(("config", new QuorlGameConfig { CardLevelUpEpic = "epic" }), ("epic", new CardLevelUpInfo { ArrayStartIndex = 2 }));

        var table = Values(1, 2, 3, 4);
        Assert.Equal(1, table.GetValue(0, RareValue.Normal));
        Assert.Equal(3, table.GetValue(0, RareValue.Epic));
        Assert.Equal(4, table.GetValue(9, RareValue.Epic));
    }
}
