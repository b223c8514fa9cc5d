namespace Tavrik.Model;

// The decks with which the player goes into games, and what follows from them.
partial class GameDataCache
{
    /// <summary>0 before the login.</summary>
    public long PlayerId => Data?.Id ?? 0;

    public string GetDisplayName() => NameHelper.GetDisplayName(Data?.PlayerName, PlayerId);

    public PlayerCardDeck? GetCardDeck(CardDeckTypes cardDeckType) => Data?.CardDecks.ElementAtOrDefault((int)cardDeckType);

    public CardProfession GetAttackProfession() => (Data is { } data ? GetCardDeck(data.SelectedAttackCardDeck) : null)?.Profession ?? CardProfession.Neutral;

    public PlayerPetItem? GetEquipedPet(CardDeckTypes cardDeckType, int index) => GetPetItem(GetCardDeck(cardDeckType)?.Cards.ElementAtOrDefault(index));

    /// <summary>A deck's pets in order, without empty slots.</summary>
    public IEnumerable<PlayerPetItem> GetSelectedPets(CardDeckTypes cardDeckType) =>
        GetCardDeck(cardDeckType)?.Cards.Select(GetPetItem).OfType<PlayerPetItem>() ?? [];

    public IEnumerable<PlayerPetItem> GetAttackPets() => Data is { } data ? GetSelectedPets(data.SelectedAttackCardDeck) : [];

    /// <summary>The steps of a game; cards may add some.</summary>
    public int GetPlayerGameStepLimit(bool withCardAbilities)
    {
        var steps = PlayerConfig.Default?.GetPlayerGameStepLimit(Data?.CharacterLevel ?? 0) ?? 10;
        return withCardAbilities ? steps + (int)GetAbilitySumValue(AttackAbilities.AddSteps, GetAttackPets(), null) : steps;
    }

    public int GetPlayerGameStepShield() => PlayerConfig.Default?.GetPlayerGameStepShield(Data?.CharacterLevel ?? 0) ?? 10;
}
