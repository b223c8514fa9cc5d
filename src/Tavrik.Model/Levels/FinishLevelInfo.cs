namespace Tavrik.Model;

/// <summary>How a game ended; every settlement sends it.</summary>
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

    /// <summary>A lost or quit game has cleared nothing.</summary>
    public bool IsWon => !Cancelled && (TargetCleared || TowerCleared);

    public LevelChallengeInfo? GetLevelChallengeObject() => DataStorage.GetObject<LevelChallengeInfo>(LevelKey);

    /// <summary>The part of the defender's score won by the steps left and the pets defeated.</summary>
    public int GetScoreFromDefender(int defenderScore)
    {
        if (StepRest < 0 || DefeatedDefendPets == null || BattleConfig.Default is not { } battle) return 0;
        return (int)(battle.StepBonusScoreRate * defenderScore * StepRest)
            + (int)(battle.PetDefeatedScoreRate * defenderScore * DefeatedDefendPets.Count);
    }
}
