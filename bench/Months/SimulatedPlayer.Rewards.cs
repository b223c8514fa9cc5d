/*
 * Sends the player's requests for rewards and purchases, after checking the client's cached data
 * to see whether each one can succeed. Visit calls Collect before each game and once after the
 * last, and Spend after every third game and the last. Both read the balances and slots in Cache
 * and Data again as they go, because the replies to earlier requests change them. A null from
 * _access.Ask means that there is no reply to go on with, and it ends the loops that repeat a
 * request.
 */
using Halvex;
using Tavrik.Model;
using Tavrik.QuestModel;

namespace Bench.Months;

// Collects all rewards and spends them. Requests that would be refused aren't sent, because the servers take long for them.
partial class SimulatedPlayer
{
    /// <summary>
    /// Serves both as the index into ShopChests for the price and as the index in the request, so
    /// the price that is checked is that of the chest that is opened.
    /// </summary>
    const int WoodenChest = 1;

    void Collect()
    {
        CollectHotpots();
        // The index in the request is the slot's position in the list. The loop runs over a copy,
        // so it can go on if a reply changes the list. A task without a task object is skipped,
        // because a comparison with null is false.
        foreach (var (index, slot) in Data.DailyTaskSlots.ToArray().Index())
            if (slot is { IsClaimed: false } && slot.Value >= slot.GetDailyTaskObject()?.MaxValue)
                _access.Ask(Sender.SendClaimDailyTaskReward(new() { Index = index }));
        foreach (var (index, mail) in Data.Mails.ToArray().Index())
            if (!mail.RewardClaimed) _access.Ask(Sender.SendClaimMailReward(new() { Index = index }));
        // These checks use the simulated time _now, not the computer's clock.
        if (Cache.GetGoldCatReceive(_now) > 0) _access.Ask(Sender.SendGoldCatReceive(new()));
        if (Cache.GetRingCatReceive(_now) > 0) _access.Ask(Sender.SendRingCatReceive(new()));
        if (Cache.CanGetTimerChestReward(_now)) _access.Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Timer }));
        if (Cache.CanGetChallengeChestReward()) _access.Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Challenge }));
        CollectStoryRewards();
        CollectSeason();
        CollectQuests();
        CollectAtSites();
    }

    void CollectHotpots()
    {
        // Goes through the cooking slots before the shelf, because a slot that is emptied here can
        // take a hotpot from the shelf below. IsCooking tells the server which of the two lists
        // the index belongs to.
        foreach (var (index, slot) in Data.CookingSlots.ToArray().Index())
            if (slot.State == CookingSlotStates.HotpotLost)
                _access.Ask(Sender.SendClearLostHotpot(new() { IsCooking = true, Index = index }));
            else if (slot.State == CookingSlotStates.HasHotPot && slot.FinishTime <= _now)
                _access.Ask(Sender.SendGetCookingReward(new() { Index = index }));
        // IsCookingSlotFull is asked again for each hotpot, so the loop stops starting them once
        // the last free cooking slot is taken.
        foreach (var (index, slot) in Data.HotpotSlots.ToArray().Index())
            if (slot.State == HotpotSlotStates.HotpotLost) _access.Ask(Sender.SendClearLostHotpot(new() { Index = index }));
            else if (slot.State == HotpotSlotStates.HasHotpot && !Cache.IsCookingSlotFull())
                _access.Ask(Sender.SendStartCooking(new() { Index = index }));
    }

    void CollectStoryRewards()
    {
        // A reward without a chest in the cache counts as not claimed, and one without a condition
        // counts as met, so both are requested.
        foreach (var key in DataStorage.GetCollection("StoryReward")!.DataIds.OfType<string>())
            if (Cache.GetStoryRewardChest(key)?.IsClaimed != true && IsConditionMet(key))
                _access.Ask(Sender.SendClaimStoryReward(new() { RewardKey = key }));
    }

    void CollectSeason()
    {
        // The level is read again in each round: if ClaimedLevel is 3, the request is for level 4.
        // If a request fails, CanClaim could stay true, so a null reply has to end the loop.
        while (Cache.CanClaimSeasonLevelReward()
            && _access.Ask(Sender.SendClaimSeasonLevelReward(new() { Level = Data.SeasonData.ClaimedLevel + 1 })) != null) { }
        // The extra rewards have their own counter, ClaimedLevelEx, and are marked with ItemEx.
        while (Cache.CanClaimSeasonLevelRewardEx()
            && _access.Ask(Sender.SendClaimSeasonLevelReward(new() { Level = Data.SeasonData.ClaimedLevelEx + 1, ItemEx = true })) != null) { }
        while (Cache.CanClaimSeasonChestReward() && _access.Ask(Sender.SendClaimSeasonChestReward(new())) != null) { }
    }

    void CollectQuests()
    {
        foreach (var quest in Data.Quests.Where(static quest => quest.GetIsCompleted()).ToArray())
            _access.Ask(Sender.SendClaimQuestReward(new() { Quest = quest.Quest }));
        // The copy is needed because the loop removes offers from the cache while it runs.
        foreach (var quest in Data.DailyQuestsOffer.Concat(Data.WeeklyQuestsOffer).ToArray())
        {
            // The offer is removed whatever the reply is, so it isn't requested again in the next
            // Collect.
            _access.Ask(Sender.SendBuyTimeLimitedQuest(new() { Quest = quest }));
            Cache.RemoveQuestOffer(quest);
        }
    }

    // Opens the sites' chests, and buys all goods that don't cost diamonds.
    void CollectAtSites()
    {
        foreach (var site in Data.Sites.Where(site => !site.GetIsOutOfTime(_now)).ToArray())
        {
            var info = DataStorage.GetObject<SiteInfo>(site.Site)!;
            // A site has up to two currencies for its chest, and None marks an unused one. The
            // balance is read for each, so it includes what the first chest cost.
            foreach (var (currency, amount) in new[] { (info.BankingCurrency1, info.BankingAmount1), (info.BankingCurrency2, info.BankingAmount2) })
                if (currency != CurrencyTypes.None && Cache.GetCurrency(currency) >= amount)
                    _access.Ask(Sender.SendOpenSiteChest(new() { Site = site.Site, Currency = currency }));
            foreach (var item in site.ShopItems.Where(CanBuy).ToArray())
                _access.Ask(Sender.SendBuySiteShopItem(new() { Site = site.Site, Key = item.Key }));
        }
    }

    /// <summary>
    /// A price in diamonds rules an item out, whatever the amount. An item with empty lists of
    /// prices and costs passes both checks.
    /// </summary>
    static bool CanBuy(SiteShopItem item) => !item.IsBuyTimesExceedLimit()
        && item.Prices.TrueForAll(static price => price.CurrencyType != CurrencyTypes.Diamond && Cache.GetCurrency(price.CurrencyType) >= price.Value)
        && item.InventoryItemCosts.TrueForAll(static cost => Cache.GetInventoryItemCount(cost.Item) >= cost.Count);

    // Buys places first, and then levels for pets. Only buys more cards if no pet is waiting for gold.
    void Spend()
    {
        // While an open place is too expensive, nothing else is bought, so the gold adds up for
        // it.
        if (!BuyPlaces()) return;
        // The list is built again after each level, because gold, rings and the order of the pets
        // have changed.
        while (GetPetsToRaise().FirstOrDefault(CanAfford) is { } pet
            && _access.Ask(Sender.SendPetLevelUp(new() { Key = pet.Pet })) != null) { }
        // Keeps enough rings for the most expensive next level, or 0 if no pet can rise. If that
        // level costs 30 rings and CurrencyBankingMax were 100, chests would be opened from 130
        // rings on.
        var ringsForPets = Data.Pets.Where(static pet => pet.CanLevelup()).Select(static pet => pet.GetNextLevel()!.Ring).DefaultIfEmpty().Max();
        while (Data.Ring - ringsForPets >= PlayerConfig.Default!.CurrencyBankingMax
            && _access.Ask(Sender.SendOpenChest(new() { ChestType = ChestTypes.Ring })) != null) { }
        if (Cache.IsGameSystemOpened(GameSystemEnum.ShopCard) && ShopConfig.Default!.ShopChests[WoodenChest].Value <= Data.Gold
            && !Data.Pets.Exists(static pet => pet.CanLevelup()))
            _access.Ask(Sender.SendShopOpenChest(new() { Index = WoodenChest }));
    }

    /// <summary>Returns whether the player has all places that are open at their level.</summary>
    bool BuyPlaces()
    {
        // Places are counted from 0, so the count is also the index of the next one: with 2
        // stoves, the request is for index 2. Each call buys at most one place of each kind.
        var (stove, shelf, pet) = (Data.CookingSlots.Count, Data.HotpotSlots.Count, Data.EquipPetAttackSlots);
        return Buy(Cache.CanCookingSlotOpen(stove), Cache.GetCookingSlotOpenPrice(stove), () => Sender.SendOpenCookingSlot(new() { Index = stove }))
            && Buy(pet < GameDataCache.MaxEquipPetSlot && Cache.CanPetSlotOpen(pet), QuorlGameConfig.Default!.GetOpenEquipPetSlotPrice(pet, 1),
                () => Sender.SendOpenPetSlot(new() { Count = 1 }))
            && Buy(Cache.CanHotpotSlotOpen(shelf), Cache.GetHotpotSlotOpenPrice(shelf), () => Sender.SendOpenHotpotSlot(new() { Index = shelf }));
    }

    /// <summary>
    /// True if the place isn't open yet or has just been bought, false if the gold is short or
    /// there is no reply. The request is a function because calling the sender already sends it,
    /// which must wait for the price check.
    /// </summary>
    bool Buy<T>(bool isOpen, int price, Func<IFuture<T>> request) where T : class =>
        !isOpen || price <= Data.Gold && _access.Ask(request()) != null;

    // If the next level asks for a strong pet, the player saves for the best one.
    static IEnumerable<PlayerPetItem> GetPetsToRaise() => Data.Pets.Where(static pet => pet.CanLevelup())
        .OrderByDescending(static pet => pet.Level).Take(IsNextBlockedBy<LvCondition_PetsMaxLevel>() ? 1 : Data.Pets.Count);

    /// <summary>
    /// Only for pets that can level up, as GetPetsToRaise returns them, because GetNextLevel must
    /// not be null.
    /// </summary>
    static bool CanAfford(PlayerPetItem pet) => pet.GetNextLevel()!.Gold <= Data.Gold && pet.GetNextLevel()!.Ring <= Data.Ring;
}
