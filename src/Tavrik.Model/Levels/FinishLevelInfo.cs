namespace Tavrik.Model;

/// <summary>The result of a game, which the client reports in all game modes.</summary>
[Record("6b57bc19-574a-47bf-bb58-b3618364df08")]
public partial class FinishLevelInfo
{
    [Key<LevelBasicInfo>] public string LevelKey;
    public int StepUsed;
    public bool TargetCleared;
    public bool TowerCleared;
    public bool Cancelled;
    public int Score;
    public int MaxCombo;
    public int TargetRests;
    public int StepRest;
    public int TowerCount;
    public List<string> OnStageAttackPets = [];
    public List<string> OnStageDefendPets = [];
    public List<string> DefeatedAttackPets = [];
    public List<string> DefeatedDefendPets = [];
    public List<PlayerDefenseTowerItem> Towers = [];
    public ReplayInfo Record;
    public LevelStats Stats;
    public int AdsRespawn;
    public bool IsDebugging;

    /// <summary>Whether the player has won. A cancelled game counts as lost.</summary>
    public bool IsWon => !Cancelled && (TargetCleared || TowerCleared);

    public LevelChallengeInfo? GetLevelChallengeObject() => DataStorage.GetObject<LevelChallengeInfo>(LevelKey);

    /// <summary>Returns the points for the remaining steps and the defeated pets. They are parts of the defender's score.</summary>
    public int GetScoreFromDefender(int defenderScore)
    {
        if (StepRest < 0 || DefeatedDefendPets == null || BattleConfig.Default is not { } battle) return 0;
        return (int)(battle.StepBonusScoreRate * defenderScore * StepRest)
            + (int)(battle.PetDefeatedScoreRate * defenderScore * DefeatedDefendPets.Count);
    }
}
