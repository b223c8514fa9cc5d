/*
 * Redeems an invitation code in one of two ways. Execute checks the code, enters the player as
 * invitee and lets the guild id choose: an empty one leads to ShareCards, any other to JoinGuild.
 * Each path makes its own checks, and Use stores the invitee only after they have passed.
 */
namespace Tavrik.Server;

/// <summary>
/// Accepts a friend's invitation. It brings either a card for the player and further ones for the friend, or the player
/// into the friend's guild.
/// </summary>
sealed class GetInvitationRewardCommand : PlayerCommand<GetInvitationReward, GetInvitationRewardResult>
{
    protected override GetInvitationRewardResult Execute(Player player, GetInvitationReward request)
    {
        Require(SocialConfig.Default is { SocialShareEnabled: true }, TavrikStatusCode.SystemNotOpen);
        var invitation = Context.Invitations.Find(request.Code);
        Require(invitation != null, TavrikStatusCode.InvitationNotExist);
        Require(invitation.Invitee == 0, TavrikStatusCode.InvitationCodeUsed);
        Require(invitation.Inviter != player.PlayerId, TavrikStatusCode.NotAllowed);

        invitation.Invitee = player.PlayerId;
        RewardInfo? reward = null;
        if (invitation.RequestGuildId == "") reward = ShareCards(player, invitation);
        else JoinGuild(player, invitation);
        // Only the invitee is written to the table; the claimed flags set in ShareCards just
        // travel in the reply.
        Context.Invitations.Use(invitation);
        return new() { Data = invitation, Reward = reward! };
    }

    RewardInfo ShareCards(Player player, InvitationCodeData invitation)
    {
        // Has to run before Use, which would make this very invitation count. The limit is per
        // friend, whatever the pet.
        Require(!Context.Invitations.HasGivenCard(invitation.Inviter, player.PlayerId), TavrikStatusCode.NotAllowed);
        var friend = Context.Players.Get(invitation.Inviter);
        var pet = friend.GetPetItem(invitation.RequestPet);
        Require(pet?.GetPetObject() != null, TavrikStatusCode.InvitationNotExist);
        var cards = pet.GetSocialInviteRewardCount();
        pet.SocialInvited = invitation.InviterClaimed = invitation.InviteeClaimed = true;
        friend.GiveCards(pet.Pet, cards);
        return player.GiveCards(pet.Pet, 1);
    }

    void JoinGuild(Player player, InvitationCodeData invitation)
    {
        // The inviter must still belong to the code's guild. If they have none, null doesn't equal
        // the id and the code is refused.
        Require(Context.Guilds.FindOf(invitation.Inviter)?.Id == invitation.RequestGuildId, TavrikStatusCode.InvitationNotExist);
        JoinGuildCommand.Join(Context.Guilds, player, invitation.RequestGuildId);
    }
}
