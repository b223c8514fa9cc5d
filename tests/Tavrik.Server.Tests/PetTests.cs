/*
 * Checks what it takes to raise a pet's level and to strengthen it, and which refusals the server
 * gives. Requests go out through Sender; Ask returns the reply and Refusal the status code, while
 * Change edits the player on the server directly. The expected gold, rings and diamonds are
 * running totals, so the steps of a test depend on their order.
 */
namespace Tavrik.Tests.Server;

public class PetTests : ServersTest
{
    [Fact]
    public void ALevelTakesCardsAndGold()
    {
        Assert.Equal("NotEnoughCard", Refusal(Sender.SendPetLevelUp(new() { Key = "Pet_Duck" })));
        Assert.Equal("PetNotFound", Refusal(Sender.SendPetLevelUp(new() { Key = "Pet_Dragon" })));
        Change(player => player.Give(new() { Cards = [new() { PetCard = "Pet_Duck", Count = 3 }] }));
        Assert.Equal(4, Ask(Sender.SendPetLevelUp(new() { Key = "Pet_Duck" })).ExperienceAdd);
        var duck = Client.GetPetItem("Pet_Duck")!;
        Assert.Equal((2, 1, 250, 4), (duck.Level, duck.CardNum, Client.Data!.Gold, Client.Data.Experience));
        Assert.Equal(1, Client.Data.DailyTaskSlots[1].Value);
    }

    [Fact]
    public void AStrengthenedPetRests()
    {
        Ask(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" }));
        Assert.Equal("MaxPetStrengthen", Refusal(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" })));
        Change(player =>
        {
            // At level 1, a single strengthening reaches the limit, and that refusal hides the
            // cooldown. Level 2 raises the limit, so the next refusal is IsInCD.
            player.GetPetItem("Pet_Duck")!.Level = 2;
            player.UpdatePetItem("Pet_Duck");
        });
        Assert.Equal("IsInCD", Refusal(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" })));
        // The pet must rest for half an hour. Each diamond ends five minutes of it.
        Ask(Sender.SendPetClearStrengthenCD(new() { Pet = "Pet_Duck" }));
        Assert.Equal((5, 44), (Client.Data!.Ring, Client.Data.Diamond));
        Assert.Equal("NotEnoughRing", Refusal(Sender.SendPetStrengthen(new() { Key = "Pet_Duck" })));
    }
}
