/*
 * Changes the character's abilities and professions and the decks' professions. Each change is
 * written to the record first and then passed to AnnounceChange with its event handle and the name
 * of the field that holds it. Unlocked professions are part of CharacterAbility, while the chosen
 * one belongs to a deck in CardDecks.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The abilities of the player's character, and the profession of each deck.
partial class GameDataCache
{
    public readonly VuzEventHandle<CharacterAbilityNotify> CharacterAbilityUpdated = new();
    public readonly VuzEventHandle<ProfessionUnlockNotify> ProfessionUnlocked = new();
    public readonly VuzEventHandle<ProfessionNotify> ProfessionChanged = new();

    public CardProfession GetAttackProfession() => GetAttackCardDeck()?.Profession ?? CardProfession.Neutral;
    public CardProfession GetDefendProfession() => GetDefendCardDeck()?.Profession ?? CardProfession.Neutral;

    public void UnlockProfession(CardProfession profession)
    {
        // Neutral is never stored as unlocked, and unlocking a profession twice neither adds it
        // again nor announces it.
        if (profession == CardProfession.Neutral || Data?.CharacterAbility is not { } character
            || character.Professions.Contains(profession)) return;
        character.Professions.Add(profession);
        AnnounceChange(ProfessionUnlocked, new() { Profession = profession }, nameof(Data.CharacterAbility));
    }

    public void ChangeProfession(CardDeckTypes cardDeckType, CardProfession profession) =>
        ChangeProfession(new() { CardDeck = cardDeckType, Profession = profession });

    public void ChangeProfession(ProfessionNotify notify)
    {
        if (GetCardDeck(notify.CardDeck) is not { } deck) return;
        deck.Profession = notify.Profession;
        AnnounceChange(ProfessionChanged, notify, nameof(Data.CardDecks));
    }

    public void AddCharacterAbility(CharacterAbilities ability)
    {
        if (Data?.CharacterAbility is not { } character || character.Abilities.Contains(ability)) return;
        character.Abilities.Add(ability);
        // Passes the record's own object, so the assignment at the end changes nothing and the
        // call serves to announce the new ability.
        UpdateCharacterAbility(character);
    }

    public void UpdateCharacterAbility(CharacterAbilityInfo ability) =>
        UpdateCharacterAbility(new CharacterAbilityNotify { Ability = ability });

    public void UpdateCharacterAbility(CharacterAbilityNotify notify)
    {
        if (Data is not { } data) return;
        // An empty object replaces null, because UnlockProfession and AddCharacterAbility do
        // nothing without one.
        data.CharacterAbility = notify.Ability ?? new();
        AnnounceChange(CharacterAbilityUpdated, notify, nameof(data.CharacterAbility));
    }
}
