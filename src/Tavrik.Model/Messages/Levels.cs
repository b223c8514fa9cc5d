using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("9a6914f5-0908-4e70-9f5f-236d4d3b4aac"), Request<StartLevelResult>]
public partial class StartLevel
{
    [Key<LevelBasicInfo>] public string LevelKey;
    public bool ConsumeDiamond; // pays for missing vitality
    public string GameResVersion;
}

[Record("ef51b084-57f2-4761-a0f4-8d55fceac7e3")]
public partial class StartLevelResult
{
    public int VitalityConsumed;
}

/// <summary>Reports the end of a level, whether it was won, lost or given up.</summary>
[Record("2d82f791-870e-4873-90a5-3ff07682a9b3"), Request<FinishLevelResult>]
public partial class FinishLevel
{
    public FinishLevelInfo Info;
}

[Record("9316a2dc-e939-4617-b115-31d80abc3144")]
public partial class FinishLevelResult
{
    public int Duration;
    public int Star;
    public RewardInfo Rewards;
    public RewardInfo SeriesRewards;
    public int StarAdd;
    public int RankAdd;
    public string GameResVersion;
    public bool ServerStopping;
}

/// <summary>Claims the additional reward of a won level, after the player has watched an advertisement.</summary>
[Record("8a580269-fa78-46c8-9257-3d18bb9bd658"), Request<AdsClaimExLevelRewardResult>]
public partial class AdsClaimExLevelReward
{
    [Key<LevelBasicInfo>] public string LevelKey;
}

[Record("0c6d452c-e97f-476e-90f0-c32522b085a9")]
public partial class AdsClaimExLevelRewardResult
{
    public RewardInfo Rewards;
}

[Record("12516330-aa42-4540-a74a-7fed8d9a26eb"), Request<ClaimStoryRewardResult>]
public partial class ClaimStoryReward
{
    public string RewardKey;
}

[Record("5f3a50d9-acc1-4c32-82df-b7e1c2c3edee")]
public partial class ClaimStoryRewardResult
{
    public RewardInfo Rewards;
}

[Record("0b9652dc-ba88-4bad-86d8-44f1f9f14203"), Notification]
public partial class StoryRewardUpdateNotify
{
    public string RewardKey;
    public bool IsClaimed;
}

/// <summary>A level has opened.</summary>
[Record("355b379f-71da-4fd9-a0e2-4482f0cfdd5d"), Notification]
public partial class LevelAddNotify
{
    [Key<LevelBasicInfo>] public string Key;
}

[Record("fb5ab427-75f6-489e-9f25-b42ca3aae335"), Notification]
public partial class LevelStateNotify
{
    public PlayerLevelItem Item;
}

/// <summary>The level or battle that the player is playing, and the end of its time.</summary>
[Record("93de9e1d-4289-42e5-b927-2e0a68d4f84b"), Notification]
public partial class LevelPlayingStateNotify
{
    [Key<LevelBasicInfo>] public string CurrentLevel;
    public DateTime StartTime;
    public bool IsLevelStarted;
    public bool IsBattleStarted;
    public DateTime PlayingEndTime;
}

/// <summary>Requests recorded games of other players in a level.</summary>
[Record("8f54a290-cc1d-4c0e-aa31-5e43257f3424"), Request<GetReplayResult>]
public partial class GetReplay
{
    [Key<LevelBasicInfo>] public string LevelKey;
}

[Record("33650b5f-69d6-4946-9f0c-171d0b2b5031")]
public partial class GetReplayResult
{
    public PlayerReplayData Replay;
}
