/*
 * Removes a member from the requester's own guild if membership, title and the current adventure
 * allow it.
 */
namespace Tavrik.Server;

sealed class KickGuildMemberCommand : PlayerCommand<KickGuildMember>
{
    protected override void Change(Player player, KickGuildMember request)
    {
        var guild = Context.Guilds.GetOf(player.PlayerId);
        Require(guild.ContainsPlayer(request.MemberId), TavrikStatusCode.NotHasUser);
        Require(guild.CanKickGuildMember(player.PlayerId, request.MemberId), TavrikStatusCode.InsufficientGuildTitle);
        Require(guild.GuildAdventure.GetPlayingPlayerId(Now) != request.MemberId, TavrikStatusCode.GuildMemberInAction);
        // RemoveMember itself updates the remaining members and the kicked player, so no Announce
        // follows.
        Context.Guilds.RemoveMember(guild, request.MemberId);
    }
}
