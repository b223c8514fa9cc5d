/*
 * Defines the steps of a guild adventure: start it at a difficulty, enter it, report a finished
 * level and claim the reward. Starting returns no data, so the end time is known only from the
 * reply to entering.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("8d2cbb6f-66e1-4e57-883f-a5128e2af5c9"), Request<StartGuildAdventureResult>]
public partial class StartGuildAdventure
{
    public LevelDifficulty Difficulty;
}

[Record("6cdaf737-051e-4a25-83e7-626671125dd7")]
public partial class StartGuildAdventureResult;

[Record("53394527-6803-4f1d-8f32-e4b1e580a789"), Request<EnterGuildAdventureResult>]
public partial class EnterGuildAdventure;

[Record("b4f3debd-79c0-4e53-9c76-0f12014fa0f6")]
public partial class EnterGuildAdventureResult
{
    public DateTime CurrentEndTime;
}

[Record("2c6db119-d2c5-4db2-ba43-f923b3d03bf1"), Request<FinishGuildAdventureResult>]
public partial class FinishGuildAdventure
{
    public FinishLevelInfo Info;
}

[Record("4aacf35d-b002-41df-a6d9-018b576de877")]
public partial class FinishGuildAdventureResult
{
    public int Star;
    public int StarAdd;
    public int RankAdd;
    public string GameResVersion;
    public bool ServerStopping;
    /// <summary>
    /// Rewards for the finished level. The reward of the adventure is separate and comes with
    /// ClaimGuildAdventureRewardResult.
    /// </summary>
    public RewardInfo Rewards;
}

[Record("30415823-7f31-4bc6-a5b3-a378b9cf7500"), Request<ClaimGuildAdventureRewardResult>]
public partial class ClaimGuildAdventureReward;

[Record("b74384c7-b1b5-4172-8a3b-df686f1add5b")]
public partial class ClaimGuildAdventureRewardResult
{
    public RewardInfo Reward;
}
