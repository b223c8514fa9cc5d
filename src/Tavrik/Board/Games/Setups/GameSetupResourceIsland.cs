/*
 * Pits the player against the opponent found in a ResourceIslandBattleData. The constructor picks
 * the opponent's set-up once, and the defender's name, level, profession and cards come from it.
 * Tower count, stack limit and star scores are read from the battle data on each call, so they
 * follow its current round. The battle time comes from BattleConfig and is zero seconds without
 * it.
 */
namespace Tavrik.Game;

/// <summary>A battle for an island.</summary>
public class GameSetupResourceIsland : PlayerGameSetup
{
    readonly ResourceIslandBattleData _data;
    readonly PlayerBattleSetupInfo _opponent;

    public GameSetupResourceIsland(ResourceIslandBattleData data)
    {
        ArgumentNullException.ThrowIfNull(data);
        _data = data;
        // The data holds set-ups by player id, so the player's own id is needed first to find the
        // other one. Require stops the game here if that opponent has no set-up, because the
        // defender's methods use it without a null check.
        _opponent = Require(data.GetPlayerSetup(data.GetOpponentId(Player.PlayerId)), data.Level);
        PlayingLevel = GetLevel(data.Level);
    }

    public override GameModeEnum GameMode => GameModeEnum.ResourceIsland;
    public override LevelInfo PlayingLevel { get; }
    public override ResourceIslandBattleData ResourceIsland => _data;
    public override bool RequireAssessment => true;
    public override bool RequireStepTime => true;
    public override bool CanProlongBattleTime => true;
    public override TimeSpan BattleTimeSpan => TimeSpan.FromSeconds(BattleConfig.Default?.GamePlayTimeInitial ?? 0);
    public override int DefenderEnergyBallEachStep => 1;
    public override int DefenseTowerCount => _data.TowerCount;
    /// <summary>
    /// The limit grows by one with each round: a BattleRound of 0 allows 4, and a BattleRound of 2
    /// allows 6.
    /// </summary>
    public override int DefenseTowerStackMax => _data.BattleRound + 4;

    public override int GetStarScore(int star) => _data.GetScoreByScoreStar(star);
    public override bool ShowDisplayName(PlayerSides side) => side == PlayerSides.DefenderSide;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackProfession() : _opponent.Profession;
    public override bool SupportGameMode(GameModeConditions gameMode) =>
        gameMode is GameModeConditions.Any or GameModeConditions.AnyBattle or GameModeConditions.ResourceIsland;

    public override void OnGameStart() => Rexes.AddStat.Invoke("ResIslandStart", []);
    public override void OnGameFinish(bool win) => Rexes.AddStat.Invoke("ResIslandFinish", new() { ["Win"] = win });

    protected override string GetDefenderName() => _opponent.GetDisplayName();
    protected override int GetDefenderLevel() => _opponent.CharacterLevel;
    protected override IEnumerable<PlayerPetItem> GetDefenderPets() => _opponent.Cards ?? [];
}
