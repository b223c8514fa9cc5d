/*
 * Checks how pets are placed in card decks, and when slots, decks and professions become
 * available. The tests send requests and read the decks from the client's data through Cards.
 * Where a new player lacks the means, a test first changes the player on the server.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Server;

public class DeckTests : ServersTest
{
    [Fact]
    public void ABoughtSlotLeavesTheOtherDecksAsTheyWere()
    {
        // The experience lifts the player over the level that a slot requires, the gold pays for
        // it, and the cards make both pets available.
        Change(player => player.Give(new()
        {
            Gold = 2000, Experience = 400,
            Cards = [new() { PetCard = "Pet_Cat", Count = 1 }, new() { PetCard = "Pet_Frog", Count = 1 }],
        }));
        Ask(Sender.SendEquipPetAt(new() { Key = "Pet_Frog", CardDeck = CardDeckTypes.B, Index = 0 }));
        Ask(Sender.SendEquipPetAt(new() { Key = "Pet_Cat", CardDeck = CardDeckTypes.B, Index = 1 }));
        // The array is a copy, so later changes to the client's list can't alter what is compared.
        var before = Cards(CardDeckTypes.B).Take(3).ToArray();
        Ask(Sender.SendOpenPetSlot(new() { Count = 1 }));
        Assert.Equal(["Pet_Frog", "Pet_Cat"], before[..2]);
        Assert.Equal(before, Cards(CardDeckTypes.B).Take(3));
        // OfType skips null entries, so four different names mean that the new slot is filled in
        // each deck and no pet appears twice.
        Assert.All(Enum.GetValues<CardDeckTypes>(), deck => Assert.Equal(4, Cards(deck).OfType<string>().Distinct().Count()));
        // Logging in again shows that the decks were stored, and not only changed in the client.
        LogIn("mo");
        Assert.Equal(before, Cards(CardDeckTypes.B).Take(3));
    }

    /// <summary>
    /// The rows are a pet the player doesn't own, a deck that isn't open, and the indexes on either
    /// side of the three slots 0 to 2.
    /// </summary>
    [Theory]
    [InlineData("Pet_Dragon", CardDeckTypes.A, 0, "PetNotFound")]
    [InlineData("Pet_Duck", CardDeckTypes.C, 0, "NotAllowed")]
    [InlineData("Pet_Duck", CardDeckTypes.A, 3, "PetPositionInvalid")]
    [InlineData("Pet_Duck", CardDeckTypes.A, -1, "PetPositionInvalid")]
    public void APetNeedsAPlace(string pet, CardDeckTypes deck, int index, string refusal) =>
        Assert.Equal(refusal, Refusal(Sender.SendEquipPetAt(new() { Key = pet, CardDeck = deck, Index = index })));

    [Fact]
    public void SlotsProfessionsAndDecksOpenInTheirTime()
    {
        Assert.Equal("NotEnoughCharacterLevel", Refusal(Sender.SendOpenPetSlot(new() { Count = 1 })));
        // The player's level is too low here as well, so the count must be checked before the
        // level.
        Assert.Equal("OpenEquipPetSlotCountError", Refusal(Sender.SendOpenPetSlot(new() { Count = 4 })));
        Assert.Equal("NotAllowed", Refusal(Sender.SendChangeCardDeck(new() { AttackCardDeck = CardDeckTypes.B })));
        Assert.Equal("ProfessionNotUnLocked", Refusal(Sender.SendChangeProfession(new() { Profession = CardProfession.Warrior })));
        Change(player => player.UnlockProfession(CardProfession.Warrior));
        Ask(Sender.SendChangeProfession(new() { Profession = CardProfession.Warrior }));
        Assert.Equal(CardProfession.Warrior, Client.GetAttackProfession());
    }

    List<string> Cards(CardDeckTypes deck) => Client.GetCardDeck(deck)!.Cards;
}
