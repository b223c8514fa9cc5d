namespace Tavrik.Server;

sealed class EquipPetAtCommand : PlayerCommand<EquipPetAt>
{
    protected override void Change(Player player, EquipPetAt request)
    {
        Require(player.HasCardDeck(request.CardDeck), TavrikStatusCode.NotAllowed);
        Require(player.GetPetItem(request.Key) != null, TavrikStatusCode.PetNotFound);
        Require(player.CanEquipPet(request.Key), TavrikStatusCode.NotEnoughCharacterLevel);
        Require(player.CanEquipPetAt(request.Key, request.CardDeck, request.Index), TavrikStatusCode.PetPositionInvalid);
        player.EquipPetAt(request.Key, request.CardDeck, request.Index);
    }
}
