/*
 * Checks that the target belongs to the player's guild and that the player may give the title,
 * then sets it and announces the guild. Every check comes before the first change, so a refused
 * request leaves all titles as they were.
 */
using Tavrik.GuildModel;

namespace Tavrik.Server;

/// <summary>Changes another member's title. A captain who appoints a successor becomes an ordinary member.</summary>
sealed class ChangeGuildMemberTitleCommand : PlayerCommand<ChangeGuildMemberTitle>
{
    protected override void Change(Player player, ChangeGuildMemberTitle request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        Require(guild.ContainsPlayer(request.MemberId), TavrikStatusCode.NotHasUser);
        Require(guild.CanChangeGuildMemberTitle(player.PlayerId, request.MemberId, request.Title), TavrikStatusCode.InsufficientGuildTitle);
        // The captaincy changes hands, so no maximum is checked here.
        if (request.Title == GuildMemberTitle.Captain) guild.GetMember(player.PlayerId)!.Title = GuildMemberTitle.Member;
        else
        {
            // With a maximum of 2, a third holder is refused.
            var most = GuildMemberHelper.GetTitleNumberMax(request.Title);
            Require(guild.GetTitleCount(request.Title) < most, TavrikStatusCode.GuildTitleExceeded);
        }
        Guilds.SetTitle(guild, guild.GetMember(request.MemberId)!, request.Title);
        Context.Guilds.Announce(guild);
    }
}
