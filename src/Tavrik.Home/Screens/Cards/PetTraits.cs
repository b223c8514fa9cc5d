namespace Tavrik;

/// <summary>One thing that a pet does.</summary>
/// <param name="Gain">How much its next level adds, such as "+1".</param>
/// <param name="Preview">What the next level does instead, in words.</param>
/// <param name="IsWeak">Doesn't count on the side that is shown.</param>
public sealed record PetTrait(SkillIcons Icon, string Description, string? Gain = null, string? Preview = null, bool IsWeak = false)
{
    public bool IsGrowing => Gain != null || Preview != null;
}

/// <summary>
/// Lists what a pet does, and what its next level adds. Both come from the values that games reckon with, so what is promised is what
/// one gets.
/// </summary>
sealed class PetTraits(PlayerPetItem pet, PetInfo info, bool canGrow, PlayerSides? inGame)
{
    readonly PlayerPetItem _next = WithNextLevel(pet);

    public static PlayerPetItem WithNextLevel(PlayerPetItem pet)
    {
        var next = (PlayerPetItem)ObjectType.CloneObject(pet, null, false)!;
        next.Level++;
        return next;
    }

    /// <summary>As it is written: a gain is what one then reads, not what lies behind it.</summary>
    public static float Round(float value) => MathF.Round(value, MidpointRounding.AwayFromZero);

    bool IsWeak(PlayerSides side) => inGame is { } shown && shown != side;

    public IEnumerable<PetTrait> All => [.. Skills(), .. Abilities(), .. StickTraits(), .. Repetitions()];

    IEnumerable<PetTrait> Skills()
    {
        if (info.AttackSkill != AttackSkillTypes.None
            && info is not { AttackSkill: AttackSkillTypes.CreateBuff, AttackBuff: AttackAbilities.None })
            yield return Skill(info.AttackSkillIcon, PlayerSides.MySide,
                IsWeak(PlayerSides.MySide) && CardHelper.CanDisplayAttackDescriptionPrefix(info));
        if (info.DefendSkill != DefendSkillTypes.None
            && info is not { DefendSkill: DefendSkillTypes.CreateBuff, DefendBuff: DefendAbilities.None }
            && CardHelper.CanDisplayDefendSkill(info))
            yield return Skill(info.DefendSkillIcon, PlayerSides.DefenderSide, IsWeak(PlayerSides.DefenderSide));
    }

    PetTrait Skill(SkillIcons icon, PlayerSides side, bool isWeak)
    {
        var description = CardHelper.GetSkillDescription(pet, side);
        // What no word tells apart isn't worth promising.
        var grows = canGrow && description != CardHelper.GetSkillDescription(_next, side);
        return new(icon, description,
            Preview: grows ? CardHelper.GetSkillLevelUpPreview(pet, side) : null, IsWeak: isWeak);
    }

    IEnumerable<PetTrait> Abilities()
    {
        foreach (var ability in info.AttackAbilities)
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, pet.GetAbilityValue(ability.Ability) ?? 0, prefix: true),
                Gain(pet.GetAbilityValue(ability.Ability), _next.GetAbilityValue(ability.Ability)),
                IsWeak: IsWeak(PlayerSides.MySide) && CardHelper.CanDisplayDescriptionPrefix(ability.Ability));
        foreach (var ability in info.DefendAbilities.Where(static ability => CardHelper.CanDisplay(ability.Ability)))
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, pet.GetAbilityValue(ability.Ability) ?? 0, prefix: true),
                Gain(pet.GetAbilityValue(ability.Ability), _next.GetAbilityValue(ability.Ability)),
                IsWeak: IsWeak(PlayerSides.DefenderSide));
    }

    IEnumerable<PetTrait> StickTraits()
    {
        if (info.GetPetAsStickObject() is not { } stick) yield break;
        if (stick.MatchPopMode is StickMatchPopMode.ManualPop or StickMatchPopMode.ManualOnePop)
            yield return new(SkillIcons.Stick, stick.MatchPopMode.GetDescription());
        foreach (var ability in stick.AttackAbilities)
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, ability.GetValue(pet.Level) ?? 0, prefix: false));
        foreach (var ability in stick.DefendAbilities.Where(static ability => CardHelper.CanDisplay(ability.Ability)))
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, ability.GetValue(pet.Level) ?? 0, prefix: false));
        if (stick.LimitOneEnergy) yield return new(SkillIcons.EnergyGreen, ClientText.StickLimitEnergyOne);
    }

    /// <summary>Hits that count for a whole group, and skills that come more than once.</summary>
    IEnumerable<PetTrait> Repetitions()
    {
        if (pet.GetGroupAttack(0) > 0 || canGrow && _next.GetGroupAttack(0) > 0)
            yield return new(SkillIcons.MultipleAttack, ClientText.GetPet_AbilityDesc_GroupAttack.GetTextFormat(pet.GetGroupAttack(0) + 1),
                Gain(pet.GetGroupAttack(0), _next.GetGroupAttack(0)));
        if (pet.GetMultiple(0) > 0 || canGrow && _next.GetMultiple(0) > 0)
            yield return new(SkillIcons.MultipleAttack, ClientText.GetPet_AbilityDesc_Multiple.GetTextFormat(pet.GetMultiple(0) + 1),
                Gain(pet.GetMultiple(0), _next.GetMultiple(0)));
    }

    string? Gain(float? now, float? next) =>
        canGrow && next - now is > 0 and var gain ? FormattableString.Invariant($"+{gain:0.#}") : null;
}
