/*
 * Plans the trader's visits as site items with a start and an end, and fills each with pet cards.
 * InviteTrader sets up the first visit, and ScheduleNextTraderVisit replaces an ended one,
 * counting from its stored end. Both go through ScheduleTraderVisit, which draws new cards with
 * OfferTraderCards.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

// The trader visits for a few hours, with different cards each time, and then stays away for longer.
partial class Player
{
    /// <summary>Starts the trader's visits, the first one immediately.</summary>
    void InviteTrader()
    {
        if (MistBusinessmanConfig.Default is { Site.Length: > 0 } config && !GetIsSiteOpened(config.Site))
            ScheduleTraderVisit(config, Now);
    }

    /// <summary>Plans the next visit once the last one has ended.</summary>
    void ScheduleNextTraderVisit()
    {
        // With a duration of zero, the loop below might never move forward.
        if (MistBusinessmanConfig.Default is not { DurationTimeH: > 0 } config) return;
        if (GetSiteItem(config.Site) is not { } site || !site.GetIsEnded(Now)) return;
        var start = site.EndTime;
        // The pause is the duration plus a random number of hours: with 4 and a draw of 20, the
        // next visit starts 24 hours after the last end. Visits that would already be over are
        // skipped, so a long absence leaves no backlog.
        do start = start.AddHours(config.DurationTimeH + Between(config.OpeningTimeMinH, config.OpeningTimeMaxH));
        while (start.AddHours(config.DurationTimeH) < Now);
        ScheduleTraderVisit(config, start);
    }

    void ScheduleTraderVisit(MistBusinessmanConfig config, DateTime start) => UpdateSiteItem(new()
    {
        Site = config.Site,
        TimeEnabled = true,
        StartTime = start,
        EndTime = start.AddHours(config.DurationTimeH),
        ShopItems = OfferTraderCards(config),
    }, opened: true);

    List<SiteShopItem> OfferTraderCards(MistBusinessmanConfig config)
    {
        var items = new List<SiteShopItem>();
        // With 2 diamond and 3 ring cards, indexes 0 and 1 cost diamonds and 2 to 4 cost rings. If
        // the pets run out, ring cards are the first to be missing.
        for (var i = 0; i < config.NumDiamondCard + config.NumRingCard; i++)
        {
            if (PickTraderPet(config, items) is not { } pet) break;
            var (isNew, rare) = (GetPetItem(pet) == null, DataStorage.GetObject<PetInfo>(pet)!.Rare);
            items.Add(new()
            {
                Key = pet,
                Text = config.ShopItemText,
                Quality = RareHelper.GetQuality(rare),
                Prices = i < config.NumDiamondCard
                    ? [Price(CurrencyTypes.Diamond, config.GetPriceDiamondCardObject(), rare)]
                    : [Price(CurrencyTypes.Ring, config.GetPriceRingCardObject(), rare), .. PickSauce(config)],
                Reward = new() { Cards = [new() { PetCard = pet, Count = 1 }] },
                BuyTimesLimit = config.MaxBuyingTimes,
                FlashingLight = isNew,
            });
        }
        return items;
    }

    /// <summary>
    /// Returns null when no eligible pet is left: both groups are then empty, and MinBy yields
    /// null.
    /// </summary>
    string? PickTraderPet(MistBusinessmanConfig config, List<SiteShopItem> taken)
    {
        var pets = PetInfo.GetPetsByCharacterLevel(Data.CharacterLevel).Where(pet => !taken.Exists(item => item.Key == pet))
            .ToLookup(pet => GetPetItem(pet) == null);
        // Luck only decides while both kinds are left; otherwise the remaining kind is used.
        var isNew = pets[true].Any() && (!pets[false].Any() || HasLuck(config.GetNewCardConfigObject()?.Rate ?? 0));
        // Cards of pets that already have enough of them for their next level would hardly ever be bought.
        return pets[isNew].ToLookup(pet => GetNeed(pet).PaidLevels).MinBy(static group => group.Key)?.ToList().GetRandomListItem(Random);
    }

    // Rarer cards cost more.
    static CurrencyValue Price(CurrencyTypes currency, ValueLevelUpInfo? prices, RareValue rare) =>
        new() { CurrencyType = currency, Value = (int)(prices?.GetValue((int)rare) ?? 0) };

    /// <summary>
    /// Drawing None leaves the card with its ring price alone.
    /// </summary>
    IEnumerable<CurrencyValue> PickSauce(MistBusinessmanConfig config)
    {
        var sauce = config.AdditionalRingCurrencyTypes.GetRandomListItem(Random);
        return sauce == CurrencyTypes.None ? [] : [new() { CurrencyType = sauce, Value = config.AdditionalRingCurrencyCount }];
    }
}
