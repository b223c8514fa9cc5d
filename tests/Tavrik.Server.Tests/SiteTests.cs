/*
 * Tests what the sites sell: feasts and cards for items, chests for currency, and the offers of a
 * trader who comes and goes. Each test changes the player on the server through Change, whose
 * heartbeat also brings the change to the client. It then sends purchases through Ask or Refusal
 * and compares the rewards with what the client has left.
 */
using Tavrik.Model;

namespace Tavrik.Tests.Server;

public class SiteTests : ServersTest
{
    [Fact]
    public void SitesSellFeastsForLobsters()
    {
        Change(player => player.ClearLevel("Level_1_03", 3, 1));
        Assert.Equal("DataNotFound", Refusal(Sender.SendBuySiteShopItem(new() { Site = "Site_Harbour", Key = "" })));
        Assert.Equal("NotEnoughBankingCurrency", Refusal(Buy("Site_Harbour", nameof(HomelandConfig.HotpotEpicReward))));
        Change(player => player.AddInventoryItem("Item_LobsterSmall", 25));
        Assert.Equal("Hotpot_Card_SR", Ask(Buy("Site_Harbour", nameof(HomelandConfig.HotpotEpicReward))).Rewards.Hotpots.Single().Hotpot);
        // The feast took 20 of the 25 lobsters.
        Assert.Equal(5, Client.GetInventoryItemCount("Item_LobsterSmall"));

        // Iron scales add cards to the chest and are used up.
        Change(player => player.AddInventoryItem("Item_IronMedal", 30));
        Change(player => player.AddInventoryItem("Item_IronScale", 2));
        var iron = Ask(Buy("Site_Harbour", nameof(BlackIronConfig.LegendShopRewardHandler))).Rewards.Cards.Single();
        Assert.Equal(("Pet_Bear", 8, 0), (iron.PetCard, iron.Count, Client.GetInventoryItemCount("Item_IronScale")));
    }

    [Fact]
    public void TheChestOfASiteTakesEitherCurrency()
    {
        Change(player => player.ClearLevel("Level_1_03", 3, 1));
        Assert.Equal("RequestIsInvalid", Refusal(Sender.SendOpenSiteChest(new() { Site = "Site_Harbour", Currency = CurrencyTypes.Gold })));
        Assert.Equal("OutOfTime", Refusal(Sender.SendOpenSiteChest(new() { Site = "Site_Teahouse", Currency = CurrencyTypes.Jam })));
        Assert.Equal("NotEnoughBankingCurrency",
            Refusal(Sender.SendOpenSiteChest(new() { Site = "Site_Harbour", Currency = CurrencyTypes.Wasabi })));
        Change(player => player.Earn(CurrencyTypes.Wasabi, 12));
        var cards = Ask(Sender.SendOpenSiteChest(new() { Site = "Site_Harbour", Currency = CurrencyTypes.Wasabi })).Rewards.Cards;
        // The chest gives two kinds of cards, six cards together, and leaves 2 of the 12 wasabi.
        Assert.Equal((2, 6, 2), (cards.Count, cards.Sum(card => card.Count), Client.Data!.Wasabi));
    }

    [Fact]
    public void TheTraderComesAndGoes()
    {
        Change(player =>
        {
            player.GiveQuest("Quest_Teahouse2");
            player.ClaimQuest(player.GetQuest("Quest_Teahouse2")!);
            player.Earn(CurrencyTypes.Diamond, 1000);
        });
        var site = Client.GetSiteItem("Site_Mist")!;
        var offer = site.ShopItems[0];
        Assert.Equal((4, CurrencyTypes.Diamond), (site.ShopItems.Count, offer.Prices[0].CurrencyType));
        // An offer can be bought three times in a visit, and the fourth attempt is refused.
        for (var i = 0; i < 3; i++) Assert.Equal(offer.Key, Ask(Buy("Site_Mist", offer.Key)).Rewards.Cards.Single().PetCard);
        Assert.Equal("TimesLimitExceeded", Refusal(Buy("Site_Mist", offer.Key)));

        Device.Now = site.EndTime.AddMinutes(1);
        Ask(Sender.SendHeartBeat(new()));
        var next = Client.GetSiteItem("Site_Mist")!;
        // If a visit ends at 10:00, the next one starts between 16:00 and 22:00. The clock stands
        // at 10:01 here, so the new offers are known but can't be bought yet.
        Assert.InRange(next.StartTime, site.EndTime.AddHours(6), site.EndTime.AddHours(12));
        Assert.Equal("OutOfTime", Refusal(Buy("Site_Mist", next.ShopItems[0].Key)));
        // Even after a long absence, there must be a plan for the trader's next visit.
        Device.Now = Device.Now.AddDays(30);
        Ask(Sender.SendHeartBeat(new()));
        // A plan left over from before the absence would have ended in the past, below this range.
        Assert.InRange(Client.GetSiteItem("Site_Mist")!.EndTime, Device.Now, Device.Now.AddHours(18));
    }

    /// <summary>
    /// Only sends the request. The reply arrives while Ask or Refusal runs the servers.
    /// </summary>
    Halvex.IFuture<Tavrik.Protocol.BuySiteShopItemResult> Buy(string site, string key) =>
        Sender.SendBuySiteShopItem(new() { Site = site, Key = key });
}
