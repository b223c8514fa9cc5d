namespace Tavrik.Model;

/// <summary>The settings that every level has, such as its series, its monsters and its rewards.</summary>
[Record("3fb003b6-def3-4e59-b8a7-5057d5d6c263")]
public partial class LevelBasicInfo
{
    public LevelTypes LevelType;
    public RareValue Rare;
    public LevelDifficulty Diffculty;
    [Key<ChallengeChapterInfo>] public string Chapter;
    [Key<LevelSeries>] public string Series;
    public string Controller;
    [Key<MonsterConfigInfo>] public string MonsterConfig;
    public int MonsterLevelIndex;
    public int FixedSeed;
    public int ScoreStar1;
    public int ScoreStar2;
    public int ScoreStar3;
    public bool ReplayDisabled;
    public bool StepShieldDisabled;
    public bool VitaliltyDisabled;
    public bool AdditionalHotpotDisabled;
    public RewardInfo FirstTimeRewards;
    public int FirstTimeRankReward;
    public ChestQuality FirstTimeChestQuality;
    [Key<RewardPool>] public string FirstTimeExtraReward;
    [Key<RewardPool>] public string Rewards;
    public bool Ads;

    /// <summary>Returns the level's index in its series, or -1 if it isn't part of one.</summary>
    public int GetIndexInSeries() =>
        GetSeriesObject() is { } series && DataStorage.GetDataId(this) is { } id ? series.LevelCaches.IndexOf(id) : -1;
}

[Record("9aa17f09-099a-4631-ba83-2f549cd5d9b4")]
public enum LevelTypes
{
    None, Main, Side, Activity, Chapter,
}

[Record("44cd2f23-c919-41af-b94b-1db6574dc2e0")]
public enum LevelDifficulty
{
    Easy, Normal, Hard, VeryHard,
}

/// <summary>How much stronger a quest makes the monsters of its level.</summary>
[Record("f51fed2e-ee0d-47ea-9a64-cb15b849ab26")]
public enum LevelHeroMode
{
    Normal, Warrior, Hero, Master, God,
}
