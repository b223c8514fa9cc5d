namespace Tavrik.Model;

/// <summary>The settings of the solo adventures, with their levels, times and rewards.</summary>
[Record("04363072-89de-4776-b928-ed2fe9dd53c9"), Singleton]
public partial class SoloAdventureConfig
{
    public List<string> Levels = [];
    public int StepCount;
    public int MaxCount;
    public float RefreshTimeSpanM;
    public float DurationH;
    public ActivityRewardConfig CommonRewards;
    public LobsterRewardConfig LobsterReward;
    public List<CurrencyTypes> ExCurrencies = [];
    public int ExCurrencyMin;
    public int ExCurrencyMax;
}

/// <summary>The additional settings of a level that is used for solo adventures.</summary>
[Record("b0919ee0-d0e3-4b69-afa3-1768e9176abd")]
public partial class AdventureLevelInfo
{
    /// <summary>The monsters for each rank level. The last ones are also for all higher levels.</summary>
    public List<string> MonsterConfig = [];
    public int ScoreBase;
    [Key<ValueLevelUpInfo>] public string ScoreLevelUp;
    public float TowerRate;

    /// <summary>Returns the key of the monsters at a rank level, which is counted from 0 here, or null if there are none.</summary>
    public string? GetMonsters(int lvUp) =>
        MonsterConfig.Count == 0 ? null : MonsterConfig[Math.Clamp(lvUp, 0, MonsterConfig.Count - 1)];

    /// <summary>Returns the score to reach. It grows with the player's rank level, which is counted from 0 here.</summary>
    public int GetScore(int lvUp) => GetScoreLevelUpObject() is { } table ? (int)(table.GetValue(lvUp) * ScoreBase) : ScoreBase;
}

/// <summary>An adventure that a player can start until it expires.</summary>
[Record("ab028e58-9779-4c11-b905-682c31972f4c")]
public partial class PlayerSoloAdventureItem
{
    [Key<AdventureLevelInfo>] public string Level;
    [Key<MonsterConfigInfo>] public string Monster;
    public int DifficluteValue;
    public DateTime FinishTime;
}
