using Tavrik.Model;

namespace Tavrik.GuildModel;

/// <summary>The settings of guilds, such as their limits, their levels and the points for each activity.</summary>
[Record("b4376d16-dee4-40f0-b734-4d5669f00683"), Singleton]
public partial class GuildConfig
{
    public int GuildNameLengthMin;
    public int GuildNameLengthMax;
    public int GuildDescLengthMax;
    public int MaxMember;
    public List<GuildLevelConfig> GuildLevelConfigs = [];
    public List<string> GuildFlags = [];
    public int PointChallenge;
    public int PointChallengeStar3;
    public int PointResIsland;
    public int PointNormalLevel;
    public int PointSoloAdventure;
    public int PointBlackIronDefense;
    public int PointDailyOffer;
    public int PointWeeklyOffer;
    public int MaxPoint;
    public float GuildExpRate;
    public int TitleMaxViceCaptain;
    public int TitleMaxManager;
    public int ServerEvictTimeSpanM;
    public int ServerReloadTimeSpanS;
    public int ClientReloadTimeSpanS;

    /// <summary>Returns the content of the weekly chest. It grows with the levels of the player and the guild.</summary>
    public static RewardPoolEx? GetGuildWeeklyChestRewardPool(int charLevel, int guildLevel) =>
        QuorlGameConfig.Default?.GetRingChestRewardPool(charLevel + guildLevel - 1);
}

/// <summary>The experience that a guild level requires.</summary>
[Record("780a4fb8-5a20-4d96-adab-c0765e9d93da")]
public partial class GuildLevelConfig
{
    public int Experience;
}
