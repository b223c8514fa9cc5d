namespace Tavrik.Model;

/// <summary>A deck: a profession and one pet card for each slot, null where the slot is empty.</summary>
[Record("640f81fb-ff85-4b61-bfa6-1d116557d68b")]
public partial class PlayerCardDeck
{
    public CardProfession Profession;
    public List<string> Cards = [];

    /// <summary>Sets the number of slots. The cards in the remaining slots stay.</summary>
    public void EnsurePetSize(int slotCount)
    {
        Cards ??= [];
        while (Cards.Count < slotCount) Cards.Add(null!);
        Cards.RemoveRange(slotCount, Cards.Count - slotCount);
    }

    /// <summary>Fills the first slots, if they are empty, with cards of another deck that this one doesn't contain.</summary>
    public void CheckFillCard(int count, List<string> others)
    {
        for (var slot = 0; slot < Math.Min(count, Cards.Count); slot++)
            Cards[slot] ??= others.Find(card => card != null && !Cards.Contains(card))!;
    }
}

/// <summary>A deck's position in the player's list of decks.</summary>
[Record]
public enum CardDeckTypes
{
    A, B, C, D, E,
}
