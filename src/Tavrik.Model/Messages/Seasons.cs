/*
 * Claims season rewards, for one level or from the season chest, and notifies the client of the
 * player's season data. Both claims are answered with a RewardInfo alone, without the season's new
 * state.
 */
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("d8f0206e-5c89-4158-a933-d09e01a846a6"), Request<ClaimSeasonLevelRewardResult>]
public partial class ClaimSeasonLevelReward
{
    public int Level; // counted from 1
    public bool ItemEx; // claims the extra reward of the level
}

[Record("515e0e28-1682-4141-8961-516d4e83943b")]
public partial class ClaimSeasonLevelRewardResult
{
    public RewardInfo Reward;
}

[Record("2d1c3086-209d-42f3-b43e-65ea848a638d"), Request<ClaimSeasonChestRewardResult>]
public partial class ClaimSeasonChestReward
{
    public bool Ads;
}

[Record("d3964e7c-380b-4cdb-9fbf-dd24d8695cb2")]
public partial class ClaimSeasonChestRewardResult
{
    public RewardInfo Reward;
}

[Record("7eade3bb-7eed-4fc9-9fb8-0e1d144c7464"), Notification]
public partial class SeasonDataNotify
{
    /// <summary>
    /// Holds a full PlayerSeasonData, not just the value that changed.
    /// </summary>
    public PlayerSeasonData Data;
}
