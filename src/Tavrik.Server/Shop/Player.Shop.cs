namespace Tavrik.Server;

partial class Player
{
    const int CardsOnOffer = 8;

    /// <summary>Some of the pets that the player has or could have, the common ones first.</summary>
    void OfferCards()
    {
        var pets = PetInfo.GetPetsByCharacterLevel(Data.CharacterLevel).Where(PetInfo.IsUnlockableInCommonChest)
            .Union(Data.Pets.Select(pet => pet.Pet)).ToArray();
        pets.Shuffle(Random);
        var offer = pets.Take(CardsOnOffer).OrderBy(pet => DataStorage.GetObject<PetInfo>(pet)?.Rare).ToList();
        // A place that nothing takes any more is empty.
        for (var i = 0; i < Math.Max(offer.Count, Data.ShopCardItems.Count); i++)
            UpdateShopCardItem(i, new() { Card = offer.GetListItemSafe(i)! });
    }
}
