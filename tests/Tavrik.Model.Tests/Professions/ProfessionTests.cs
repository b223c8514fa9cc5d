/*
 * Abilities are looked up by profession, and then by ability or by slot. The test loads two
 * records for one profession and one ability twice to settle which of them counts.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Professions;

public class ProfessionTests : ModelTest
{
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

        // The lookup by ability takes the later entry, with 2, while the slot finds the earlier
        // one. Record "two" has no abilities, so using it would find nothing.
        Assert.Equal(2, ProfessionInfo.GetAbilityInfo(CardProfession.Warrior, CharacterAbilities.StickTouch)!.Value);
        Assert.Equal(1, ProfessionInfo.GetAbilityInfo(CardProfession.Warrior, ProfessionSlots.Top)!.Value);
        Assert.Equal(2, ProfessionInfo.GetProfessionAbilities(CardProfession.Warrior).Count());
        Assert.Empty(ProfessionInfo.GetProfessionAbilities(CardProfession.Spell));
    }
}
