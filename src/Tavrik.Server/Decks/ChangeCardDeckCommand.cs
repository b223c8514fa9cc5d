/*
 * Selects the attack and defence decks together. Both must be unlocked, or neither changes.
 */
namespace Tavrik.Server;

sealed class ChangeCardDeckCommand : PlayerCommand<ChangeCardDeck>
{
    protected override void Change(Player player, ChangeCardDeck request)
    {
        Require(player.HasCardDeck(request.AttackCardDeck) && player.HasCardDeck(request.DefendCardDeck), TavrikStatusCode.NotAllowed);
        player.ChangeCardDeck(request.AttackCardDeck, request.DefendCardDeck);
    }
}
