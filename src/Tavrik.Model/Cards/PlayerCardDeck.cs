namespace Tavrik.Model;

/// <summary>A deck: a profession and one pet card for each slot, null where the slot is empty.</summary>
[Record("640f81fb-ff85-4b61-bfa6-1d116557d68b")]
public partial class PlayerCardDeck
{
    public CardProfession Profession;
    public List<string> Cards = [];
}

/// <summary>A deck's place in the player's list of decks.</summary>
[Record]
public enum CardDeckTypes
{
    A, B, C, D, E,
}
