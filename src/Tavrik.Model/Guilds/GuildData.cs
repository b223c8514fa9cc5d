namespace Tavrik.GuildModel;

/// <summary>A guild with its members and its adventure.</summary>
[Record("273dfc0f-0fdf-47ea-9996-cfb637beb479")]
public partial class GuildData
{
    public string Id;
    public string GuildServerId;
    public string Name;
    public string Description;
    public string IconKey;
    public string Announcement;
    public int Experience;
    public int GuildLevel;
    public int MinRank;
    public int MinRankIndex;
    public List<GuildMemberInfo> Members = [];
    public DateTime CreateTime;
    public DateTime UpdateTime;
    public DateTime ContributionResetTime;
    public GuildAdventureInfo GuildAdventure;
}

/// <summary>A guild, as lists show it.</summary>
[Record("cb1af8af-73bb-424c-ad11-ffe1e6b76be9")]
public partial class GuildBriefInfo
{
    public string Id;
    public string Name;
    public int GuildLevel;
    public string IconKey;
    public int MemberCount;
}
