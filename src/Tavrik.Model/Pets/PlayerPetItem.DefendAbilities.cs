/*
 * Mirrors the attacking side for DefendAbilities, and the enum type of the argument selects the
 * overload. The queries go through GetPetObject and yield null, 0, false, None or an empty
 * sequence when the kind of pet is unknown.
 */
namespace Tavrik.Model;

// The pet's passive abilities for the defending side, at its level.
partial class PlayerPetItem
{
    public float? GetAbilityValue(DefendAbilities ability, bool staticMode) => GetPetObject()?.GetAbilityValue(ability, Level, staticMode);

    /// <summary>Returns the sum of both modes, or 0 if the pet doesn't have the ability.</summary>
    public float? GetAbilityValue(DefendAbilities ability) => GetPetObject() is { } pet
        ? (pet.GetAbilityValue(ability, Level, false) ?? 0) + (pet.GetAbilityValue(ability, Level, true) ?? 0)
        : null;

    public float? GetBuffValue(DefendAbilities ability) => GetPetObject()?.GetBuffValue(ability, Level);

    public float GetAbilityAndBuffValue(DefendAbilities ability, bool staticMode) =>
        (GetAbilityValue(ability, staticMode) ?? 0) + (GetBuffValue(ability) ?? 0);

    public bool HasPetAbility(DefendAbilities ability, bool staticMode) => GetPetObject()?.HasPetAbility(ability, staticMode) == true;
    public bool HasPetAbility(DefendAbilities ability) => HasPetAbility(ability, false) || HasPetAbility(ability, true);
    public bool HasPetBuff(DefendAbilities ability) => GetPetObject()?.HasBuffAbility(ability) == true;
    public bool HasPetBuffOrAbility(DefendAbilities ability) => HasPetBuff(ability) || HasPetAbility(ability);

    /// <summary>
    /// Find stops at the first entry for the ability, so a second entry with the same ability has
    /// no influence on the quality.
    /// </summary>
    public ValueLevelQuality GetAbilityQuality(DefendAbilities ability) =>
        GetPetObject()?.DefendAbilities.Find(a => a.Ability == ability)?.GetValueQuality() ?? ValueLevelQuality.None;

    /// <summary>
    /// Yields one element per entry, in the order of the PetInfo's list. The query is lazy, so a
    /// change to that list shows up in a later enumeration.
    /// </summary>
    public IEnumerable<DefendAbilities> GetDefendAbilities() => GetPetObject()?.DefendAbilities.Select(a => a.Ability) ?? [];
}
