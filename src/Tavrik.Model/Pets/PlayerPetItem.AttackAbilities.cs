/*
 * Answers what an owned pet contributes when attacking, by passing its Level to the PetInfo behind
 * it. GameDataCache adds these values up: it takes static abilities from the pets, and buff values
 * plus non-static abilities from the pets passed as buffs.
 */
namespace Tavrik.Model;

// The pet's passive abilities for the attacking side, at its level.
partial class PlayerPetItem
{
    public float? GetAbilityValue(AttackAbilities ability, bool staticMode) => GetPetObject()?.GetAbilityValue(ability, Level, staticMode);

    /// <summary>Returns the sum of both modes, or 0 if the pet doesn't have the ability.</summary>
    public float? GetAbilityValue(AttackAbilities ability) => GetPetObject() is { } pet
        ? (pet.GetAbilityValue(ability, Level, false) ?? 0) + (pet.GetAbilityValue(ability, Level, true) ?? 0)
        : null;

    public float? GetBuffValue(AttackAbilities ability) => GetPetObject()?.GetBuffValue(ability, Level);

    /// <summary>
    /// Null counts as 0, so an unknown kind or a missing value adds nothing. With staticMode false,
    /// the result equals what one buff adds in GameDataCache.Sum.
    /// </summary>
    public float GetAbilityAndBuffValue(AttackAbilities ability, bool staticMode) =>
        (GetAbilityValue(ability, staticMode) ?? 0) + (GetBuffValue(ability) ?? 0);

    public bool HasPetAbility(AttackAbilities ability, bool staticMode) => GetPetObject()?.HasPetAbility(ability, staticMode) == true;
    public bool HasPetAbility(AttackAbilities ability) => HasPetAbility(ability, false) || HasPetAbility(ability, true);
    public bool HasPetBuff(AttackAbilities ability) => GetPetObject()?.HasBuffAbility(ability) == true;
    /// <summary>
    /// Broader than the buff test in GameDataCache.HasAbility, which leaves out static abilities: a
    /// pet with just a static ability passes here.
    /// </summary>
    public bool HasPetBuffOrAbility(AttackAbilities ability) => HasPetBuff(ability) || HasPetAbility(ability);

    public ValueLevelQuality GetAbilityQuality(AttackAbilities ability) =>
        GetPetObject()?.AttackAbilities.Find(a => a.Ability == ability)?.GetValueQuality() ?? ValueLevelQuality.None;

    public IEnumerable<AttackAbilities> GetAttackAbilities() => GetPetObject()?.AttackAbilities.Select(a => a.Ability) ?? [];
}
