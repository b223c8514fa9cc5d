namespace Tavrik.Server;

/// <summary>Gives the player further cards of a pet that they have shown to their friends, once for each pet.</summary>
sealed class SocialShareNewCardCommand : PlayerCommand<SocialShareNewCard, SocialShareNewCardResult>
{
    protected override SocialShareNewCardResult Execute(Player player, SocialShareNewCard request)
    {
        Require(SocialConfig.Default is { SocialShareEnabled: true }, TavrikStatusCode.SystemNotOpen);
        var pet = player.GetPetItem(request.Card);
        Require(pet != null, TavrikStatusCode.PetNotFound);
        Require(!pet.SocialSharedNewCard, TavrikStatusCode.CardIsSocialShared);
        var cards = pet.GetPetObject() is { SocialAdditionCardEnabled: true } ? pet.GetSocialShareRewardCountNew() : 0;
        Require(cards > 0, TavrikStatusCode.NotAllowed);

        pet.SocialSharedNewCard = true;
        return new() { Reward = player.GiveCards(pet.Pet, cards) };
    }
}
