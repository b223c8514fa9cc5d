/*
 * Sets the player against the pets and remaining towers of a GuildAdventureInfo. The constructor
 * resolves what the adventure only refers to: the level, its basic record and, through the
 * difficulty in that record, the stack limit. Seed and tower count come from the adventure's
 * current Record on each read, and both are zero without one. The defender has no name and stays
 * at level 1.
 */
namespace Tavrik.Game;

/// <summary>A player's attack in a guild adventure.</summary>
public class GameSetupGuildAdventure : PlayerGameSetup
{
    readonly GuildAdventureInfo _adventure;
    readonly int _towerStackMax;

    public GameSetupGuildAdventure(GuildAdventureInfo adventure)
    {
        ArgumentNullException.ThrowIfNull(adventure);
        _adventure = adventure;
        PlayingLevel = GetLevel(adventure.Level);
        var basic = Require(DataStorage.GetObject<LevelBasicInfo>(adventure.Level), adventure.Level);
        // Require throws if the config isn't loaded or has no entry for this difficulty, so a game
        // can't start with an unknown stack limit.
        _towerStackMax = Require(GuildAdventureConfig.Default?.GetDifficultyConfig(basic.Diffculty), adventure.Level).MaxTowerStack;
    }

    public override GameModeEnum GameMode => GameModeEnum.GuildAdventure;
    public override LevelInfo PlayingLevel { get; }
    public override GuildAdventureInfo GuildAdventure => _adventure;
    public override int Seed => _adventure.Record?.Seed ?? 0;
    public override bool RequireAssessment => true;
    public override bool RequireStepTime => true;
    public override TimeSpan BattleTimeSpan => TimeSpan.FromSeconds(GuildAdventureConfig.Default?.OneActionDurationS ?? 0);
    /// <summary>
    /// Counts the towers that are left according to the record, not those that the adventure began
    /// with.
    /// </summary>
    public override int DefenseTowerCount => _adventure.Record?.TowerRest ?? 0;
    public override int DefenseTowerStackMax => _towerStackMax;

    public override int GetStarScore(int star) => 1;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackProfession() : CardProfession.Neutral;
    public override bool SupportGameMode(GameModeConditions gameMode) =>
        gameMode is GameModeConditions.Any or GameModeConditions.GuildAdventure;

    public override void OnGameStart() => Rexes.AddStat.Invoke("GuildAdventureStart", []);
    public override void OnGameFinish(bool win) => Rexes.AddStat.Invoke("GuildAdventureFinish", new() { ["Win"] = win });

    protected override IEnumerable<PlayerPetItem> GetDefenderPets() => _adventure.Pets ?? [];
}
