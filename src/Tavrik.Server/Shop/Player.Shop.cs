namespace Tavrik.Server;

partial class Player
{
    const int CardsOnOffer = 8, StrengtheningsOnOffer = 4;

    /// <summary>Returns the position of the offer for a pet, or -1.</summary>
    public static int FindOffer(List<ShopCardItem> offers, string pet) =>
        string.IsNullOrEmpty(pet) ? -1 : offers.FindIndex(offer => offer?.Card == pet);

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
        var offered = pets.Take(CardsOnOffer).OrderBy(pet => DataStorage.GetObject<PetInfo>(pet)?.Rare);
        Offer(offered, Data.ShopCardItems, UpdateShopCardItem);
    }

    /// <summary>Offers to strengthen some of the player's pets for gold.</summary>
    void OfferStrengthenings()
    {
        var pets = Data.Pets.Select(pet => pet.Pet).ToArray();
        pets.Shuffle(Random);
        Offer(pets.Take(StrengtheningsOnOffer), Data.ShopCardStrengthen, UpdateShopCardStrengthen);
    }

    static void Offer(IEnumerable<string> pets, List<ShopCardItem> offers, Action<int, ShopCardItem> update)
    {
        var offered = pets.ToList();
        // Slots that are left over from a longer list are emptied.
        for (var i = 0; i < Math.Max(offered.Count, offers.Count); i++) update(i, new() { Card = offered.GetListItemSafe(i)! });
    }
}
