/*
 * Answers which abilities the card deck professions of the two sides grant, and with which
 * numbers. The ability queries all end in GetProfessionAbility, which takes the side's profession
 * from GetCardDeckProfession, so a subclass that overrides either one changes the flags and values
 * built on them. The attack members ask the same questions for PlayerSides.MySide. Nothing is
 * cached here, so each read repeats the lookup.
 */
namespace Tavrik.Game;

// Abilities granted by both sides' professions.
partial class QuorlGameSetup
{
    public bool DishFloating => ContainsAttackAbility(CharacterAbilities.DishFloating);
    public bool StickMakeDish => ContainsAttackAbility(CharacterAbilities.StickMakeDish);
    public bool StickMakeRainbow => ContainsAttackAbility(CharacterAbilities.StickMakeRainbow);
    public bool StickTouch => ContainsAttackAbility(CharacterAbilities.StickTouch);
    public bool StickSiblingPop => ContainsAttackAbility(CharacterAbilities.StickSiblingPop);
    /// <summary>
    /// Without the ability the length is 1. With it, the ability's value is used as it is, so a
    /// value of 0 gives 0, not 1.
    /// </summary>
    public int AttackerDishLength =>
        ContainsAttackAbility(CharacterAbilities.DishLength) ? GetAttackAbilityValue(CharacterAbilities.DishLength) : 1;

    /// <summary>
    /// Energy2EachStep replaces EnergyEachStep and isn't added to it: values of 2 and 1 give 2, not
    /// 3. With neither ability, the result is 0.
    /// </summary>
    public virtual int AttackerEnergyBallEachStep => ContainsAttackAbility(CharacterAbilities.Energy2EachStep)
        ? GetAttackAbilityValue(CharacterAbilities.Energy2EachStep)
        : GetAttackAbilityValue(CharacterAbilities.EnergyEachStep);

    /// <summary>
    /// The configured default steps in when the profession isn't found or has no stick.
    /// </summary>
    public virtual StickInfo? GetDefaultStick() =>
        ProfessionInfo.GetProfessionInfo(GetCardDeckProfession(PlayerSides.MySide))?.GetStickObject()
            ?? QuorlGameConfig.Default?.GetDefaultStickObject();

    public virtual ProfessionAbilityInfo? GetProfessionAbility(CharacterAbilities ability, PlayerSides side) =>
        ProfessionInfo.GetAbilityInfo(GetCardDeckProfession(side), ability);

    public bool ContainsProfessionAbility(CharacterAbilities ability, PlayerSides side) => GetProfessionAbility(ability, side) != null;
    /// <summary>
    /// A result of 0 can also mean that the ability is missing; ContainsProfessionAbility tells the
    /// two cases apart.
    /// </summary>
    public int GetProfessionAbilityValue(CharacterAbilities ability, PlayerSides side) => GetProfessionAbility(ability, side)?.Value ?? 0;
    public int GetProfessionAbilityValueAlt(CharacterAbilities ability, PlayerSides side) =>
        GetProfessionAbility(ability, side)?.ValueAlt ?? 0;
    public int GetProfessionAbilityPower(CharacterAbilities ability, PlayerSides side) => GetProfessionAbility(ability, side)?.Power ?? 0;

    public bool ContainsAttackAbility(CharacterAbilities ability) => ContainsProfessionAbility(ability, PlayerSides.MySide);
    public int GetAttackAbilityValue(CharacterAbilities ability) => GetProfessionAbilityValue(ability, PlayerSides.MySide);
    public int GetAttackAbilityValueAlt(CharacterAbilities ability) => GetProfessionAbilityValueAlt(ability, PlayerSides.MySide);
    public int GetAttackAbilityPower(CharacterAbilities ability) => GetProfessionAbilityPower(ability, PlayerSides.MySide);
}
