namespace Tavrik.Model;

// A pet's passive abilities: its own, and those that it has as a buff or as a stick.
partial class PetInfo
{
    public AttackAbilityInfo? GetAbility(AttackAbilities ability, bool staticMode) =>
        AttackAbilities.Find(a => a.Ability == ability && a.StaticMode == staticMode);

    public DefendAbilityInfo? GetAbility(DefendAbilities ability, bool staticMode) =>
        DefendAbilities.Find(a => a.Ability == ability && a.StaticMode == staticMode);

    public float? GetAbilityValue(AttackAbilities ability, int level, bool staticMode) =>
        GetAbility(ability, staticMode)?.GetValue(level, Rare);
    public float? GetAbilityValue(DefendAbilities ability, int level, bool staticMode) =>
        GetAbility(ability, staticMode)?.GetValue(level, Rare);

    public bool HasPetAbility(AttackAbilities ability, bool staticMode) => GetAbility(ability, staticMode) != null;
    public bool HasPetAbility(DefendAbilities ability, bool staticMode) => GetAbility(ability, staticMode) != null;

    public bool HasBuffAbility(AttackAbilities ability) =>
        ability == AttackBuff || GetPetAsStickObject()?.HasAttackAbility(ability) == true;
    public bool HasBuffAbility(DefendAbilities ability) =>
        ability == DefendBuff || GetPetAsStickObject()?.HasDefendAbility(ability) == true;

    /// <summary>
    /// Returns the value of an ability that the pet has as a buff. It comes from the pet's skill if the skill creates
    /// this buff, otherwise from the pet's stick.
    /// </summary>
    public float? GetBuffValue(AttackAbilities ability, int level) => ability == AttackBuff
        ? GetSkillValue(level, PlayerSides.MySide)
        : GetPetAsStickObject()?.GetAttackAbilityValue(ability, level, Rare);

    public float? GetBuffValue(DefendAbilities ability, int level) => ability == DefendBuff
        ? GetSkillValue(level, PlayerSides.DefenderSide)
        : GetPetAsStickObject()?.GetDefendAbilityValue(ability, level, Rare);
}
