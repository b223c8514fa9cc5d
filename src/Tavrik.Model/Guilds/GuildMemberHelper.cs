namespace Tavrik.GuildModel;

/// <summary>The rights that members have because of their title.</summary>
public static class GuildMemberHelper
{
    public static bool CanKickGuildMember(GuildMemberTitle op, GuildMemberTitle member) => Outranks(op, member);

    public static bool CanStartGuildAdventure(GuildMemberTitle op) => Outranks(op, GuildMemberTitle.Member);

    /// <summary>Whether a member can change the title of another one at all.</summary>
    public static bool CanChangeTitle(GuildMemberTitle op, GuildMemberTitle member) =>
        op >= GuildMemberTitle.ViceCaptain && Outranks(op, member);

    /// <summary>
    /// Whether a member can give another one the title <paramref name="to"/>. Captains can give any title, even their
    /// own. Vice captains can only give lower titles.
    /// </summary>
    public static bool CanChangeTitle(GuildMemberTitle op, GuildMemberTitle member, GuildMemberTitle to) =>
        to != member && Enum.IsDefined(to) && CanChangeTitle(op, member) && (op == GuildMemberTitle.Captain || Outranks(op, to));

    /// <summary>Returns the maximum number of members with a title.</summary>
    public static int GetTitleNumberMax(GuildMemberTitle title) => title switch
    {
        GuildMemberTitle.Member => GuildConfig.Default?.MaxMember ?? 0,
        GuildMemberTitle.Manager => GuildConfig.Default?.TitleMaxManager ?? 0,
        GuildMemberTitle.ViceCaptain => GuildConfig.Default?.TitleMaxViceCaptain ?? 0,
        GuildMemberTitle.Captain => 1,
        _ => 0,
    };

    static bool Outranks(GuildMemberTitle op, GuildMemberTitle member) => Enum.IsDefined(op) && Enum.IsDefined(member) && op > member;
}
