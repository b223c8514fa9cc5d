using Tavrik.Model;

namespace Tavrik.Tests.Cards;

public class DeckTests : ModelTest
{
    // A dot is an empty slot.
    static PlayerCardDeck Deck(string slots) => new() { Cards = [.. slots.Select(c => c == '.' ? null! : c.ToString())] };
    static string Slots(PlayerCardDeck deck) => string.Concat(deck.Cards.Select(card => card ?? "."));

    [Theory]
    [InlineData("abcd", "abcd..")]
    [InlineData("abcdefgh", "abcdef")]
    [InlineData("", "......")]
    public void DeckGetsSixSlots(string before, string after)
    {
        var deck = Deck(before);
        deck.EnsurePetSize(6);
        Assert.Equal(after, Slots(deck));
    }

    [Theory]
    [InlineData("a.cd", "xyz")]
    [InlineData("abc.", "abc.")]
    public void GapAmongTheFirstCardsTakesOverTheOtherDeck(string before, string after)
    {
        var deck = Deck(before);
        deck.CheckFillCard(3, ["x", "y", "z"]);
        Assert.Equal(after, Slots(deck));
    }

    [Fact]
    public void FirstRecordOfAProfessionAndLastEntryOfAnAbilityCount()
    {
        Load(
            ("one", new ProfessionInfo
            {
                Profession = CardProfession.Warrior,
                Abilities =
                [
                    new() { Ability = CharacterAbilities.StickTouch, Slot = ProfessionSlots.Top, Value = 1 },
                    new() { Ability = CharacterAbilities.StickTouch, Slot = ProfessionSlots.Step, Value = 2 },
                ],
            }),
            ("two", new ProfessionInfo { Profession = CardProfession.Warrior }));

        Assert.Equal(2, ProfessionInfo.GetAbilityInfo(CardProfession.Warrior, CharacterAbilities.StickTouch)!.Value);
        Assert.Equal(1, ProfessionInfo.GetAbilityInfo(CardProfession.Warrior, ProfessionSlots.Top)!.Value);
        Assert.Equal(2, ProfessionInfo.GetProfessionAbilities(CardProfession.Warrior).Count());
        Assert.Empty(ProfessionInfo.GetProfessionAbilities(CardProfession.Spell));
    }

    [Fact]
    public void HotpotIsAtStakeUntilItIsDone()
    {
        var now = new DateTime(2030, 1, 1);
        HotpotBattleItem[] hotpots =
        [
            new() { Hotpot = "waits" },
            new() { Hotpot = "done", IsCookingHotpot = true, HasFinishTime = true, FinishTime = now },
            new() { Hotpot = "cooks", IsCookingHotpot = true, HasFinishTime = true, FinishTime = now.AddTicks(1) },
            new(),
        ];
        Assert.Equal(["waits"], hotpots.PreparingHotpots(now).Select(h => h.Hotpot));
        Assert.Equal(["cooks"], hotpots.CookingHotpots(now).Select(h => h.Hotpot));
    }
}
