using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>How long the adventures of guilds take and what they give.</summary>
[Record("a3fe8b09-ec76-47c7-a804-588ec23c9094"), Singleton]
public partial class GuildAdventureConfig
{
    public int AdventureDurationH;
    public int GameStartDurationH;
    public int OneActionDurationS;
    public int OneActionEndDurationS;
    public GuildAdventureDifficultyConfig ConfigEasy;
    public GuildAdventureDifficultyConfig ConfigNormal;
    public GuildAdventureDifficultyConfig ConfigHard;
    public GuildAdventureDifficultyConfig ConfigVeryHard;
    [Key<ValueLevelUpInfo>] public string RewardAmountByRanking;
    [Key<ValueLevelUpInfo>] public string GoldRewardRate;
}

/// <summary>What one difficulty means.</summary>
[Record("1ce03dee-359f-4a4b-b649-6d8e571bf7c4")]
public partial class GuildAdventureDifficultyConfig
{
    public int MaxTowerStack;
    public int CardLevel;
    public int GoldReward;
    public int DiamondReward;
    public int RingReward;
    public int CardNormalReward;
    public int CardRareReward;
    public int CardEpicReward;
}

/// <summary>Makes a level one of guild adventures.</summary>
[Record("2ec1d202-18f2-4888-bb1b-d49c302a4106")]
public partial class GuildAdventureLevelInfo
{
    public int TowerCount;
}
