/*
 * Checks how a deck of cards is brought to its full number of slots and how gaps among its first
 * slots are filled from a reserve, with decks written as texts of one letter a card.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Cards;

public class DeckTests : ModelTest
{
    // A dot stands for an empty slot.
    static PlayerCardDeck Deck(string slots) => new() { Cards = [.. slots.Select(c => c == '.' ? null! : c.ToString())] };
    static string Slots(PlayerCardDeck deck) => string.Concat(deck.Cards.Select(card => card ?? "."));

    [Theory]
    [InlineData("abcd", "abcd..")]
    [InlineData("abcdefgh", "abcdef")]
    [InlineData("", "......")]
    public void DeckGetsSixSlots(string before, string after)
    {
        var deck = Deck(before);
        deck.EnsurePetSize(6);
        Assert.Equal(after, Slots(deck));
    }

    /// <summary>
    /// Cards already in the deck are passed over, so "xa.." gets y. The fourth slot lies beyond the
    /// first three and stays empty.
    /// </summary>
    [Theory]
    [InlineData("a.cd", "axcd")]
    [InlineData("xa..", "xay.")]
    [InlineData("...", "xyz")]
    [InlineData("abc.", "abc.")]
    public void GapsAmongTheFirstCardsAreFilledFromTheOtherDeck(string before, string after)
    {
        var deck = Deck(before);
        deck.CheckFillCard(3, ["x", "y", "z", null!]);
        Assert.Equal(after, Slots(deck));
    }
}
