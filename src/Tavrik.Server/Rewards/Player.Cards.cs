namespace Tavrik.Server;

// Chooses the cards in rewards. Most are for pets that the player already has, a few for new ones.
partial class Player
{
    void DrawCards(RewardInfo reward, RewardPoolExItem item, float? newCardRate)
    {
        if (item.StrengthenLvMax > 0)
        {
            DrawCards(reward, item.StrengthenCardRare, item.PetCardCount, 1, newCardRate);
            foreach (var card in reward.Cards) card.Strengthen = Between(item.StrengthenLvMin, item.StrengthenLvMax);
            return;
        }
        var legend = HasLuck(item.PetCardPercentSSR) ? Math.Max(item.PetCardMaxSSR, item.PetCardMinSSR) : item.PetCardMinSSR;
        var epic = item.PetCardMinSR + (HasLuck(item.PetCardPercentSR) ? 1 : 0);
        var rare = item.PetCardMinR + (HasLuck(item.PetCardPercentR) ? 1 : 0);
        var normal = item.PetCardCount - legend - epic - rare;

        // Each rarity above normal gets one kind of pet. The normal cards share the other kinds.
        var kinds = item.PetCardTypeMax - new[] { legend, epic, rare }.Count(count => count > 0);
        DrawCards(reward, RareValue.Legend, legend, 1, newCardRate);
        DrawCards(reward, RareValue.Epic, epic, 1, newCardRate);
        DrawCards(reward, RareValue.Rare, rare, 1, newCardRate);
        DrawCards(reward, RareValue.Normal, normal, kinds, newCardRate);
    }

    void DrawCards(RewardInfo reward, RareValue rare, int count, int kinds, float? newCardRate)
    {
        kinds = Math.Clamp(kinds, 1, Math.Max(count, 1));
        for (; count > 0 && kinds > 0; kinds--)
        {
            // Divides the cards roughly equally among the kinds; the last kind gets the rest.
            var some = kinds == 1 ? count : Between(1, Math.Max(1, 2 * count / kinds - 1));
            some = Math.Min(some, count - kinds + 1);
            reward.AddCard(PickPet(rare, reward, newCardRate), some);
            count -= some;
        }
    }

    string? PickPet(RareValue rare, RewardInfo reward, float? newCardRate)
    {
        var owned = GetPetsByRare(rare).Select(pet => pet.Pet).Where(IsLeft).ToList();
        var unknown = PetInfo.GetPetsByCharacterLevel(Data.CharacterLevel, rare)
            .Where(pet => PetInfo.IsUnlockableInCommonChest(pet) && GetPetItem(pet) == null && IsLeft(pet)).ToList();
        return PickPet(owned, unknown, newCardRate) ?? GetPetsByRare(rare).FirstOrDefault()?.Pet ?? DefaultPet(rare);

        bool IsLeft(string pet) => !reward.Cards.Exists(card => card.PetCard == pet);
    }

    string? PickPet(List<string> owned, List<string> unknown, float? newCardRate)
    {
        var rate = newCardRate ?? PlayerConfig.Default!.GetDefaultNewCardConfigObject()?.Rate ?? 0;
        var isNew = unknown.Count > 0
            && (owned.Count == 0 || Internal.NewCardDaily < PlayerConfig.Default!.MaxNewCardDaily && HasLuck(rate));
        if (isNew) Internal.NewCardDaily++;
        return isNew ? unknown.GetRandomListItem(Random) : PickNeediest(owned);
    }

    /// <summary>
    /// Picks the pet that needs the fewest cards for its next level. Pets that already have enough cards only get more if the
    /// others have, too: the player first needs gold for their levels.
    /// </summary>
    public string? PickNeediest(List<string> pets) => pets.MinBy(GetNeed);

    /// <summary>Returns the number of further levels for which a pet has enough cards, and how many are missing for the one after.</summary>
    (int PaidLevels, int MissingCards) GetNeed(string key)
    {
        if (GetPetItem(key) is not { } pet) return default;
        var (levels, cards) = (0, pet.CardNum);
        foreach (var level in pet.GetCardLevelUpInfo()!.LevelUps.Skip(pet.Level))
        {
            if (cards < level.CardNum) return (levels, level.CardNum - cards);
            cards -= level.CardNum;
            levels++;
        }
        return (int.MaxValue, 0);
    }

    // If the player's level is too low for any pet of this rarity, the chest still has to contain the promised card.
    static string? DefaultPet(RareValue rare) => (rare switch
    {
        RareValue.Rare => ShopConfig.Default!.DefaultRareCard,
        RareValue.Epic => ShopConfig.Default!.DefaultEpicCard,
        RareValue.Legend => ShopConfig.Default!.DefaultLegendCard,
        _ => [],
    }).OfType<CardPet>().FirstOrDefault()?.Pet;
}
