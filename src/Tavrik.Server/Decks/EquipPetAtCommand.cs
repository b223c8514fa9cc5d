/*
 * Puts a pet that the player owns into a deck, if level and position allow it.
 */
namespace Tavrik.Server;

sealed class EquipPetAtCommand : PlayerCommand<EquipPetAt>
{
    protected override void Change(Player player, EquipPetAt request)
    {
        // This also ensures that the deck exists, which the lookup below relies on.
        Require(player.HasCardDeck(request.CardDeck), TavrikStatusCode.NotAllowed);
        Require(player.GetPetItem(request.Key) != null, TavrikStatusCode.PetNotFound);
        Require(player.CanEquipPet(request.Key), TavrikStatusCode.NotEnoughCharacterLevel);
        Require(player.CanEquipPetAt(request.Key, request.CardDeck, request.Index), TavrikStatusCode.PetPositionInvalid);
        // A pet that is already in the deck only changes places.
        if (!player.GetCardDeck(request.CardDeck)!.Cards.Contains(request.Key)) player.Stats.PetEquipTimes++;
        // Must follow the count above, which looks at the deck before the change.
        player.EquipPetAt(request.Key, request.CardDeck, request.Index);
    }
}
