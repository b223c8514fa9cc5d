/*
 * Keeps the pets in two places that have to agree: the list in the record, and _pets, which finds
 * a pet by its key and is rebuilt when a record is loaded. EnsurePetItem adds a new pet to both.
 * The update methods all end in UpdatePetItem(PetItemNotify), which copies the values, raises
 * PetUpdated and publishes the pet under its key.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The pets that the player owns.
partial class GameDataCache
{
    public readonly VuzEventHandle<PetItemNotify> PetUpdated = new();
    public readonly VuzEventHandle<PlayerPetItem> PetLevelUpUpdated = new();

    // If the record contains several pets with the same key, the last one counts.
    readonly Dictionary<string, PlayerPetItem> _pets = [];

    public PlayerPetItem? GetPetItem(string? key) => string.IsNullOrEmpty(key) ? null : _pets.GetValueOrDefault(key);

    /// <summary>
    /// A pet whose key has no PetInfo matches no rarity and is left out.
    /// </summary>
    public IEnumerable<PlayerPetItem> GetPetsByRare(RareValue rare) =>
        Data?.Pets.Where(item => item?.GetPetObject()?.Rare == rare) ?? [];

    public PlayerPetItem? EnsurePetItem(string? key)
    {
        if (GetPetItem(key) is { } known) return known;
        if (Data == null || string.IsNullOrEmpty(key)) return null;
        var pet = new PlayerPetItem { Pet = key, Level = 1, IsNew = true, Version = DataStorage.GetObject<PetInfo>(key)?.Version ?? 0 };
        Data.Pets.Add(pet);
        // Add can't meet a duplicate, because the lookup above found no pet with this key.
        _pets.Add(key, pet);
        OnPetAdded(pet);
        return pet;
    }

    /// <summary>Called when the player gets a new pet.</summary>
    protected virtual void OnPetAdded(PlayerPetItem pet) { }

    public void UpdateCards(CardInstance cards) => UpdateCardPet(cards.PetCard, cards.Count, cards.Strengthen);

    public void UpdateCardPet(string petKey, int count, int strengthen)
    {
        if (EnsurePetItem(petKey) is not { } pet) return;
        (pet.CardNum, pet.Strengthen) = (count, strengthen);
        AnnouncePet(pet);
    }

    public void UpdateCardPet(string petKey, int count, int strengthen, int level, DateTime cdStart, DateTime cdEnd)
    {
        if (EnsurePetItem(petKey) is not { } pet) return;
        (pet.Level, pet.CDStartTimeStamp, pet.CDEndTimeStamp) = (level, cdStart, cdEnd);
        // The level and times are set first, so that the single notification sent by this overload
        // already carries them.
        UpdateCardPet(petKey, count, strengthen);
    }

    /// <summary>Copies the values of a notification to the player's pet, except for CardNumTotal and SocialInvited.</summary>
    public void UpdatePetItem(PetItemNotify notify)
    {
        if (EnsurePetItem(notify.Item?.Pet) is not { } pet) return;
        var item = notify.Item!;
        (pet.CardNum, pet.Level, pet.IsNew, pet.SocialSharedNewCard) = (item.CardNum, item.Level, item.IsNew, item.SocialSharedNewCard);
        (pet.Strengthen, pet.CDStartTimeStamp, pet.CDEndTimeStamp) = (item.Strengthen, item.CDStartTimeStamp, item.CDEndTimeStamp);
        AnnounceChange(PetUpdated, notify);
        _mappedPets.Set(ModelTree, item.Pet, item);
    }

    /// <summary>Notifies listeners of a pet that other code has changed.</summary>
    public void UpdatePetItem(string? key)
    {
        if (GetPetItem(key) is { } pet) AnnouncePet(pet);
    }

    public void UpdatePetItemIsNew(string? key, bool isNew)
    {
        // Unlike the card updates, this doesn't create a pet that the player lacks.
        if (GetPetItem(key) is not { } pet) return;
        pet.IsNew = isNew;
        AnnouncePet(pet);
    }

    /// <summary>
    /// The notification carries the pet itself, so the copying in UpdatePetItem changes nothing,
    /// and only the announcement and publishing take effect.
    /// </summary>
    void AnnouncePet(PlayerPetItem pet) => UpdatePetItem(new PetItemNotify { Item = pet });
}
