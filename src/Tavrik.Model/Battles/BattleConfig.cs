namespace Tavrik.Model;

/// <summary>What battles between players give and how long they take.</summary>
[Record("0f59d417-d6ec-4066-b4c0-1b3f40f709e3"), Singleton]
public partial class BattleConfig
{
    [Key<ValueLevelUpInfo>] public string CoreRateConfig;
    public BattleStarConfig Star1Config;
    public BattleStarConfig Star2Config;
    public BattleStarConfig Star3Config;
    public List<RankConfig> RankConfigs = [];
    public int MaxRank;
    public int HighRankResetAt;
    public int DiamondPerRank100;
    public int ChapterRangeInRank;
    public int LevelMaxScore;
    public int RankRangeUp;
    public int RankRangeDown;
    [Key<ValueLevelUpInfo>] public string GoldLevelOffsetDown;
    [Key<ValueLevelUpInfo>] public string GoldLevelOffsetUp;
    [Key<ValueLevelUpInfo>] public string RingLevelOffsetDown;
    [Key<ValueLevelUpInfo>] public string RingLevelOffsetUp;
    [Key<ValueLevelUpInfo>] public string RankAddLevelDown;
    [Key<ValueLevelUpInfo>] public string RankAddLevelUp;
    public float GoldProtectionRate;
    public float GoldProtectionRateMax;
    public float RingProtectionRate;
    public float RingProtectionRateMax;
    public bool GoldPickUpEnabled;
    public bool RingPickUpEnabled;
    public bool DisableTutorialProtection;
    public bool DisableBattleProtectingTime;
    public bool BoardPreview;
    public bool ExDefendHpEnabled;
    public int ProtectedTimesInARow;
    public int ProtectedInARowDiamond;
    public float ProtectedScoreDecreaseRate;
    public int GamePlayTimeInitial;
    public int GamePlayTimeStep;
    public int GamePlayTimeStepExtra;
    public int RevengeTimeLimit;
    public float PetDefeatedScoreRate;
    public float StepBonusScoreRate;
    public float DefendScoreIncrRateA;
    public float DefendScoreIncrRateD;
    public float DefendStrengthenPetRingRate;
    public LobsterRewardConfig LobsterReward;
    public float StrengthenEffectRate;
}

/// <summary>What one of the three stars needs and gives.</summary>
[Record("ac596375-36f2-495c-adec-c6ac7fefb221")]
public partial class BattleStarConfig
{
    public float ScoreRate;
    public float GoldRate;
    public float RingRate;
    public float RankRate;
    public int ProtectingTime;
}
