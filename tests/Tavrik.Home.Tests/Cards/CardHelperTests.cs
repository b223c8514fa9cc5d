/*
 * Checks the texts that cards show, using the game's real content. LoadSources fills the static
 * DataStorage that CardHelper reads from, so each test has to load its language before it asks for
 * a text.
 */
using Halvex;
using Halvex.Tests;
using Tavrik.Data;
using Tavrik.Helpers;
using Tavrik.Model;

namespace Tavrik.Tests.Cards;

public class CardHelperTests : StaticStateTest
{
    /// <summary>
    /// Read from the content folder, so a new language is tested as soon as its files are there.
    /// </summary>
    public static TheoryData<string> Languages => new(ContentSources.Languages(Content.Folder("content")));

    /// <summary>Every pet's card must have all its texts, for both sides, at the first and at a later level.</summary>
    [Theory, MemberData(nameof(Languages))]
    public void EveryPetSaysWhatItDoes(string language)
    {
        GameContent.LoadSources(Content.Folder("content"), language);
        foreach (var key in DataStorage.GetKeys<PetInfo>())
            foreach (var level in new[] { 1, 3 })
                foreach (var side in new[] { PlayerSides.MySide, PlayerSides.DefenderSide })
                {
                    var pet = new PlayerPetItem { Pet = key, Level = level };
                    string[] words = [CardHelper.GetPetName(pet), CardHelper.GetSkillName(side, pet),
                        CardHelper.GetSkillDescription(pet, side),
                        CardHelper.GetSkillLevelUpPreview(pet, side), CardHelper.GetPetDescriptions(side, pet)];
                    // The pattern needs at least one visible character and allows no braces, so an
                    // empty text fails, and so does one with an unfilled placeholder such as
                    // "Gives {0}".
                    Assert.All(words, text => Assert.Matches(@"\A[^{}]*[^{}\s][^{}]*\z", text));
                    // Such a text would pass the pattern above, but counts as missing.
                    Assert.All(words, text => Assert.DoesNotContain("miss-", text));
                }
    }

    [Fact]
    public void ValuesComeWithTheirUnitInThePlayersLanguage()
    {
        GameContent.LoadSources(Content.Folder("content"), "en_us");
        // Steps are whole numbers and get cut off, not rounded, so 2.9 shows as 2. The gold rate
        // below keeps its fraction, a value of 1 takes the singular "cell", and a share of 0.25
        // reads as 25 %.
        Assert.Equal("<color=#FFA100FF>2</color> steps", CardHelper.GetAbilityValueName(AttackAbilities.AddSteps, 2.9f));
        Assert.Equal("<color=#FFA100FF>1</color> cell", CardHelper.GetAbilityValueName(DefendAbilities.AddDishLength, 1));
        Assert.Contains("<color=#FFA100FF>1.5</color>", CardHelper.GetAbilityValueName(AttackAbilities.AddGoldRate, 1.5f));
        // An ability without a value to show gives an empty text, not null.
        Assert.Equal("", CardHelper.GetAbilityValueName(AttackAbilities.Taunt, 1));
        Assert.Contains("25 %", CardHelper.GetAbilityDescription(DefendAbilities.ProtectGold, 0.25f, prefix: false));
    }

    [Fact]
    public void ABuffThatIsPlainSpeaksForItself()
    {
        GameContent.LoadSources(Content.Folder("content"), "en_us");
        var pet = DataStorage.GetObject<PetInfo>("Pet_Panda")!;
        var item = new PlayerPetItem { Pet = "Pet_Panda", Level = 8 };
        // Changes the stored pet itself, which CardHelper looks up by its key. The next test isn't
        // affected, as it loads the content again.
        pet.AttackBuff = AttackAbilities.AddSteps;
        // Taken from the item and not written down as numbers, so the test still holds when the
        // pet's values are changed.
        var (turns, value) = (item.GetBuffDuration(PlayerSides.MySide, 0), item.GetSkillValue(PlayerSides.MySide, 0));
        Assert.StartsWith($"Stays for {turns} turns: Gives {value} more steps", CardHelper.GetSkillDescription(item, PlayerSides.MySide));
        pet.AttackBuff = AttackAbilities.AddEnergy;
        // Energy is given at once, so this text has no number of turns, unlike the one for steps.
        Assert.StartsWith($"Gives {value} energy balls", CardHelper.GetSkillDescription(item, PlayerSides.MySide));
    }
}
