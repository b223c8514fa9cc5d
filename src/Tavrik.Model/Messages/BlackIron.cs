/*
 * Defines the two exchanges of a black-iron game. The start request names no level, so the client
 * has to wait for LevelKey in the reply before it can play. After a win it sends the finish
 * request, whose reply brings the rating and the rewards.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

/// <summary>Starts the black-iron activity. The server picks the level.</summary>
[Record("da324d1e-371b-4d67-936d-09e1461a2060"), Request<StartBlackIronActivityResult>]
public partial class StartBlackIronActivity
{
    public bool ConsumeDiamond;
    public string GameResVersion;
}

[Record("973ee2f9-9230-4d24-9671-3afb6f21b751")]
public partial class StartBlackIronActivityResult
{
    public int VitalityConsumed;
    [Key<SideLevelInfo>] public string LevelKey;
}

/// <summary>Reports a won game. The client doesn't report lost ones.</summary>
[Record("73969885-2aa4-4f9a-b227-3c349a1bc577"), Request<FinishBlackIronActivityResult>]
public partial class FinishBlackIronActivity
{
    /// <summary>
    /// The message has no level key beside this.
    /// </summary>
    public FinishLevelInfo Info;
}

[Record("af02ceb8-0fb8-45a3-a86e-89cdf52fa5f8")]
public partial class FinishBlackIronActivityResult
{
    public int Duration;
    public int Star;
    public RewardInfo Rewards;
    public int StarAdd;
    public int RankAdd;
    public string GameResVersion;
    public bool ServerStopping;
}
