namespace Tavrik.Server;

// Gives rewards to the player. Everything that a player receives goes through these methods.
partial class Player
{
    /// <summary>
    /// Gives a reward and returns the part that the player has actually received. Hotpots without a free slot are left
    /// out. Vitality above the maximum is added later, so it counts as received.
    /// </summary>
    public RewardInfo Give(RewardInfo? reward, bool areHotpotsGrabbed = false)
    {
        var given = ObjectType.Clone(reward) ?? new();
        // Experience comes first, because a new level raises the maximum of vitality.
        GiveExperience(given.Experience);
        GiveVitality(given.Vitality);
        foreach (var currency in RewardInfo.Currencies)
            if (currency is not (CurrencyTypes.Experience or CurrencyTypes.Vitality)) Earn(currency, given.GetCurrency(currency));
        foreach (var cards in given.Cards) GiveCards(cards);
        foreach (var item in given.InventoryItems) AddInventoryItem(item.Item, item.Count);
        given.Hotpots.RemoveAll(hotpot => !GiveHotpot(hotpot, areHotpotsGrabbed));
        return given;
    }

    /// <summary>
    /// Gives a reward. If there isn't a free slot for each of its hotpots, the request fails, so that the player can
    /// claim it later.
    /// </summary>
    public RewardInfo Claim(RewardInfo? reward)
    {
        var given = Give(reward);
        // The exception undoes everything that was given.
        if (given.Hotpots.Count < reward?.Hotpots.Count) throw new TavrikException(TavrikStatusCode.SlotIsFull);
        return given;
    }

    /// <summary>Adds to a currency and returns by how much it has grown.</summary>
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

    /// <summary>Gives cards of a pet and returns them as a reward.</summary>
    public RewardInfo GiveCards(string pet, int count) =>
        Give(new() { Type = RewardTypes.Chest, Cards = [new() { PetCard = pet, Count = count }] });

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
        // The contents depend on the rank at which the hotpot was won.
        hotpot.Rank = Data.BattleRank;
        if (hotpot.Duration == 0) hotpot.Duration = QuorlGameConfig.Default!.GetWholeSeconds(info.CookingDuration);
        UpdateHotpotSlot(slot, hotpot);
        Stats.AddHotpot(hotpot.Hotpot, isGrabbed);
        return true;
    }
}
