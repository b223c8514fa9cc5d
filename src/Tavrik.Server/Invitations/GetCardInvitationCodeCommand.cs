namespace Tavrik.Server;

/// <summary>Returns the code with which the player can invite a friend. It brings both of them cards of the pet.</summary>
sealed class GetCardInvitationCodeCommand : PlayerCommand<GetCardInvitationCode, GetInvitationCodeResult>
{
    protected override GetInvitationCodeResult Execute(Player player, GetCardInvitationCode request)
    {
        Require(SocialConfig.Default is { SocialShareEnabled: true }, TavrikStatusCode.SystemNotOpen);
        var pet = player.GetPetItem(request.Card);
        Require(pet != null, TavrikStatusCode.PetNotFound);
        Require(!pet.SocialInvited, TavrikStatusCode.CardIsSocialShared);
        var cards = pet.GetPetObject() is { SocialAdditionCardEnabled: true } ? pet.GetSocialInviteRewardCount() : 0;
        Require(cards > 0, TavrikStatusCode.NotAllowed);
        return new() { Code = Context.Invitations.GetPetCode(player.PlayerId, pet.Pet) };
    }
}
