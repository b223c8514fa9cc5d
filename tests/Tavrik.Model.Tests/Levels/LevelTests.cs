/*
 * Checks scores, monster growth, step statistics and the conditions that open levels. The
 * arithmetic tests use an object and at most a table or setting. The condition tests load records,
 * fill a player cache with SetData and then ask the condition, since it compares the player's data
 * with content from the store. The required number, the current one and the rate are checked
 * together with the final yes or no.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Levels;

public class LevelTests : ModelTest
{
    sealed class Cache : GameDataCache;

    [Theory]
    [InlineData(99, 0)]
    [InlineData(100, 1)]
    [InlineData(250, 2)]
    [InlineData(300, 3)]
    public void ThresholdItselfEarnsTheStar(int score, int stars) =>
        Assert.Equal(stars, new LevelBasicInfo { ScoreStar1 = 100, ScoreStar2 = 200, ScoreStar3 = 300 }.GetStar(score));

    /// <summary>
    /// The growth is multiplied by the table's 1, and halves go to the even number: 102.5 becomes
    /// 102, 103.5 becomes 104 and 97.5 becomes 98.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 102)]
    [InlineData(3.5f, 104)]
    [InlineData(-2.5f, 98)]
    public void MonstersGrowByWholePointsWithTiesToEven(float growth, int hp)
    {
        Load(("table", Values(1)));
        Assert.Equal(hp, new MonsterConfigItem { HpBase = 100, HpIncr = growth, HpIncrLvUp = "table" }.GetHp(3));
        // Without a table there is no growth.
        Assert.Equal(100, new MonsterConfigItem { HpBase = 100, HpIncr = growth }.GetHp(3));
    }

    /// <summary>
    /// The result is the amount taken. Three steps give 0.3 and two pets 0.1, so 1000 * 0.4 = 400;
    /// with -1 step the two parts cancel out.
    /// </summary>
    [Theory]
    [InlineData(3, 400)]
    [InlineData(-1, 0)]
    public void StepsLeftAndPetsDefeatedTakeFromTheDefendersScore(int stepsLeft, int expected)
    {
        Load(("battle", new BattleConfig { StepBonusScoreRate = 0.1f, PetDefeatedScoreRate = 0.05f }));
        Assert.Equal(expected, new FinishLevelInfo { StepRest = stepsLeft, DefeatedDefendPets = ["a", "b"] }.GetScoreFromDefender(1000));
    }

    /// <summary>
    /// Clear resets what belongs to a step, but the floor lasts longer.
    /// </summary>
    [Fact]
    public void NewStepKeepsTheFloor()
    {
        var stats = new LevelStats { Combo = 3, FoodEnergyAdded = 4, Floor = 5 };
        stats.Clear();
        Assert.Equal((0, 0, 5), (stats.Combo, stats.FoodEnergyAdded, stats.Floor));
    }

    /// <summary>
    /// Each row holds the condition, the required number, the current number and the rate. The rate
    /// stops at 1, as with 6 of 3, and is also 1 when 0 wins are required, where a division would
    /// fail. In the last row "cat" is wanted twice and counts twice although the deck has it once,
    /// which makes 2 of 3.
    /// </summary>
    public static TheoryData<LevelCondition, int, int, float> Conditions => new()
    {
        { new LvCondition_Empty(), 1, 1, 1 },
        { new LvCondition_CharacterLevel { Level = 4 }, 4, 2, 0.5f },
        { new LvCondition_RankLevel { Level = 2 }, 2, 2, 1 },
        { new LvCondition_TimesBattleWin { Times = 0 }, 0, 7, 1 },
        { new LvCondition_SystemOpen { System = GameSystemEnum.RingCat }, 1, 0, 0 },
        { new LvCondition_PetLevelReach { Pet = "cat", Level = 10 }, 10, 6, 0.6f },
        { new LvCondition_PetsEpicObtain { Times = 1 }, 1, 1, 1 },
        { new LvCondition_PetsMaxLevel { Times = 3 }, 3, 6, 1 },
        { new LvCondition_PetsEquip { Pets = ["cat", "cat", "dog"] }, 3, 2, 2 / 3f },
    };

    [Theory, MemberData(nameof(Conditions))]
    public void ConditionsCountWhatThePlayerHas(LevelCondition condition, int required, int current, float rate)
    {
        // The cat has to be epic for the row that counts epic pets.
        Load([.. World.Records, ("cat", new PetInfo { Enabled = true, Rare = RareValue.Epic })]);
        var cache = new Cache();
        // The numbers expected in the rows come from here: level 2, 7 wins, a cat of level 6. The
        // null card is an empty place in the deck and has to be passed over.
        cache.SetData(new GameData
        {
            CharacterLevel = 2, BattleRank = 60, Stats = new PlayerBriefInfo { WinTimes = 7 },
            Pets = [new() { Pet = "cat", Level = 6 }], CardDecks = [new() { Cards = ["cat", null!] }],
        });
        Assert.Equal((required, current, rate),
            (condition.GetNumRequired(cache), condition.GetNumCurrent(cache), condition.GetRate(cache)));
        // The condition is met from the required number on, so the expectation follows from the
        // two numbers.
        Assert.Equal(current >= required, condition.TestCondition(cache));
    }

    /// <summary>
    /// The highest level of no pets at all must be 0; taking the maximum of an empty sequence would
    /// throw.
    /// </summary>
    [Fact]
    public void PlayerWithoutPetsHasThePetLevelZero()
    {
        Load(World.Records);
        var cache = new Cache();
        cache.SetData(new GameData());
        Assert.Equal(0, new LvCondition_PetsMaxLevel().GetNumCurrent(cache));
    }

    [Fact]
    public void ConditionsDescribeThemselves()
    {
        // The long key is where this kind of condition finds its text. {1} becomes the pet's own
        // text and {2} the level, so "cat" needs a text record beside its PetInfo.
        Load(("6195ced5-1183-400a-9191-f70464b7b347", new ClientTextInfo { Description = "{1} at level {2}" }),
            ("cat", new PetInfo()), ("cat", new ClientTextInfo { Text = "Cat" }));
        Assert.Equal("Cat at level 4", new LvCondition_PetLevelReach { Pet = "cat", Level = 4 }.GetTextDescription("4"));
        // A condition without a text gives an empty string, not null.
        Assert.Equal("", new LvCondition_Empty().GetTextDescription("1"));
    }
}
