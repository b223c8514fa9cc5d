namespace Tavrik.Server;

/// <summary>Returns the code with which the player can invite a friend into their guild.</summary>
sealed class GetGuildInvitationCodeCommand : PlayerCommand<GetGuildInvitationCode, GetInvitationCodeResult>
{
    protected override GetInvitationCodeResult Execute(Player player, GetGuildInvitationCode request)
    {
        Require(SocialConfig.Default is { SocialShareEnabled: true }, TavrikStatusCode.SystemNotOpen);
        return new() { Code = Context.Invitations.GetGuildCode(player.PlayerId, Context.Guilds.GetOf(player.PlayerId).Id) };
    }
}
