/*
 * Checks what a player gains, pays and draws: experience and levels, limits of sums, room for
 * hotpots, diamonds in place of gold, and the contents of reward pools. The tests call the
 * server's player directly. Change is used where the result must also reach the client, whose data
 * is then compared. Draws are random, so they are repeated and checked against the bounds of their
 * pool.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.Server;

namespace Tavrik.Tests.Server;

public class EarningTests : ServersTest
{
    // Level 2 requires 20 experience, level 3 another 60 and level 4 another 130.
    [Theory]
    [InlineData(19, 1, 19)]
    [InlineData(20, 2, 0)]
    [InlineData(100, 3, 20)]
    [InlineData(int.MaxValue, 30, int.MaxValue)]
    public void ExperienceCountsWithinALevel(int experience, int level, int rest)
    {
        // With 100 experience, 20 lead to level 2 and 60 to level 3, and 20 remain there.
        Change(player => player.Give(new() { Experience = experience }));
        // At level 30 only the level is compared, so the third value of that row plays no part.
        if (level < 30) Assert.Equal((level, rest), (Client.Data!.CharacterLevel, Client.Data.Experience));
        else Assert.Equal(level, Client.Data!.CharacterLevel);
    }

    [Fact]
    public void SumsStopAtTheLargestNumber()
    {
        var reward = new RewardInfo
        {
            Gold = int.MaxValue, InventoryItems = [new() { Item = "Item_Lobster", Count = int.MaxValue }],
            Cards = [new() { PetCard = "Pet_Duck", Count = int.MaxValue }],
        };
        Change(player => player.Give(reward));
        // The second gift would overflow an int and turn the sums negative if they didn't stop at
        // the maximum.
        Change(player => player.Give(reward));
        Assert.Equal((int.MaxValue, int.MaxValue, int.MaxValue),
            (Client.Data!.Gold, Client.GetInventoryItemCount("Item_Lobster"), Client.GetPetItem("Pet_Duck")!.CardNum));
    }

    [Fact]
    public void AGameLeavesOutHotpotsWithoutRoomAndAClaimWaits()
    {
        // One of the three slots is occupied.
        var reward = new RewardInfo
        {
            Gold = 10,
            Hotpots = [new() { Hotpot = "Hotpot_Gold_N" }, new() { Hotpot = "Hotpot_Card_N" }, new() { Hotpot = "Hotpot_Gold_R" }],
        };
        // A claim with three hotpots for two free slots is refused as a whole, so that the player
        // can claim it later.
        Assert.Equal("SlotIsFull", Assert.Throws<TavrikException>(() => Player.Claim(reward)).StatusCode);
        // The claim ran directly on the player, so anything it changed before it was refused must
        // be dropped. Otherwise, its 10 gold could be added to the 310 below.
        Servers.Context.Players.Undo();

        var given = Change(player => player.Give(reward));
        // The hotpots fill the free slots 1 and 2 in their order, and the third is left out
        // without a refusal.
        Assert.Equal(["Hotpot_Gold_N", "Hotpot_Card_N"], given.Hotpots.Select(hotpot => hotpot.Hotpot));
        Assert.Equal((310, 900), (Client.Data!.Gold, Client.GetHotpotSlotAt(1)!.Duration));
    }

    /// <summary>Otherwise, most cards are for pets that already have more than enough.</summary>
    [Fact]
    public void CardsAreForThePetClosestToItsNextLevel()
    {
        var pool = DataStorage.GetObject<RewardPoolEx>("Battle_First");
        // Pet_Rabbit now has far more cards than it needs, so Pet_Pig is closest to its next
        // level. The draws below aren't given to the player, so this stays true for all 50.
        Change(player => player.Give(new() { Cards = [new() { PetCard = "Pet_Rabbit", Count = 100_000 }, new() { PetCard = "Pet_Pig", Count = 1 }] }));
        // Some cards are for new pets.
        var pets = Enumerable.Range(0, 50).Select(_ => Player.Draw(pool).Cards.Single().PetCard).Where(pet => Player.GetPetItem(pet) != null);
        Assert.Equal(["Pet_Pig"], pets.Distinct());
    }

    [Fact]
    public void WhoCannotPayIsRefused()
    {
        // The player has 300 gold and 50 diamonds. Each diamond replaces 40 gold.
        Assert.Equal("NotEnoughGold", Assert.Throws<TavrikException>(() => Player.Pay(CurrencyTypes.Gold, 301)).StatusCode);
        // 50 diamonds replace 2000 gold, so 2300 is the most the player can pay, and this is one
        // more.
        Assert.Equal("NotEnoughDiamond",
            Assert.Throws<TavrikException>(() => Player.Pay(CurrencyTypes.Gold, 300 + 2001, diamondsHelpOut: true)).StatusCode);
        // 41 gold are missing. One diamond only covers 40, so two are taken.
        Change(player => player.Pay(CurrencyTypes.Gold, 341, diamondsHelpOut: true));
        Assert.Equal((0, 48), (Client.Data!.Gold, Client.Data.Diamond));
    }

    [Fact]
    public void EveryPoolGivesWhatItPromises()
    {
        foreach (var pool in DataStorage.GetObjects<RewardPool>())
            for (var i = 0; i < 20; i++)
            {
                var reward = Player.Draw(pool);
                Assert.InRange(reward.Gold, pool.GetGoldMin(), pool.GetGoldMax());
                Assert.InRange(reward.Hotpots.Count, pool.GetHotpotMin(), pool.GetHotpotMax());
                // Any row of the pool may be drawn, so the bounds are the smallest and the largest
                // total that a single row allows.
                Assert.InRange(reward.Cards.Sum(card => card.Count), pool.PoolItems.Min(row => row.Cards.Sum(card => card.Min)),
                    pool.PoolItems.Max(row => row.Cards.Sum(card => card.Max)));
            }
        foreach (var pool in DataStorage.GetObjects<RewardPoolEx>())
            for (var i = 0; i < 20; i++)
            {
                var reward = Player.Draw(pool);
                var item = pool.GetItem(1, 1)!;
                Assert.InRange(reward.Gold, item.GoldMin, item.GetGoldMax());
                // The number of cards is exact here, while the number of kinds below only has
                // bounds. A pool without cards may have no kind at all.
                Assert.Equal(item.PetCardCount, reward.Cards.Sum(card => card.Count));
                // There can be more kinds of cards than the maximum, because each promised rarity needs one.
                Assert.InRange(reward.Cards.Count, Math.Min(item.PetCardCount, 1), Math.Max(item.PetCardTypeMax, 4));
                Assert.True(Count(reward, RareValue.Rare) >= item.PetCardMinR && Count(reward, RareValue.Epic) >= item.PetCardMinSR);
            }

        // Adds up cards and not kinds, so one entry with three rare cards counts as three.
        static int Count(RewardInfo reward, RareValue rare) =>
            reward.Cards.Where(card => card.GetPetCardObject()!.Rare == rare).Sum(card => card.Count);
    }
}
