namespace Tavrik.Model;

/// <summary>The abilities that professions give to the player's character.</summary>
[Record]
public enum CharacterAbilities
{
    FoodCount, DishLength, DishFloating, StickMakeDish, StickMakeRainbow, StickTouch, StickSiblingPop, EnergyEachStep,
    Energy2EachStep, CastSkillAddHalfShield, Match45AddShield, Match6AddShield, Match45AddEnergy, Match6AddEnergy,
    AddStepShieldEachStep, EnergyBallStorage, Match45DrawCard, Match6DrawCard, FillEnergyFoodEachStep, Match45AddHp,
    Match6AddHp, AddHpEachStep, ClearObstacleEachStep, AdditionalDrawCardEachStep, FoodFloatingEachStep,
    Match45FoodFloat, Match6FoodFloat,
}

/// <summary>The professions and abilities that a player has unlocked.</summary>
[Record("bb602fbd-9dd5-436b-9397-e7ad102630fc")]
public partial class CharacterAbilityInfo
{
    public bool Enabled;
    [Key<StickInfo>] public string BaseStick;
    public List<CardProfession> Professions = [];
    public List<CharacterAbilities> Abilities = [];
}
