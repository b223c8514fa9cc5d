namespace Tavrik;

/// <summary>The decks with which the player attacks and defends.</summary>
public interface ICardDeckService
{
    CardDeckTypes AttackCardDeck { get; }
    CardDeckTypes DefendCardDeck { get; }

    /// <summary>Chooses a deck at once; the server is told a moment later. False when it is chosen already.</summary>
    bool RequestChangeAttackCardDeck(CardDeckTypes deck);

    bool RequestChangeDefendCardDeck(CardDeckTypes deck);
}
