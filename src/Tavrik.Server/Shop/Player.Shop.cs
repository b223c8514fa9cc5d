namespace Tavrik.Server;

partial class Player
{
    const int CardsOnOffer = 8;

    /// <summary>
    /// Offers cards of random pets that the player has or can get, the most common ones first. Pets at their highest level
    /// are left out, because their cards have no use.
    /// </summary>
    void OfferCards()
    {
        var pets = PetInfo.GetPetsByCharacterLevel(Data.CharacterLevel).Where(PetInfo.IsUnlockableInCommonChest)
            .Union(Data.Pets.Select(pet => pet.Pet))
            .Where(pet => GetPetItem(pet) is not { } own || own.GetNextLevel() != null).ToArray();
        pets.Shuffle(Random);
        var offer = pets.Take(CardsOnOffer).OrderBy(pet => DataStorage.GetObject<PetInfo>(pet)?.Rare).ToList();
        // Slots that are left over from a longer list are emptied.
        for (var i = 0; i < Math.Max(offer.Count, Data.ShopCardItems.Count); i++)
            UpdateShopCardItem(i, new() { Card = offer.GetListItemSafe(i)! });
    }
}
