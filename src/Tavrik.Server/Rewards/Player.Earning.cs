namespace Tavrik.Server;

// All that a player gets, he gets here.
partial class Player
{
    /// <summary>
    /// Gives a reward of a game, and tells what the player really got: a hotpot for which no slot is free is left out, and
    /// so is vitality above its maximum.
    /// </summary>
    public RewardInfo Give(RewardInfo? reward, bool areHotpotsGrabbed = false)
    {
        var given = ObjectType.Clone(reward) ?? new();
        // First, since a higher level has room for more vitality.
        GiveExperience(given.Experience);
        foreach (var currency in RewardInfo.Currencies)
            if (currency != CurrencyTypes.Experience && given.GetCurrency(currency) is > 0 and var amount)
                given.AddCurrency(currency, Earn(currency, amount) - amount);
        foreach (var cards in given.Cards) GiveCards(cards);
        foreach (var item in given.InventoryItems) AddInventoryItem(item.Item, item.Count);
        given.Hotpots.RemoveAll(hotpot => !GiveHotpot(hotpot, areHotpotsGrabbed));
        return given;
    }

    /// <summary>Gives a reward that can wait until there is room for its hotpots.</summary>
    public RewardInfo Claim(RewardInfo? reward)
    {
        var given = Give(reward);
        // The request fails, so nothing was given.
        if (given.Hotpots.Count < reward?.Hotpots.Count) throw new TavrikException(TavrikStatusCode.SlotIsFull);
        return given;
    }

    /// <summary>Adds to a balance and tells by how much it has grown.</summary>
    public int Earn(CurrencyTypes currency, int amount)
    {
        var before = GetCurrency(currency);
        UpdateCurrency(currency, int.CreateSaturating((long)before + Math.Max(amount, 0)));
        var gain = Math.Max(GetCurrency(currency) - before, 0);
        if (currency == CurrencyTypes.Gold) Stats.GoldIncome += gain;
        if (currency == CurrencyTypes.Ring) Stats.RingIncome += gain;
        if (currency == CurrencyTypes.Diamond) Stats.DiamondIncome += gain;
        if (currency == CurrencyTypes.Star) Stats.StarIncrement += gain;
        return gain;
    }

    void GiveCards(CardInstance cards)
    {
        if (cards.GetPetCardObject() == null || EnsurePetItem(cards.PetCard) is not { } pet) return;
        pet.CardNumTotal = int.CreateSaturating((long)pet.CardNumTotal + cards.Count);
        UpdateCardPet(cards.PetCard, int.CreateSaturating((long)pet.CardNum + cards.Count),
            Math.Min(pet.Strengthen + cards.Strengthen, pet.Level));
    }

    bool GiveHotpot(HotpotSlotItem hotpot, bool isGrabbed)
    {
        var slot = FindEmptyHotpotSlot();
        if (slot < 0 || hotpot.GetHotpotObject() is not { } info) return false;
        hotpot.State = HotpotSlotStates.HasHotpot;
        // What comes out of it goes by the rank at which it was won.
        hotpot.Rank = Data.BattleRank;
        if (hotpot.Duration == 0) hotpot.Duration = QuorlGameConfig.Default!.GetWholeSeconds(info.CookingDuration);
        UpdateHotpotSlot(slot, hotpot);
        Stats.AddHotpot(hotpot.Hotpot, isGrabbed);
        return true;
    }
}
