using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's decks. All of them have the same number of open slots.
partial class GameDataCache
{
    /// <summary>The number of slots in each deck.</summary>
    public const int MaxEquipPetSlot = 6;

    public readonly VuzEventHandle<PetEquipNotify> PetEquiped = new();
    public readonly VuzEventHandle<CardDeckNotify> CardDeckChanged = new();

    public PlayerCardDeck? GetCardDeck(CardDeckTypes cardDeckType) => Data?.CardDecks.GetListItemSafe((int)cardDeckType);
    public PlayerCardDeck? GetAttackCardDeck() => Data is { } data ? GetCardDeck(data.SelectedAttackCardDeck) : null;
    public PlayerCardDeck? GetDefendCardDeck() => Data is { } data ? GetCardDeck(data.SelectedDefendCardDeck) : null;

    /// <summary>Always returns Attack, because every deck can attack, even the one that also defends.</summary>
    public static BattleSides GetBattleSideByCardDeck(CardDeckTypes type) => BattleSides.Attack;

    public PlayerPetItem? GetEquipedPet(CardDeckTypes cardDeckType, int index) =>
        GetPetItem(GetCardDeck(cardDeckType)?.Cards.GetListItemSafe(index));
    public PlayerPetItem? GetSelectedAttackPet(int index) => Data is { } data ? GetEquipedPet(data.SelectedAttackCardDeck, index) : null;

    public bool IsPetEquiped(CardDeckTypes cardDeckType, string? petKey) =>
        !string.IsNullOrEmpty(petKey) && GetCardDeck(cardDeckType)?.Cards.Contains(petKey) == true;

    /// <summary>Whether the pet is in the deck that attacks.</summary>
    public bool IsPetEquiped(string? petKey) => Data is { } data && IsPetEquiped(data.SelectedAttackCardDeck, petKey);

    /// <summary>Returns a deck's pets in order, without empty slots.</summary>
    public IEnumerable<PlayerPetItem> GetSelectedPets(CardDeckTypes cardDeckType) => GetPetsOf(GetCardDeck(cardDeckType));
    public IEnumerable<PlayerPetItem> GetAttackPets() => GetPetsOf(GetAttackCardDeck());
    public IEnumerable<PlayerPetItem> GetDefendPets() => GetPetsOf(GetDefendCardDeck());

    public int GetAttackPetRareCount(RareValue rare) => GetAttackPets().Count(pet => pet.GetRare() == rare);
    public int GetDefendPetRareCount(RareValue rare) => GetDefendPets().Count(pet => pet.GetRare() == rare);

    IEnumerable<PlayerPetItem> GetPetsOf(PlayerCardDeck? deck) => deck?.Cards.Select(GetPetItem).OfType<PlayerPetItem>() ?? [];

    /// <summary>Whether the player has reached the character level that a pet requires.</summary>
    public bool CanEquipPet(string? key) =>
        Data == null || DataStorage.GetObject<PetInfo>(key) is { } pet && Data.CharacterLevel >= pet.UnlockCharacterLevel;

    /// <summary>Whether a pet can be put into a slot. A pet that is already in the deck can only swap places with another one.</summary>
    public bool CanEquipPetAt(string? key, CardDeckTypes cardDeckType, int index)
    {
        if (GetPetItem(key) == null || !CanEquipPet(key) || !IsOpenPetSlot(index)) return false;
        FixCardDecks();
        if (GetCardDeck(cardDeckType) is not { } deck) return false;
        var current = deck.Cards.IndexOf(key!);
        return current < 0 || current != index && deck.Cards[index] != null;
    }

    /// <summary>
    /// Puts a pet into a slot. If it is already in the deck, it swaps places with the pet in the slot. Returns false
    /// if nothing changes.
    /// </summary>
    public bool EquipPetAt(string? key, CardDeckTypes cardDeckType, int index)
    {
        if (GetPetItem(key) == null || !IsOpenPetSlot(index)) return false;
        FixCardDecks();
        if (GetCardDeck(cardDeckType) is not { } deck) return false;

        var current = deck.Cards.IndexOf(key!);
        if (current == index) return false;
        if (current >= 0)
            deck.Cards[current] = deck.Cards[index] ?? throw new TavrikException(TavrikStatusCode.PetPositionInvalid);
        deck.Cards[index] = key!;
        AnnounceChange(PetEquiped, new() { Key = key!, CardDeck = cardDeckType, Index = index }, nameof(Data.CardDecks));
        return true;
    }

    /// <summary>Copies the pets of one deck to another, slot by slot.</summary>
    public void CopyCardDeck(CardDeckTypes fromDeck, CardDeckTypes toDeck)
    {
        if (fromDeck == toDeck || GetCardDeck(fromDeck) is not { } source) return;
        foreach (var (index, key) in source.Cards.ToArray().Index()) EquipPetAt(key, toDeck, index);
    }

    /// <summary>Fills the empty slots of the first two decks with pets that the player can use.</summary>
    public bool AutoEquipPets() => AutoEquipPets(CardDeckTypes.A) | AutoEquipPets(CardDeckTypes.B);

    public bool AutoEquipPets(CardDeckTypes cardDeckType)
    {
        // The deck has to be repaired before a slot is chosen. Otherwise, EquipPetAt would repair it, and the slot
        // might no longer be empty.
        FixCardDecks();
        if (Data == null || GetCardDeck(cardDeckType) is not { } deck) return false;
        var hasEquiped = false;
        foreach (var pet in Data.Pets.ToArray())
        {
            var slot = deck.Cards.IndexOf(null!);
            if (!IsOpenPetSlot(slot)) break;
            if (pet?.GetPetObject() == null || !CanEquipPet(pet.Pet) || deck.Cards.Contains(pet.Pet)) continue;
            hasEquiped |= EquipPetAt(pet.Pet, cardDeckType, slot);
        }
        return hasEquiped;
    }

    /// <summary>Selects the decks without notifying anyone.</summary>
    public bool _ChangeCardDeck(CardDeckTypes attackCardDeck, CardDeckTypes defendCardDeck)
    {
        if (Data is not { } data || (data.SelectedAttackCardDeck, data.SelectedDefendCardDeck) == (attackCardDeck, defendCardDeck))
            return false;
        (data.SelectedAttackCardDeck, data.SelectedDefendCardDeck) = (attackCardDeck, defendCardDeck);
        return true;
    }

    public bool ChangeCardDeck(CardDeckTypes attackCardDeck, CardDeckTypes defendCardDeck) =>
        ChangeCardDeck(new() { AttackCardDeck = attackCardDeck, DefendCardDeck = defendCardDeck });

    public bool ChangeCardDeck(CardDeckNotify notify)
    {
        if (!_ChangeCardDeck(notify.AttackCardDeck, notify.DefendCardDeck)) return false;
        AnnounceChange(CardDeckChanged, notify, nameof(Data.SelectedAttackCardDeck), nameof(Data.SelectedDefendCardDeck));
        return true;
    }

    /// <summary>Returns the highest number of defences for which one of these pets was strengthened.</summary>
    public int CalPetStrengthenDefendTimes(IEnumerable<KeyValuePair<string, int>> defendPets) =>
        defendPets.Select(pet => Math.Min(pet.Value, GetPetItem(pet.Key)?.Strengthen ?? 0)).Append(0).Max();
}
