/*
 * Takes the defender from a BattleMatchInfo and the attacker from the player's cache. The sealed
 * GetDisplayName and GetCharacterLevel of PlayerGameSetup choose the side and call the protected
 * methods here for the defender, and GetPets does the same. Towers or pets that the match lacks
 * become empty lists. Without a BattleConfig the battle time is zero seconds.
 */
namespace Tavrik.Game;

/// <summary>A battle against another player's defence.</summary>
public class GameSetupChallenge : PlayerGameSetup
{
    readonly BattleMatchInfo _match;

    public GameSetupChallenge(BattleMatchInfo match)
    {
        ArgumentNullException.ThrowIfNull(match);
        _match = match;
        // The match's level finds a challenge record, and the id of that record is the key of the
        // level to play, so match.Level isn't passed to GetLevel itself.
        PlayingLevel = GetLevel(DataStorage.GetDataId(DataStorage.GetObject<LevelChallengeInfo>(match.Level)));
    }

    public override GameModeEnum GameMode => GameModeEnum.ChallengeBattle;
    public override LevelInfo PlayingLevel { get; }
    public override BattleMatchInfo BattleMatch => _match;
    public override int Seed => _match.Seed;
    public override bool RequireAssessment => true;
    public override bool RequireStepTime => true;
    public override bool CanProlongBattleTime => true;
    public override TimeSpan BattleTimeSpan => TimeSpan.FromSeconds(BattleConfig.Default?.GamePlayTimeInitial ?? 0);
    public override int DefenderEnergyBallEachStep => 1;
    public override IEnumerable<PlayerDefenseTowerItem> DefenseTowers => _match.Towers ?? [];
    /// <summary>
    /// The count and the stack limit come from equal calls of TowerLimits.Create. Keep the
    /// arguments of both the same, or the two limits would rest on different tower counts.
    /// </summary>
    public override int DefenseTowerCount => TowerLimits.Create(this, _match.TowerCount).Count;
    public override int DefenseTowerStackMax => TowerLimits.Create(this, _match.TowerCount).StackMax;

    public override int GetStarScore(int star) => _match.GetScoreByScoreStar(star);
    public override int GetMyDefendScore() => _match.MyDefendScore;
    public override bool ShowDisplayName(PlayerSides side) => side == PlayerSides.DefenderSide;
    public override CardProfession GetCardDeckProfession(PlayerSides side) =>
        side == PlayerSides.MySide ? Player.GetAttackProfession() : _match.Profession;
    public override bool SupportGameMode(GameModeConditions gameMode) =>
        gameMode is GameModeConditions.Any or GameModeConditions.AnyBattle or GameModeConditions.Challenge;

    public override void OnGameStart() => Rexes.AddStat.Invoke("ChallengeStart", []);
    public override void OnGameFinish(bool win) => Rexes.AddStat.Invoke("ChallengeFinish", new() { ["Win"] = win });

    protected override string GetDefenderName() => TextHelper.GetOpponentName(_match.GetPlayerDisplayName(), _match.PlayerId);
    protected override int GetDefenderLevel() => _match.PlayerCharLevel;
    protected override IEnumerable<PlayerPetItem> GetDefenderPets() => _match.PlayerPets ?? [];
}
