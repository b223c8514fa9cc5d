namespace Tavrik.GuildModel;

/// <summary>What a title allows.</summary>
public static class GuildMemberHelper
{
    public static bool CanKickGuildMember(GuildMemberTitle op, GuildMemberTitle member) => Outranks(op, member);

    public static bool CanStartGuildAdventure(GuildMemberTitle op) => Outranks(op, GuildMemberTitle.Member);

    /// <summary>Whether the title allows any change of the other one's.</summary>
    public static bool CanChangeTitle(GuildMemberTitle op, GuildMemberTitle member) =>
        op >= GuildMemberTitle.ViceCaptain && Outranks(op, member);

    /// <summary>A captain gives others any title, his own included; a vice captain only those below him.</summary>
    public static bool CanChangeTitle(GuildMemberTitle op, GuildMemberTitle member, GuildMemberTitle to) =>
        to != member && Enum.IsDefined(to) && CanChangeTitle(op, member) && (op == GuildMemberTitle.Captain || Outranks(op, to));

    /// <summary>How many members may have the title.</summary>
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
