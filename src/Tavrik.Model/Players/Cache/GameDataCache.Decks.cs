using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The decks with which the player goes into games. All of them have as many open slots.
partial class GameDataCache
{
    /// <summary>The slots of a deck.</summary>
    public const int MaxEquipPetSlot = 6;

    public readonly VuzEventHandle<PetEquipNotify> PetEquiped = new();
    public readonly VuzEventHandle<CardDeckNotify> CardDeckChanged = new();

    public PlayerCardDeck? GetCardDeck(CardDeckTypes cardDeckType) => Data?.CardDecks.GetListItemSafe((int)cardDeckType);
    public PlayerCardDeck? GetAttackCardDeck() => Data is { } data ? GetCardDeck(data.SelectedAttackCardDeck) : null;
    public PlayerCardDeck? GetDefendCardDeck() => Data is { } data ? GetCardDeck(data.SelectedDefendCardDeck) : null;

    /// <summary>Every deck can attack; the one that defends is chosen among them.</summary>
    public static BattleSides GetBattleSideByCardDeck(CardDeckTypes type) => BattleSides.Attack;

    public PlayerPetItem? GetEquipedPet(CardDeckTypes cardDeckType, int index) =>
        GetPetItem(GetCardDeck(cardDeckType)?.Cards.GetListItemSafe(index));
    public PlayerPetItem? GetSelectedAttackPet(int index) => Data is { } data ? GetEquipedPet(data.SelectedAttackCardDeck, index) : null;

    public bool IsPetEquiped(CardDeckTypes cardDeckType, string? petKey) =>
        !string.IsNullOrEmpty(petKey) && GetCardDeck(cardDeckType)?.Cards.Contains(petKey) == true;

    /// <summary>Whether the pet is in the deck that attacks.</summary>
    public bool IsPetEquiped(string? petKey) => Data is { } data && IsPetEquiped(data.SelectedAttackCardDeck, petKey);

    /// <summary>A deck's pets in order, without empty slots.</summary>
    public IEnumerable<PlayerPetItem> GetSelectedPets(CardDeckTypes cardDeckType) => PetsOf(GetCardDeck(cardDeckType));
    public IEnumerable<PlayerPetItem> GetAttackPets() => PetsOf(GetAttackCardDeck());
    public IEnumerable<PlayerPetItem> GetDefendPets() => PetsOf(GetDefendCardDeck());

    public int GetAttackPetRareCount(RareValue rare) => GetAttackPets().Count(pet => pet.GetRare() == rare);
    public int GetDefendPetRareCount(RareValue rare) => GetDefendPets().Count(pet => pet.GetRare() == rare);

    IEnumerable<PlayerPetItem> PetsOf(PlayerCardDeck? deck) => deck?.Cards.Select(GetPetItem).OfType<PlayerPetItem>() ?? [];

    /// <summary>Whether the player has reached the level for a pet.</summary>
    public bool CanEquipPet(string? key) =>
        Data == null || DataStorage.GetObject<PetInfo>(key) is { } pet && Data.CharacterLevel >= pet.UnlockCharacterLevel;

    /// <summary>Whether a pet may go into a slot: a new one into any, one of the deck only in exchange for another.</summary>
    public bool CanEquipPetAt(string? key, CardDeckTypes cardDeckType, int index)
    {
        if (GetPetItem(key) == null || !CanEquipPet(key) || !IsOpenPetSlot(index)) return false;
        FixCardDecks();
        if (GetCardDeck(cardDeckType) is not { } deck) return false;
        var current = deck.Cards.IndexOf(key!);
        return current < 0 || current != index && deck.Cards[index] != null;
    }

    /// <summary>Puts a pet into a slot; one that is in the deck already changes places. False when that changes nothing.</summary>
    public bool EquipPetAt(string? key, CardDeckTypes cardDeckType, int index)
    {
        if (GetPetItem(key) == null || !IsOpenPetSlot(index)) return false;
        FixCardDecks();
        if (GetCardDeck(cardDeckType) is not { } deck) return false;

        var current = deck.Cards.IndexOf(key!);
        if (current == index) return false;
        if (current >= 0) deck.Cards[current] = deck.Cards[index] ?? throw new TavrikException(TavrikStatusCode.PetPositionInvalid);
        deck.Cards[index] = key!;
        Tell(PetEquiped, new() { Key = key!, CardDeck = cardDeckType, Index = index }, nameof(Data.CardDecks));
        return true;
    }

    /// <summary>Equips the pets of one deck in another, slot by slot.</summary>
    public void CopyCardDeck(CardDeckTypes fromDeck, CardDeckTypes toDeck)
    {
        if (fromDeck == toDeck || GetCardDeck(fromDeck) is not { } source) return;
        foreach (var (index, key) in source.Cards.ToArray().Index()) EquipPetAt(key, toDeck, index);
    }

    /// <summary>Fills the empty slots of the first two decks with pets that the player can use.</summary>
    public bool AutoEquipPets() => AutoEquipPets(CardDeckTypes.A) | AutoEquipPets(CardDeckTypes.B);

    public bool AutoEquipPets(CardDeckTypes cardDeckType)
    {
        // First, or the repair would change the deck between the choice of a slot and its filling.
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

    /// <summary>Chooses the decks without telling anyone.</summary>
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
        Tell(CardDeckChanged, notify, nameof(Data.SelectedAttackCardDeck), nameof(Data.SelectedDefendCardDeck));
        return true;
    }

    /// <summary>The most times that one of these pets was strengthened, as far as its own strengthening goes.</summary>
    public int CalPetStrengthenDefendTimes(IEnumerable<KeyValuePair<string, int>> defendPets) =>
        defendPets.Select(pet => Math.Min(pet.Value, GetPetItem(pet.Key)?.Strengthen ?? 0)).Append(0).Max();
}
