namespace Tavrik;

/// <summary>The decks with which the player attacks and defends.</summary>
public interface ICardDeckService
{
    CardDeckTypes AttackCardDeck { get; }
    CardDeckTypes DefendCardDeck { get; }

    /// <summary>
    /// Chooses a deck. This applies immediately, and the server is notified a moment later. Returns false if the deck
    /// was already chosen.
    /// </summary>
    bool RequestChangeAttackCardDeck(CardDeckTypes deck);

    bool RequestChangeDefendCardDeck(CardDeckTypes deck);
}
