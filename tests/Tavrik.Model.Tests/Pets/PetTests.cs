/*
 * Checks a player's pet: its statistics by level, abilities, level-ups, the rest after
 * strengthening, and the score its stick takes. A PlayerPetItem holds little more than a key, a
 * level and counts, and finds the rest in the data store. Item therefore loads the cat with its
 * tables and settings before it returns the player's item. The test of the rest also sets the
 * server clock and moves the device's time.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Pets;

public class PetTests : ModelTest
{
    /// <summary>
    /// Shared by the tests of this class, so none of them may change it. Each entry of Items is one
    /// level-up, beginning with the step to level 2.
    /// </summary>
    static readonly PetInfo _cat = new()
    {
        Enabled = true,
        Rare = RareValue.Rare,
        ScoreRate = "score",
        PetAsStick = "stick",
        AttackBuff = AttackAbilities.Taunt,
        Features = new PetFeatureItem { IsNinja = true },
        Upgrades = new SkillUpgradeInfo
        {
            SkillEnergy = 2, SkillValue = 1, StickLength = 1,
            Items = [SkillUpgradeTypes.Energy, SkillUpgradeTypes.Value, SkillUpgradeTypes.Energy, SkillUpgradeTypes.Energy],
        },
        AttackUpgrades = new SkillUpgradeInfo { Attack = 3, Items = [SkillUpgradeTypes.Attack] },
        AttackAbilities =
        [
            new() { Ability = AttackAbilities.AddEnergy, LevelUps = "two" },
            new() { Ability = AttackAbilities.AddEnergy, LevelUps = "three", StaticMode = true },
        ],
    };

    /// <summary>
    /// Loads the records again at each call, replacing those with the same keys, so a test can call
    /// it more than once.
    /// </summary>
    PlayerPetItem Item(int level, int strengthen = 0)
    {
        Load(
            ("cat", _cat),
            ("score", Values(1, 1.5f, 2)),
            ("two", Values(2)),
            ("three", Values(3)),
            ("stick", new StickInfo
            {
                StickLength = 5,
                AttackAbilities = [new() { Ability = AttackAbilities.HolyShield, LevelUps = "two" }],
            }),
            ("battle", new BattleConfig { StrengthenEffectRate = 2 }),
            ("config", new QuorlGameConfig
            {
                CardLevelUpRare = "rare",
                MyCardStrengthen = [new() { Rare = RareValue.Rare, Prices = [10, 20], CoolDown = 60 }],
            }),
            ("rare", new CardLevelUpInfo { LevelUps = [new(), new() { CardNum = 2 }, new() { CardNum = 4 }] }));
        return new PlayerPetItem { Pet = "cat", Level = level, Strengthen = strengthen };
    }

    /// <summary>
    /// Energy falls at levels 2 and 4 and stops at 0 although another step follows at 5. The value
    /// rises at 3 and the attack at 2. The length is the pet's 1 plus the stick's 5. Levels past
    /// the last step or table entry keep the last numbers.
    /// </summary>
    [Theory]
    //          level energy value attack length score
    [InlineData(1, 2, 1, 3, 6, 1f)]
    [InlineData(2, 1, 1, 4, 6, 1.5f)]
    [InlineData(3, 1, 2, 4, 6, 2f)]
    [InlineData(4, 0, 2, 4, 6, 2f)]
    [InlineData(5, 0, 2, 4, 6, 2f)]
    [InlineData(9, 0, 2, 4, 6, 2f)]
    public void EveryLevelHasItsStatistics(int level, int energy, int value, int attack, int length, float score)
    {
        var item = Item(level);
        Assert.Equal(energy, item.GetSkillEnergy(PlayerSides.MySide, 0));
        Assert.Equal(value, item.GetSkillValue(PlayerSides.DefenderSide, 0));
        Assert.Equal(attack, item.GetAttack(PlayerSides.MySide, 0));
        Assert.Equal(attack, item.GetAttack(0));
        // A side that doesn't exist has no attack.
        Assert.Equal(0, item.GetAttack((PlayerSides)2, 0));
        Assert.Equal(length, item.GetStickLength(PlayerSides.MySide, 0));
        Assert.Equal(score, item.GetScoreRate());
        // One strengthening multiplies the score rate by StrengthenEffectRate, 2.
        Assert.Equal(score * 2, Item(level, strengthen: 1).GetScoreRate());
    }

    [Fact]
    public void AbilitiesComeFromThePetItsBuffAndItsStick()
    {
        var item = Item(2);
        // Without a mode both entries are added, 2 + 3; static mode counts only the second.
        Assert.Equal(5, item.GetAbilityValue(AttackAbilities.AddEnergy));
        Assert.Equal(3, item.GetAbilityValue(AttackAbilities.AddEnergy, staticMode: true));
        Assert.Equal(0, item.GetAbilityValue(AttackAbilities.AddSteps));
        // An ability the pet lacks is null in static mode, but 0 without it.
        Assert.Null(item.GetAbilityValue(AttackAbilities.AddSteps, staticMode: true));
        Assert.Equal(1, item.GetBuffValue(AttackAbilities.Taunt));
        // The shield comes from the stick's record alone, so this also covers the way from the pet
        // to its stick.
        Assert.Equal(2, item.GetBuffValue(AttackAbilities.HolyShield));
        Assert.True(item.HasPetBuffOrAbility(AttackAbilities.HolyShield));
        Assert.Equal(1, item.GetShieldAttackRate(PlayerSides.MySide));
        Assert.True(item.HasFeature(PetFeatures.Ninja));
    }

    [Fact]
    public void PetWithoutFeaturesOrUpgradesHasNone()
    {
        Load(("plain", new PetInfo()));
        // A pet without a record must behave like one with an empty record.
        foreach (var item in new[] { new PlayerPetItem { Pet = "plain" }, new PlayerPetItem { Pet = "nobody" } })
        {
            Assert.False(item.HasFeature(PetFeatures.Ninja));
            Assert.Equal(0, item.GetSkillEnergy(PlayerSides.MySide, 0));
            Assert.False(item.CanLevelup());
        }
    }

    /// <summary>
    /// Level 1 needs the 2 cards of the second entry and level 2 the 4 of the third. At level 3 the
    /// table has ended, so even 99 cards don't help.
    /// </summary>
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(1, 2, true)]
    [InlineData(2, 4, true)]
    [InlineData(3, 99, false)]
    public void CardsLevelUpUntilTheTableEnds(int level, int cards, bool can)
    {
        var item = Item(level);
        item.CardNum = cards;
        Assert.Equal(can, item.CanLevelup());
        // Past the end GetLevelUp still returns the last entry, so a result other than null
        // doesn't mean that the pet can rise.
        Assert.Equal(Math.Min(level, 2) * 2, item.GetLevelUp()!.CardNum);
    }

    [Fact]
    public void RestAfterStrengtheningGoesByTheServersClock()
    {
        // Must come before the time stamp is set, because the end of the rest is counted from this
        // clock.
        ModelClock.ServerClock = new RemoteDateTime(new DateTime(2030, 1, 1));
        var item = Item(2);
        Assert.False(item.IsInCD());
        // Prices go by the pet's level, so level 2 pays the second one.
        Assert.Equal(20, item.GetStrengthenRing());

        item.UpdateCoolDownTimeStamp();
        Assert.True(item.IsInCD());
        // 60 seconds at 59 per diamond are a little over 1 and cost 2.
        Assert.Equal(2, item.GetClearCDDiamond(new ShopConfig { DiamondCDTimeRate = 59 }));
        Assert.Equal(new DateTime(2030, 1, 1, 0, 1, 0), item.CDEndTimeStamp);
        // The server's clock moves along with the device's time. After exactly 60 seconds the rest
        // is over.
        Device.Now += TimeSpan.FromSeconds(60);
        Assert.False(item.IsInCD());
    }

    /// <summary>
    /// Halves go to the even number: 2.5 takes 2, but 3.5 takes 4.
    /// </summary>
    [Theory]
    [InlineData(2.4f, 2f)]
    [InlineData(2.5f, 2f)]
    [InlineData(3.5f, 4f)]
    public void StickTakesScoreInWholePointsWithTiesToEven(float points, float taken)
    {
        // A pet of level 1 reads the second entry of the stick's table; the 9 in front would show
        // up if the first were used.
        Load(("pet", new PetInfo { ScoreRate = "rate" }), ("rate", Values(0.5f)), ("reduce", Values(9, points / 500)));
        Assert.Equal(taken, new StickInfo { ReduceScore = "reduce" }.GetScoreReduce(new PlayerPetItem { Pet = "pet", Level = 1 }));
    }
}
