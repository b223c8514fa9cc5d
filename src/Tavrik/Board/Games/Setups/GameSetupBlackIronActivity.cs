/*
 * Plays a level, given by its key, for a fixed number of steps from BlackIronConfig, or zero steps
 * without that config. The defender is neutral and keeps the empty name and level 1 of
 * PlayerGameSetup.
 */
namespace Tavrik.Game;

/// <summary>A game of the black-iron activity.</summary>
public class GameSetupBlackIronActivity(string levelKey) : PlayerGameSetup
{
    public override GameModeEnum GameMode => GameModeEnum.BlackIronActivity;
    public override LevelInfo PlayingLevel { get; } = GetLevel(levelKey);
    public override int SceneId => PlayingLevel.SceneId;
    public override int StepCount => BlackIronConfig.Default?.StepCount ?? 0;
    public override int GetStarScore(int star) => 1;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackProfession() : CardProfession.Neutral;
    /// <summary>
    /// The key is looked up again on each call, and without a record the player's own deck meets a
    /// defender without cards.
    /// </summary>
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) =>
        PetSetup.GetPets(DataStorage.GetObject<LevelPetSetupInfo>(levelKey), side);
}
