/*
 * Turns skills and abilities into the lines of text shown for a pet. GetPetDescriptions picks the
 * route: a pet with a skill for the side gets the skill's description followed by its ability
 * names, another gets the names alone. The skill's description is put together from the pet's
 * values at level offset 0, with separate branches for weapons and buffs, whose texts come from
 * other sources than those of plain skills. Side decides throughout whether the attack or the
 * defend data of the pet is read.
 */
using System.Text;

namespace Tavrik.Helpers;

// Describes each skill and ability in one line.
partial class CardHelper
{
    /// <summary>
    /// None has no text of its own, so it yields an empty string before any format is looked up.
    /// </summary>
    public static string GetSkillDescription(AttackSkillTypes skill, int value, int power) =>
        skill == AttackSkillTypes.None ? "" : skill.GetDescriptionFormat(value, power);

    public static string GetSkillDescription(DefendSkillTypes skill, int value, int power) =>
        skill == DefendSkillTypes.None ? "" : skill.GetDescriptionFormat(value, power);

    /// <param name="prefix">Whether the text begins with the side to which the ability applies, unless this is obvious.</param>
    public static string GetAbilityDescription(AttackAbilities ability, float value, bool prefix)
    {
        // Returning here also keeps the prefix from standing alone without an ability behind it.
        if (ability == AttackAbilities.None) return "";
        return (prefix && CanDisplayDescriptionPrefix(ability) ? ClientText.AttackDescriptionPrefix : "")
            + ability.GetDescriptionFormat(value);
    }

    public static string GetAbilityDescription(DefendAbilities ability, float value, bool prefix)
    {
        if (ability == DefendAbilities.None) return "";
        // Unlike for attack abilities, the caller's choice of prefix is final here, as no filter
        // is asked. Shown turns the fraction of ProtectGold into percent, so 0.25 is described as
        // 25.
        return (prefix ? ClientText.DefendDescriptionPrefix : "") + ability.GetDescriptionFormat(Shown(ability, value));
    }

    public static string GetSkillDescription(PlayerPetItem pet, PlayerSides side)
    {
        if (pet.GetPetObject() is not { } info) return "";
        // The offset 0 means the current level; the preview of the next level passes 1 to the same
        // getters.
        var (value, power, duration) = (pet.GetSkillValue(side, 0), pet.GetSkillPower(side, 0), pet.GetBuffDuration(side, 0));
        // For a buff, the skill's format takes the duration first and then the value, and the
        // buff's own description follows without a prefix. When CanDisplayDescriptionPrefix
        // rejects the buff, the leading part with the duration is dropped as well, and only the
        // buff's description remains.
        if (side == PlayerSides.MySide)
            return info.AttackSkill switch
            {
                AttackSkillTypes.None => "",
                AttackSkillTypes.CreateWeapon => GetStickDescription(pet, info, side, 0),
                AttackSkillTypes.CreateBuff when info.AttackBuff == AttackAbilities.None => "",
                AttackSkillTypes.CreateBuff => (CanDisplayDescriptionPrefix(info.AttackBuff)
                    ? info.AttackSkill.GetDescriptionFormat(duration, value) : "") + GetAbilityDescription(info.AttackBuff, value, false),
                var skill => (CanDisplayDescriptionPrefix(skill) ? ClientText.AttackDescriptionPrefix : "")
                    + GetSkillDescription(skill, value, power),
            };
        // Every side except MySide ends up here. The part with the duration always leads a buff's
        // text, and plain skills always carry the prefix, since neither depends on a filter.
        return info.DefendSkill switch
        {
            DefendSkillTypes.None => "",
            DefendSkillTypes.CreateWeapon => GetStickDescription(pet, info, side, 0),
            DefendSkillTypes.CreateBuff when info.DefendBuff == DefendAbilities.None => "",
            DefendSkillTypes.CreateBuff =>
                info.DefendSkill.GetDescriptionFormat(duration, value) + GetAbilityDescription(info.DefendBuff, value, false),
            var skill => ClientText.DefendDescriptionPrefix + GetSkillDescription(skill, value, power),
        };
    }

    /// <summary>Returns everything that a pet does for a side, one thing per line. If the pet has a skill, it comes first.</summary>
    public static string GetPetDescriptions(PlayerSides side, PlayerPetItem pet) =>
        pet.HasSkill(side) ? GetSkillDescriptions(side, pet) : GetAbilityDescriptions(side, pet);

    public static string GetSkillDescriptions(PlayerSides side, PlayerPetItem pet)
    {
        // GetSkillDescription would return an empty string for such a pet, but the blank line
        // below would still be appended.
        if (pet.GetPetObject() == null) return "";
        var text = new StringBuilder(GetSkillDescription(pet, side)).Append("\n\n");
        foreach (var ability in AbilityNames(side, pet)) text.Append(ClientText.PassiveAbilitySuffix).Append(ability).Append('\n');
        return text.ToString();
    }

    /// <summary>
    /// Each name ends with a line break, the last one too, so two abilities give two breaks.
    /// </summary>
    public static string GetAbilityDescriptions(PlayerSides side, PlayerPetItem pet) =>
        string.Concat(AbilityNames(side, pet).Select(static name => name + "\n"));

    /// <summary>
    /// An ability without a value is named with 0 instead of being left out. The sequence is lazy,
    /// so the pet is asked for each value while the caller enumerates.
    /// </summary>
    static IEnumerable<string> AbilityNames(PlayerSides side, PlayerPetItem pet) => side == PlayerSides.MySide
        ? pet.GetAttackAbilities().Select(ability => GetAbilityName(ability, pet.GetAbilityValue(ability) ?? 0))
        : pet.GetDefendAbilities().Select(ability => GetAbilityName(ability, pet.GetAbilityValue(ability) ?? 0));

    /// <summary>
    /// Any side other than MySide is passed on as DefenderSide. The level offset affects only the
    /// length of the stick, not which stick is described.
    /// </summary>
    static string GetStickDescription(PlayerPetItem pet, PetInfo info, PlayerSides side, int levelOffset) =>
        TextHelper.GetStickDescription(side == PlayerSides.MySide ? side : PlayerSides.DefenderSide, info.PetAsStick,
            pet.GetStickLength(side, levelOffset));
}
