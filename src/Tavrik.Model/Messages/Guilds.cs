/*
 * Defines the messages for finding, joining and running a guild. Recommendations and searches
 * share one reply type, and so do creating and joining. Requests that manage the guild are
 * answered by EmptyResult, while the state of the guild and of the player in it has two
 * notifications.
 */
using Tavrik.GuildModel;
using Tavrik.Model;

namespace Tavrik.Protocol;

[Record("7331c5ff-7fc6-4138-a6b8-334530cc3c4e"), Request<GetRecommendedGuildsResult>]
public partial class GetRecommendedGuilds;

[Record("be55145e-f57f-4c0c-b9c2-4cdcb095bcaa"), Request<GetRecommendedGuildsResult>]
public partial class SearchGuild
{
    public string Keyword;
}

[Record("116ab397-41ec-451f-8ceb-aebde64b55a5")]
public partial class GetRecommendedGuildsResult
{
    /// <summary>
    /// Starts as an empty list, so a search without a match can be answered without setting it.
    /// </summary>
    public List<GuildBriefInfo> Guilds = [];
}

[Record("c29d898b-565b-421b-b7f3-1ac930708dcb"), Request<GetGuildDataResult>]
public partial class GetGuildData
{
    public string GuildId;
}

[Record("53be449e-5c49-4ad2-90da-ce66101c77af")]
public partial class GetGuildDataResult
{
    public GuildData Guild;
}

[Record("89ce1dc2-81ea-4dc8-ac1c-354a8dc821a5"), Request<GuildLocationResult>]
public partial class CreateGuild
{
    public string Name;
    public string Description;
    public int MinRankIndex; // the index of the rank that new members need
    public string FlagKey;
}

[Record("e27e8d6a-2e83-4057-b9e4-98fa726ab2d5"), Request<GuildLocationResult>]
public partial class JoinGuild
{
    public string GuildId;
}

[Record("48595aa3-f9f1-4b35-adcc-a77bbc3a110f")]
public partial class GuildLocationResult
{
    /// <summary>
    /// With GuildPort, the address at which the guild is hosted. Creating and joining both return
    /// it, so the client can handle the two replies alike.
    /// </summary>
    public string GuildIP;
    public int GuildPort;
}

[Record("feca5802-219f-48b8-bd52-98c11467c735"), Request<EmptyResult>]
public partial class EditGuild
{
    public string Description;
    public int MinRankIndex;
    public string FlagKey;
}

[Record("faa81e8d-70f6-439e-b28d-57af69dd0499"), Request<EmptyResult>]
public partial class RequestUpdateGuild
{
    public string Name;
    public string Description;
}

[Record("86e44789-1fec-4dc2-848a-eb2252104220"), Request<EmptyResult>]
public partial class ExitGuild;

[Record("e685f842-4d6e-4d9f-9a48-40e796ba14d7"), Request<EmptyResult>]
public partial class KickGuildMember
{
    public long MemberId;
}

[Record("6fe0669d-aff4-47d7-b484-48db3fda8d5b"), Request<EmptyResult>]
public partial class ChangeGuildMemberTitle
{
    public long MemberId;
    public GuildMemberTitle Title;
}

[Record("287fe831-d6c3-4fd6-858e-d3e92b59e03a"), Request<ClaimGuildWeeklyRewardResult>]
public partial class ClaimGuildWeeklyReward
{
    public PlayerGuildRewardTypes RewardType;
}

[Record("dcf03117-2dc4-4504-9e69-a424e9c2b9bb")]
public partial class ClaimGuildWeeklyRewardResult
{
    public RewardInfo Reward;
}

/// <summary>The player's guild. Guild is null if the player has left it.</summary>
[Record("172572e9-49ac-4ce2-92ff-d85117ac1345"), Notification]
public partial class GuildDataNotify
{
    /// <summary>
    /// A receiver has to check for null before it reads the guild, and take null as the signal to
    /// drop the one it holds.
    /// </summary>
    public GuildData Guild;
}

[Record("fc81d730-6c68-4fcd-a5cb-11aee0219767"), Notification]
public partial class PlayerGuildDataNotify
{
    public PlayerGuildData Data;
}
