namespace Tavrik;

/// <summary>A skill or an ability of a pet.</summary>
/// <param name="Gain">What the next level adds, for example "+1".</param>
/// <param name="Preview">A text about the skill at the next level.</param>
/// <param name="HasNoEffect">Whether it has no effect on the side where the pet is shown.</param>
public sealed record PetTrait(SkillIcons Icon, string Description, string? Gain = null, string? Preview = null, bool HasNoEffect = false)
{
    public bool IsGrowing => Gain != null || Preview != null;
}

/// <summary>Lists the skills and abilities of a pet, with the gains from its next level. The values are the same as in games.</summary>
sealed class PetTraits(PlayerPetItem pet, PetInfo info, bool canGrow, PlayerSides? inGame)
{
    readonly PlayerPetItem _next = WithNextLevel(pet);

    public static PlayerPetItem WithNextLevel(PlayerPetItem pet)
    {
        var next = (PlayerPetItem)ObjectType.CloneObject(pet, null, false)!;
        next.Level++;
        return next;
    }

    /// <summary>
    /// Rounds a value as it is displayed. A gain is the difference between two rounded values, so that it matches the
    /// numbers that the player sees.
    /// </summary>
    public static float Round(float value) => MathF.Round(value, MidpointRounding.AwayFromZero);

    bool HasNoEffect(PlayerSides side) => inGame is { } shown && shown != side;

    public IEnumerable<PetTrait> All => [.. Skills(), .. Abilities(), .. StickTraits(), .. Repetitions()];

    IEnumerable<PetTrait> Skills()
    {
        if (info.AttackSkill != AttackSkillTypes.None
            && info is not { AttackSkill: AttackSkillTypes.CreateBuff, AttackBuff: AttackAbilities.None })
            yield return Skill(info.AttackSkillIcon, PlayerSides.MySide,
                HasNoEffect(PlayerSides.MySide) && CardHelper.CanDisplayAttackDescriptionPrefix(info));
        if (info.DefendSkill != DefendSkillTypes.None
            && info is not { DefendSkill: DefendSkillTypes.CreateBuff, DefendBuff: DefendAbilities.None }
            && CardHelper.CanDisplayDefendSkill(info))
            yield return Skill(info.DefendSkillIcon, PlayerSides.DefenderSide, HasNoEffect(PlayerSides.DefenderSide));
    }

    PetTrait Skill(SkillIcons icon, PlayerSides side, bool isWeak)
    {
        var description = CardHelper.GetSkillDescription(pet, side);
        // If the description stays the same, the next level isn't worth a preview.
        var grows = canGrow && description != CardHelper.GetSkillDescription(_next, side);
        return new(icon, description,
            Preview: grows ? CardHelper.GetSkillLevelUpPreview(pet, side) : null, HasNoEffect: isWeak);
    }

    IEnumerable<PetTrait> Abilities()
    {
        foreach (var ability in info.AttackAbilities)
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, pet.GetAbilityValue(ability.Ability) ?? 0, prefix: true),
                Gain(pet.GetAbilityValue(ability.Ability), _next.GetAbilityValue(ability.Ability)),
                HasNoEffect: HasNoEffect(PlayerSides.MySide) && CardHelper.CanDisplayDescriptionPrefix(ability.Ability));
        foreach (var ability in info.DefendAbilities.Where(static ability => CardHelper.CanDisplay(ability.Ability)))
            yield return new(ability.Icon,
                CardHelper.GetAbilityDescription(ability.Ability, pet.GetAbilityValue(ability.Ability) ?? 0, prefix: true),
                Gain(pet.GetAbilityValue(ability.Ability), _next.GetAbilityValue(ability.Ability)),
                HasNoEffect: HasNoEffect(PlayerSides.DefenderSide));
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

    /// <summary>How many targets a pet attacks at once, and how many copies of it appear at a time.</summary>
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
        canGrow && next - now is > 0 and var gain ? $"+{gain:0.#}" : null;
}
