/*
 * Defines the questions that a game asks about its mode: which level, how many steps, which score
 * earns a star, and the name, level, profession and pets of a side. PlayerGameSetup answers them
 * for modes in which the player's own cards count, while the debug, defence and replay set-ups
 * derive from this class directly. Many answers are computed again on each call from a cache or
 * config, so two calls can differ if that data changes in between.
 */
namespace Tavrik.Game;

/// <summary>What a game is played with: the level, the steps, both sides' cards.</summary>
public abstract partial class QuorlGameSetup
{
    public abstract GameModeEnum GameMode { get; }
    /// <summary>
    /// Null is possible for the debug and defence set-ups, whose level lookup may find nothing.
    /// Code that holds this base type has to check, although several subclasses narrow the type to
    /// a non-null level.
    /// </summary>
    public abstract LevelInfo? PlayingLevel { get; }
    public abstract int StepCount { get; }
    public abstract int StepShield { get; }
    public abstract int GetStarScore(int star);
    public abstract string GetDisplayName(PlayerSides side);
    public abstract int GetCharacterLevel(PlayerSides side);
    public abstract CardProfession GetCardDeckProfession(PlayerSides side);
    public abstract PlayerPetItem? GetPet(PlayerSides side, int index);
    public abstract IEnumerable<PlayerPetItem> GetPets(PlayerSides side);
    public string? PlayingLevelKey => throw new NotImplementedException();
    public int GetStarByScore(int score) => throw new NotImplementedException();
    public bool ContainsProfessionAbility(CharacterAbilities ability, PlayerSides side) => throw new NotImplementedException();
    public int GetProfessionAbilityValue(CharacterAbilities ability, PlayerSides side) => throw new NotImplementedException();
    public int GetProfessionAbilityValueAlt(CharacterAbilities ability, PlayerSides side) => throw new NotImplementedException();
    public int GetProfessionAbilityPower(CharacterAbilities ability, PlayerSides side) => throw new NotImplementedException();
    public bool ContainsAttackAbility(CharacterAbilities ability) => throw new NotImplementedException();
    public int GetAttackAbilityValue(CharacterAbilities ability) => throw new NotImplementedException();
    public int GetAttackAbilityValueAlt(CharacterAbilities ability) => throw new NotImplementedException();
    public int GetAttackAbilityPower(CharacterAbilities ability) => throw new NotImplementedException();
    public bool DishFloating => throw new NotImplementedException();
    public bool StickMakeDish => throw new NotImplementedException();
    public bool StickMakeRainbow => throw new NotImplementedException();
    public bool StickTouch => throw new NotImplementedException();
    public bool StickSiblingPop => throw new NotImplementedException();
    public int AttackerDishLength => throw new NotImplementedException();
}
