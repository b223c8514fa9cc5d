/*
 * Exercises the player's home against a running server: cats, mails, vitality, daily tasks, pets,
 * the shop, chests, the season and cooking. A test sends a request through Sender, unwraps the
 * reply with Ask or the status code of a rejected one with Refusal, and then compares the state
 * held in Client.Data. Change prepares the player directly, without a request. Time passes only
 * when a test moves Device.Now, so results that depend on the clock are exact, and the order of
 * clock changes and requests matters.
 */
using Halvex;
using Tavrik.Model;

namespace Tavrik.Tests.Server;

public class HomeTests : ServersTest
{
    [Fact]
    public void CatsCollectUntilThePurseIsFull()
    {
        // Two hours of waiting are worth 40 gold and 2 rings here.
        Device.Now = Device.Now.AddHours(2);
        // The tuple is evaluated from left to right, so the second request finds nothing because
        // no time has passed since the first. An empty collection succeeds with 0 and is not a
        // refusal.
        Assert.Equal((40, 0), (Ask(Sender.SendGoldCatReceive(new())).Gold, Ask(Sender.SendGoldCatReceive(new())).Gold));
        Assert.Equal(2, Ask(Sender.SendRingCatReceive(new())).Ring);
        // The clock stands still from here on, so the refusal below comes from the full purse and
        // not from a lack of gold to collect.
        Change(player => player.Earn(CurrencyTypes.Gold, 2000));
        Assert.Equal("GoldIsFull", Refusal(Sender.SendGoldCatReceive(new())));
    }

    [Fact]
    public void AMailIsClaimedOnceInAllLanguages()
    {
        // The claim runs before the diamonds are read, because tuple elements are evaluated in
        // order. The player starts with 50 diamonds, so a difference of 10 is the mail's share.
        Assert.Equal((100, 10), (Ask(Sender.SendClaimMailReward(new() { Index = 1 })).Rewards.Gold, Client.Data!.Diamond - 50));
        // Indexes 0 to 2 are the same mail in different languages. Claiming index 1 closes them
        // all, so that nobody collects the reward once per language.
        foreach (var index in new[] { 0, 1, 2 }) Assert.Equal("RewardAlreadyClaimed",
            Refusal(Sender.SendClaimMailReward(new() { Index = index })));
        // These are the first index past the end and one below zero. Both must give a proper
        // refusal.
        foreach (var index in new[] { 3, -1 }) Assert.Equal("MailNotFound", Refusal(Sender.SendClaimMailReward(new() { Index = index })));
        // Claiming leaves the flag alone; only the request that reads the mails clears it.
        Assert.True(Player.Data.NewMailFlag);
        Ask(Sender.SendReadMail(new()));
        Assert.False(Player.Data.NewMailFlag);
    }

    /// <summary>
    /// Reading clears the flag only until the next login while a reward is still unclaimed. Once
    /// the reward is claimed and the mails are read, a login leaves the flag off.
    /// </summary>
    [Fact]
    public void EachLoginRemindsOfAGiftInTheMails()
    {
        Ask(Sender.SendReadMail(new()));
        Assert.True(LogIn("mo").Data.NewMailFlag);
        Ask(Sender.SendClaimMailReward(new()));
        Ask(Sender.SendReadMail(new()));
        Assert.False(LogIn("mo").Data.NewMailFlag);
    }

    [Fact]
    public void VitalityComesBackFromTheMomentItIsMissing()
    {
        // Vitality recovers by four points a minute, up to 60.
        Device.Now = Device.Now.AddHours(1);
        // Paying 20 of 60 points leaves 40 and starts the recovery at this moment. The hour before
        // must not count, or the points would return at once.
        Change(player => player.Pay(CurrencyTypes.Vitality, 20));
        var begin = Device.Now;
        // One second short of a minute brings nothing, and the recovery time stays at its
        // beginning.
        Device.Now = begin.AddSeconds(59);
        Assert.Equal((begin, 40), (Ask(Sender.SendVitalityRecover(new())).RecoverTime, Client.Data!.Vitality));
        // 150 seconds hold two whole minutes, so 2 * 4 = 8 points arrive and 40 becomes 48. The
        // recovery time moves on by two minutes only, which keeps the remaining 30 seconds for the
        // next point in time.
        Device.Now = begin.AddSeconds(150);
        Assert.Equal((begin.AddMinutes(2), 48), (Ask(Sender.SendVitalityRecover(new())).RecoverTime, Client.Data.Vitality));
        // An hour would be worth far more than the missing points, so this checks that recovery
        // stops at 60.
        Device.Now = begin.AddHours(1);
        Assert.True(Ask(Sender.SendVitalityRecover(new())).Success);
        Assert.Equal(60, Client.Data.Vitality);
    }

    [Fact]
    public void EachDayBringsTasksAndOffers()
    {
        Assert.Equal(["Daily_Cook1", "Daily_Card1", "Daily_Level1"], Client.Data!.DailyTaskSlots.Select(slot => slot.DailyTask));
        // The default index 0 means Daily_Cook1, which has made no progress yet.
        Assert.Equal("ConditionInvalid", Refusal(Sender.SendClaimDailyTaskReward(new())));
        Change(player =>
        {
            // Three of these events complete the first task.
            for (var i = 0; i < 3; i++) player.HandleDailyTaskEvent(new DTCondition_OpenHotpot().EventKey);
        });
        Assert.Equal(100, Ask(Sender.SendClaimDailyTaskReward(new())).Rewards.Gold);
        Assert.Equal("RewardAlreadyClaimed", Refusal(Sender.SendClaimDailyTaskReward(new())));
        // This purchase gives the chest a count that the next day has to set back to 0.
        Ask(Sender.SendShopOpenChest(new()));

        // A reset on the same day succeeds but changes nothing: the claimed task stays claimed.
        // Only the request after a full day clears the claims and the chest's count.
        var first = Ask(Sender.SendDailyResetTime(new()));
        Assert.Equal((true, Device.Now, 1), (first.Success, first.Time, Client.Data.DailyTaskSlots.Count(slot => slot.IsClaimed)));
        Device.Now = Device.Now.AddDays(1);
        Assert.Equal(Device.Now, Ask(Sender.SendDailyResetTime(new())).Time);
        Assert.Equal((0, 0), (Client.Data.DailyTaskSlots.Count(slot => slot.IsClaimed), Client.Data.ShopChests[0].BuyCount));
    }

    [Fact]
    public void AnUnclaimedRewardOfATaskComesWithTheNextDay()
    {
        Change(player =>
        {
            for (var i = 0; i < 3; i++) player.HandleDailyTaskEvent(new DTCondition_OpenHotpot().EventKey);
            // This one event completes the second task, whose reward is deliberately left
            // unclaimed.
            player.HandleDailyTaskEvent(new DTCondition_LevelUpCard().EventKey);
        });
        Ask(Sender.SendClaimDailyTaskReward(new()));
        Device.Now = Device.Now.AddDays(1);
        // The second request on the same day must not pay the reward again. Gold is the starting
        // 300 plus the 100 claimed, and the second slot starts again at 0.
        for (var i = 0; i < 2; i++) Ask(Sender.SendDailyResetTime(new()));
        // The 100 gold were claimed. The 20 points of experience weren't, and bring the next level.
        Assert.Equal((400, 2, 0), (Client.Data!.Gold, Client.Data.CharacterLevel, Client.Data.DailyTaskSlots[1].Value));
    }

    [Fact]
    public void VitalityThatFindsNoRoomIsNotLost()
    {
        Change(player =>
        {
            // 60 - 6 leaves 54, so only 6 of the 20 points claimed below fit and 14 have to wait.
            player.Pay(CurrencyTypes.Vitality, 6);
            for (var i = 0; i < 3; i++) player.HandleDailyTaskEvent(new DTCondition_ClearLevel().EventKey);
        });
        // The slot is looked up by its task, since the claim needs the index.
        var index = Client.Data!.DailyTaskSlots.FindIndex(slot => slot.DailyTask == "Daily_Level1");
        // The reply names the full 20 points, including those that don't fit yet.
        Assert.Equal(20, Ask(Sender.SendClaimDailyTaskReward(new() { Index = index })).Rewards.Vitality);
        Assert.Equal(60, Client.Data.Vitality);

        // Of the 14 points that wait, 8 replace those that the player spends, and 5 more find room on the next level.
        Change(player => player.Pay(CurrencyTypes.Vitality, 8));
        Assert.Equal(60, Client.Data.Vitality);
        // 20 points of experience bring the next level, whose limit is 65. Of the 6 points still
        // waiting, 5 fit and 1 remains.
        Change(player => player.Give(new() { Experience = 20 }));
        Assert.Equal(65, Client.Data.Vitality);
        // 65 - 10 = 55, and the last waiting point makes it 56. After that nothing is left to
        // refill with.
        Change(player => player.Pay(CurrencyTypes.Vitality, 10));
        Assert.Equal(56, Client.Data.Vitality);
    }

    [Fact]
    public void StarChestsComeEachDayAndStarsStay()
    {
        Change(player =>
        {
            player.UnlockGameSystem(GameSystemEnum.ChallengeCat);
            // The first chest of a day costs 6 stars, so 13 become 7. The second one costs more
            // than that and is refused.
            player.UpdateChestChallenge(13, 0);
        });
        Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge }));
        Assert.Equal("NotEnoughStar", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge })));
        Device.Now = Device.Now.AddDays(1);
        Ask(Sender.SendDailyResetTime(new()));
        // The new day sets the number of opened chests back to 0 but keeps the 7 stars, which pay
        // for the cheaper first chest again.
        Assert.Equal((7, 0), (Client.Data!.ChallengeChest.Value, Client.Data.ChallengeChest.Times));
        Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge }));
    }

    [Fact]
    public void ThereAreNoCardsForPetsAtTheirHighestLevel()
    {
        Change(static player =>
        {
            // The highest level comes from the pet's own data, so the test holds when the levels
            // are rebalanced.
            player.GetPetItem("Pet_Duck")!.Level = DataStorage.GetObject<PetInfo>("Pet_Duck")!.GetLevelMax();
            player.UpdatePetItem("Pet_Duck");
        });
        Device.Now = Device.Now.AddDays(1);
        // The login has to bring the new day's offer; no reset is requested here.
        LogIn("mo");
        var offer = Client.Data!.ShopCardItems.ConvertAll(static item => item.Card);
        // Without this check, an empty offer would satisfy the next assertion.
        Assert.NotEmpty(offer);
        Assert.DoesNotContain("Pet_Duck", offer);
    }

    [Fact]
    public void CardsGetDearerAndSellOut()
    {
        Change(player => player.Earn(CurrencyTypes.Gold, 10_000));
        var card = Client.Data!.ShopCardItems[0].Card;
        // A card can be bought 20 times. Counts below 1, one above the limit and the largest
        // integer get the same refusal, and none of them may cost gold, as the exact sum below
        // shows.
        foreach (var count in new[] { -1, 0, 21, int.MaxValue }) Assert.Equal("TimesLimitExceeded",
            Refusal(Sender.SendShopBuyCard(new() { Card = card, Count = count })));
        Assert.Equal("PetNotFound", Refusal(Sender.SendShopBuyCard(new() { Card = "Pet_Dragon", Count = 1 })));
        // The price is 20 + 40 + ... + 400 = 20 * 210 = 4200 gold. The player has the 10,000
        // earned above and the 300 from the start.
        Ask(Sender.SendShopBuyCard(new() { Card = card, Count = 20 }));
        // The first card costs 20 gold, and each further one costs 20 more than the last.
        Assert.Equal((10_300 - 4200, 20), (Client.Data.Gold, Client.GetPetItem(card)!.CardNum));
        // The limit counts earlier purchases too, so even a single further card is refused.
        Assert.Equal("TimesLimitExceeded", Refusal(Sender.SendShopBuyCard(new() { Card = card, Count = 1 })));
    }

    [Fact]
    public void TheShopStrengthensFourOfThePlayersPets()
    {
        Change(player =>
        {
            // The extra pets leave at least one that isn't among the four offers, which the search
            // for other relies on.
            foreach (var pet in new[] { "Pet_Cat", "Pet_Frog", "Pet_Pig", "Pet_Rabbit" })
                player.Give(new() { Gold = 250, Cards = [new() { PetCard = pet, Count = 1 }] });
            foreach (var pet in player.Data.Pets) pet.Level = 2;
            // The loop walks a copy, so updating a pet may change the list meanwhile.
            foreach (var pet in player.Data.Pets.ToArray()) player.UpdatePetItem(pet.Pet);
        });
        Device.Now = Device.Now.AddDays(1);
        Ask(Sender.SendDailyResetTime(new()));
        var offers = Client.Data!.ShopCardStrengthen.ConvertAll(static offer => offer.Card);
        // Counting distinct pets that the player owns rules out both repeated offers and unknown
        // pets.
        Assert.Equal(4, offers.Distinct().Count(pet => Client.GetPetItem(pet) != null));
        // The price of 130 gold checked below is that of a pet of normal rarity. The other pet
        // belongs to the player but isn't on offer.
        var (pet, other) = (offers.Find(pet => DataStorage.GetObject<PetInfo>(pet)!.Rare == RareValue.Normal)!,
            Client.Data.Pets.Find(pet => !offers.Contains(pet.Pet))!.Pet);
        Assert.Equal("SystemNotOpen", Strengthen(pet));
        Ask(Sender.SendOpenGameSystem(new() { GameSystem = GameSystemEnum.ShopStrengthen }));
        foreach (var count in new[] { -1, 0, 2, int.MaxValue }) Assert.Equal("RequestIsInvalid", Strengthen(pet, count));
        Assert.Equal("PetNotFound", Strengthen(other));

        var gold = Client.Data.Gold;
        Ask(Sender.SendShopBuyStrengthen(new() { Card = pet, Count = 1 }));
        // The pet itself reports no rest after the purchase. It is the shop's offer that rests, as
        // the next refusal shows.
        Assert.Equal((gold - 130, 1, false), (Client.Data.Gold, Client.GetPetItem(pet)!.Strengthen, Client.GetPetItem(pet)!.IsInCD()));
        Assert.Equal("ShopCardStrengthenInCD", Strengthen(pet));
        // The offer rests for half an hour. Each diamond ends five minutes of it.
        var diamonds = Client.Data.Diamond;
        // No time has passed, so the whole half hour is paid for: 30 / 5 = 6 diamonds.
        Ask(Sender.SendShopClearStrengthenCD(new() { Card = pet }));
        Assert.Equal(diamonds - 6, Client.Data.Diamond);
        Ask(Sender.SendShopBuyStrengthen(new() { Card = pet, Count = 1 }));
        // Two purchases are the most this pet can take at its level, and this limit is reported
        // ahead of the offer's rest.
        Assert.Equal("MaxPetStrengthen", Strengthen(pet));

        // Without any prices a purchase must be refused and not be free. This comes last because
        // nothing can be bought afterwards.
        ShopConfig.Default!.ShopStrengthenPrices.Clear();
        Assert.Equal("RequestIsInvalid", Strengthen(offers.Find(card => card != pet)!));

        string Strengthen(string card, int count = 1) => Refusal(Sender.SendShopBuyStrengthen(new() { Card = card, Count = count }));
    }

    [Fact]
    public void ChestsHavePricesLimitsAndRests()
    {
        Assert.InRange(Ask(Sender.SendShopOpenChest(new())).Rewards.Gold, 40, 70);
        Assert.Equal("IsInCD", Refusal(Sender.SendShopOpenChest(new())));
        // Half an hour ends the rest of the first shop chest, but isn't enough for the timer chest
        // further down.
        Device.Now = Device.Now.AddMinutes(30);
        Ask(Sender.SendShopOpenChest(new()));
        // This chest costs more diamonds than the player has.
        Assert.Equal("NotEnoughDiamond", Refusal(Sender.SendShopOpenChest(new() { Index = 2, ConsumeDiamond = true })));
        Assert.Equal("DataNotFound", Refusal(Sender.SendShopOpenChest(new() { Index = 5 })));

        Assert.Equal("TimeIsNotUp", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })));
        Device.Now = Device.Now.AddHours(4);
        Assert.Single(Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })).Rewards.Hotpots);
        Assert.Equal("NotEnoughRing", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Ring })));
        Change(player => player.Earn(CurrencyTypes.Ring, 40));
        Assert.Equal(80, Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Ring })).Rewards.Gold);
        Assert.Equal("NotEnoughStar", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge })));
        // Opening costs 6 of these 7 stars, which leaves 1 and counts one opened chest.
        Change(player => player.UpdateChestChallenge(7, 0));
        Assert.InRange(Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge })).Rewards.Diamond, 5, 8);
        Assert.Equal((1, 1), (Client.Data!.ChallengeChest.Value, Client.Data.ChallengeChest.Times));
    }

    [Fact]
    public void DamagedSeasonLevelsDontKeepThePlayerOut()
    {
        var player = Client.PlayerId;
        // Another player logs in first, so that the record is damaged while its owner isn't the
        // one playing.
        LogIn("lin");
        var season = Servers.Context.Players.Get(player).Data.SeasonData;
        season.Level = season.ClaimedLevel = season.ClaimedLevelEx = -1;
        LogIn("mo");
        Change(static player => player.Give(new() { Experience = 210 }));
        // This is the level that an undamaged season reaches with 210 points, so counting didn't
        // start from -1.
        Assert.Equal(5, Client.Data!.SeasonData.Level);
        Ask(Sender.SendClaimSeasonLevelReward(new() { Level = 1 }));
    }

    [Fact]
    public void TheSeasonRisesWithExperience()
    {
        Assert.Equal("ConditionInvalid", Refusal(Sender.SendClaimSeasonLevelReward(new() { Level = 1 })));
        Change(player => player.Give(new() { Experience = 210 }));
        // The first five levels take 200 points together, and 10 remain towards the sixth.
        Assert.Equal((5, 10), (Client.Data!.SeasonData.Level, Client.Data.SeasonData.Experience));
        // Level 2 has been reached, but rewards are claimed in order and level 1 is still open.
        Assert.Equal("ConditionInvalid", Refusal(Sender.SendClaimSeasonLevelReward(new() { Level = 2 })));
        for (var level = 1; level <= 5; level++) Ask(Sender.SendClaimSeasonLevelReward(new() { Level = level }));
        Assert.Equal("RewardAlreadyClaimed", Refusal(Sender.SendClaimSeasonLevelReward(new() { Level = 5 })));
        // The first extra reward belongs to level 5, the next one to level 10.
        Assert.Equal(10, Ask(Sender.SendClaimSeasonLevelReward(new() { Level = 5, ItemEx = true })).Reward.Diamond);
        // The counter moves to 9, just below the next level with an extra reward.
        Assert.Equal(9, Client.Data.SeasonData.ClaimedLevelEx);

        Assert.Equal("NotEnoughCard", Refusal(Sender.SendClaimSeasonChestReward(new())));
        Change(player => player.AddInventoryItem("Item_PaperLantern", 15));
        Assert.Equal(9, Ask(Sender.SendClaimSeasonChestReward(new())).Reward.Cards.Single().Count);
    }

    [Fact]
    public void AClaimWithoutRoomWaitsAndChangesNothing()
    {
        Device.Now = Device.Now.AddHours(4);
        // These two hotpots take up the room that the chest's hotpot would need.
        Change(player => player.Give(new() { Hotpots = [new() { Hotpot = "Hotpot_Gold_N" }, new() { Hotpot = "Hotpot_Gold_N" }] }));
        Assert.Equal("SlotIsFull", Refusal(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })));
        // Cooking moves a hotpot out of its slot and so makes room for one more.
        Ask(Sender.SendStartCooking(new()));
        // The only stove is in use now.
        Assert.Equal("SlotIsNotEmpty", Refusal(Sender.SendStartCooking(new() { Index = 1 })));
        // The chest can still be opened, so the refusal above has neither used it up nor restarted
        // its timer.
        Assert.Single(Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer })).Rewards.Hotpots);
    }
}
