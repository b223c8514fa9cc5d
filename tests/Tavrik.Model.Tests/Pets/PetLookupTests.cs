/*
 * Checks which pets are found by character level, rank points and favorite food, and from which
 * level opponents can use a pet. The constructor loads three pets and the ranks before each test.
 * Results are lists of keys, which the level test joins into short strings such as "AB".
 */
using Tavrik.Model;

namespace Tavrik.Tests.Pets;

public class PetLookupTests : ModelTest
{
    /// <summary>
    /// C is enabled but abandoned, so it must not appear in any result, although its level 3 is the
    /// same as B's.
    /// </summary>
    public PetLookupTests() => Load(
        ("A", new PetInfo { Enabled = true, UnlockCharacterLevel = 1, UnlockRankLevel = 2, FavorateFood = PetFoodType.Crab }),
        ("B", new PetInfo { Enabled = true, UnlockCharacterLevel = 3, Rare = RareValue.Epic, FavorateFood = PetFoodType.Any }),
        ("C", new PetInfo { Enabled = true, Abandoned = true, UnlockCharacterLevel = 3, Rare = RareValue.Rare }),
        ("battle", new BattleConfig { RankConfigs = [new() { Rank = 0 }, new() { Rank = 100 }] }));

    /// <summary>
    /// At level 0 the lookup up to a level still gives A, which unlocks at 1, while the exact
    /// lookup gives nothing.
    /// </summary>
    [Theory]
    [InlineData(0, "", "A", "")]
    [InlineData(1, "A", "A", "")]
    [InlineData(2, "", "A", "")]
    [InlineData(3, "B", "AB", "B")]
    [InlineData(9, "", "AB", "B")]
    public void CharacterLevelsUnlockPets(int level, string exactly, string upTo, string epic)
    {
        Assert.Equal(exactly, string.Concat(PetInfo.GetPetsInCharacterLevel(level)));
        Assert.Equal(upTo, string.Concat(PetInfo.GetPetsByCharacterLevel(level)));
        Assert.Equal(epic, string.Concat(PetInfo.GetPetsByCharacterLevel(level, RareValue.Epic)));
    }

    [Fact]
    public void RankPointsUnlockPets()
    {
        // 99 points are still in the first rank; 100 reach the second, where A unlocks. B has no
        // rank level and isn't listed.
        Assert.Empty(PetInfo.GetPetsByRank(99));
        Assert.Equal(["A"], PetInfo.GetPetsByRank(100));
    }

    [Fact]
    public void PetsThatEatAnythingAreFoundUnderAnyOnly()
    {
        // B eats crab as well, but the lookup goes by the stated favorite, whereas MatchFood
        // accepts any food for such a pet.
        Assert.Equal(["A"], PetInfo.GetPetsByFavFood(PetFoodType.Crab));
        Assert.True(new PetInfo { FavorateFood = PetFoodType.Any }.MatchFood(PetFoodType.Crab));
    }

    /// <summary>
    /// The pet unlocks for players at level 3. From common chests opponents wait 0, 2, 3 or 4
    /// levels longer by rarity; with the other modes tried here it is 1 for epic and 2 for
    /// legendary pets.
    /// </summary>
    [Theory]
    [InlineData(RareValue.Normal, CardUnlockMode.UnlockInCommonChest, 3)]
    [InlineData(RareValue.Rare, CardUnlockMode.UnlockInCommonChest, 5)]
    [InlineData(RareValue.Epic, CardUnlockMode.UnlockInCommonChest, 6)]
    [InlineData(RareValue.Legend, CardUnlockMode.UnlockInCommonChest, 7)]
    [InlineData(RareValue.Epic, CardUnlockMode.UnlockInQuest, 4)]
    [InlineData(RareValue.Legend, CardUnlockMode.None, 5)]
    public void OpponentsUseRarePetsLater(RareValue rare, CardUnlockMode mode, int from)
    {
        Load(("pet", new PetInfo { Rare = rare, UnlockMode = mode, UnlockCharacterLevel = 3 }));
        Assert.False(PetInfo.CanNpcUse("pet", from - 1));
        Assert.True(PetInfo.CanNpcUse("pet", from));
    }
}
