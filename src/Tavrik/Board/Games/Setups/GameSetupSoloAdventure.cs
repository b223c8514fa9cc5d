/*
 * Scales an adventure level to the player: the star score, monster, stack limit and tower count
 * depend on the player's rank or data. The defender has the player's own level, and its cards come
 * from the level's pet set-up.
 */
namespace Tavrik.Game;

/// <summary>An adventure that a player plays alone, without the guild.</summary>
public class GameSetupSoloAdventure : PlayerGameSetup
{
    readonly AdventureLevelInfo _adventureLevel;
    readonly int _adventureScore;

    public GameSetupSoloAdventure(int index, PlayerSoloAdventureItem adventure)
    {
        ArgumentNullException.ThrowIfNull(adventure);
        (AdventureIndex, AdventureItem) = (index, adventure);
        PlayingLevel = GetLevel(adventure.Level);
        _adventureLevel = Require(adventure.GetLevelObject(), adventure.Level);
        // One is subtracted so that rank 1 reads index 0, as in MonsterLevelIndex. This score is
        // fixed here, while the monster's index follows the current rank.
        _adventureScore = _adventureLevel.GetScore(Player.GetRankLevel() - 1);
    }

    public int AdventureIndex { get; set; }
    /// <summary>
    /// Replacing the item changes the monster and the cards, but PlayingLevel, the star score and
    /// the tower rate stay those of the constructor's item.
    /// </summary>
    public PlayerSoloAdventureItem AdventureItem { get; set; }

    public override GameModeEnum GameMode => GameModeEnum.SoloAdventure;
    public override LevelInfo PlayingLevel { get; }
    public override int StepCount => SoloAdventureConfig.Default?.StepCount ?? 0;
    public override MonsterConfigInfo? MonsterConfig => AdventureItem.GetMonsterObject();
    public override int MonsterLevelIndex => Player.GetRankLevel() - 1;
    public override int DefenseTowerStackMax => Math.Max(Player.GetRankLevel(), 4);

    /// <summary>
    /// Takes the middle of the player's range times the level's rate, and drops the fraction last.
    /// A range of 3 to 4 with a rate of 2 gives 3.5 * 2 = 7, where rounding the middle first would
    /// give 6.
    /// </summary>
    public override int DefenseTowerCount =>
        Player.Data is { } data ? (int)((data.DefendTowerMin + data.DefendTowerMax) * 0.5f * _adventureLevel.TowerRate) : 0;

    public override int GetStarScore(int star) => StarScores.Get(star, _adventureScore, 0);
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackProfession() : CardProfession.Neutral;
    public override IEnumerable<PlayerPetItem> GetPets(PlayerSides side) =>
        PetSetup.GetPets(DataStorage.GetObject<LevelPetSetupInfo>(AdventureItem.Level), side);

    protected override int GetDefenderLevel() => OwnLevel;
}
