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

    public bool IsFull => GuildConfig.Default is { } config && Members.Count >= config.MaxMember;

    /// <summary>Returns the experience that the next level requires, or 0 at the highest level.</summary>
    public int GetExperienceMax() => GuildConfig.Default?.GuildLevelConfigs.GetListItemSafe(GuildLevel)?.Experience ?? 0;

    public GuildBriefInfo MakeBriefInfo() =>
        new() { Id = Id, Name = Name, GuildLevel = GuildLevel, IconKey = IconKey, MemberCount = Members.Count };

    public GuildMemberInfo? GetMember(long memberId) => Members?.Find(member => member?.Id == memberId);
    public bool ContainsPlayer(long playerId) => GetMember(playerId) != null;
    public int GetTitleCount(GuildMemberTitle title) => Members.Count(member => member?.Title == title);

    // Whether one member's title allows an action on another member.
    public bool CanKickGuildMember(long opId, long memberId) =>
        GetMember(opId) is { } op && GetMember(memberId) is { } member && GuildMemberHelper.CanKickGuildMember(op.Title, member.Title);

    public bool CanChangeGuildMemberTitle(long opId, long memberId) =>
        GetMember(opId) is { } op && GetMember(memberId) is { } member && GuildMemberHelper.CanChangeTitle(op.Title, member.Title);

    public bool CanChangeGuildMemberTitle(long opId, long memberId, GuildMemberTitle title) =>
        GetMember(opId) is { } op && GetMember(memberId) is { } member && GuildMemberHelper.CanChangeTitle(op.Title, member.Title, title);

    /// <summary>
    /// Compares two members for a sorted list: first by title, then by rank, the highest first. If both are equal, the
    /// member who joined earlier comes first.
    /// </summary>
    public static int GuildMemberSorter(GuildMemberInfo a, GuildMemberInfo b)
    {
        if (a.Title != b.Title) return b.Title.CompareTo(a.Title);
        return a.Rank != b.Rank ? b.Rank.CompareTo(a.Rank) : a.JoinTime.CompareTo(b.JoinTime);
    }
}

/// <summary>The data of a guild that lists show.</summary>
[Record("cb1af8af-73bb-424c-ad11-ffe1e6b76be9")]
public partial class GuildBriefInfo
{
    public string Id;
    public string Name;
    public int GuildLevel;
    public string IconKey;
    public int MemberCount;
}
