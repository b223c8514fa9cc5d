namespace Tavrik.Model;

/// <summary>A pet whose cards the shop offers to a player, with the number already bought.</summary>
[Record("9b1d5576-7c2f-4792-9a53-33c9b9fa54a5")]
public partial class ShopCardItem
{
    [Key<PetInfo>] public string Card;
    public int Times;
    public DateTime CDEndTimeStamp;
    public DateTime CDStartTimeStamp;

    /// <summary>
    /// Returns the price of several cards, in gold. Each costs more than the one before. Returns -1 if there aren't enough left.
    /// </summary>
    public int GetLevelGold(ShopConfig shopConfig, int count)
    {
        if (PriceIn(shopConfig) is not { } price || Times + count > price.Count) return -1;
        return count <= 0 ? 0 : price.Prices * (count * Times + count * (count + 1) / 2);
    }

    public int GetLevelUpRemainTimes(ShopConfig shopConfig) => PriceIn(shopConfig) is { } price ? price.Count - Times : 0;

    /// <summary>Returns the price for strengthening the pet at a level, or -1 if there is none.</summary>
    public int GetStrengthenGold(ShopConfig shopConfig, int petLevel) => StrengthenPriceIn(shopConfig)?.GetPrice(petLevel) ?? -1;

    /// <summary>Starts the cooldown after a strengthening.</summary>
    public void UpdateCoolDownTimeStamp(ShopConfig shopConfig)
    {
        if (StrengthenPriceIn(shopConfig) is not { } price) return;
        CDStartTimeStamp = ModelClock.Now;
        CDEndTimeStamp = CDStartTimeStamp.AddSeconds(price.CoolDown);
    }

    public void ClearCoolDownTimeStamp() => CDStartTimeStamp = CDEndTimeStamp = ModelClock.Now;

    public bool IsInCD() => CDEndTimeStamp > ModelClock.Now;

    /// <summary>Returns the price in diamonds for ending the cooldown immediately.</summary>
    public int GetClearCDDiamond(ShopConfig shopConfig) => shopConfig.ConvertDiamondFromCDTime(CDEndTimeStamp - ModelClock.Now);

    ShopCardPriceConfigB? PriceIn(ShopConfig shopConfig) =>
        GetCardObject() is { } pet ? shopConfig.ShopCardPrices.Find(price => price?.Rare == pet.Rare) : null;

    ShopCardStrengthenPrice? StrengthenPriceIn(ShopConfig shopConfig) =>
        GetCardObject() is { } pet ? shopConfig.ShopStrengthenPrices.Find(price => price?.Rare == pet.Rare) : null;
}

/// <summary>The number of cards that a player can buy of each pet of one rarity, and the price of the first.</summary>
[Record("e01ec931-eb49-4b99-afb9-91b24af6674d")]
public partial class ShopCardPriceConfigB
{
    public RareValue Rare;
    public int Count;
    public int Prices;
}

/// <summary>The prices for strengthening pets of one rarity, by level, and the cooldown in seconds.</summary>
[Record("98a2f39e-51e2-41ad-8511-afd108b078b1")]
public partial class ShopCardStrengthenPrice
{
    public RareValue Rare;
    public List<int> Prices = [];
    public int CoolDown;

    /// <summary>Returns the price for a pet at a level.</summary>
    public int GetPrice(int petLevel) => Prices.GetListItemMinMax(petLevel - 1);
}

/// <summary>Prices of one rarity.</summary>
[Record("7fb63a4c-500d-4ef7-b355-034e74e1b5be")]
public partial class ShopCardPriceConfig
{
    public RareValue Rare;
    public List<int> Prices = [];
}

/// <summary>A pet and its strength.</summary>
[Record("70503f77-e714-4778-b8cb-8b30fee3af24")]
public partial class ShopCardStrengthen
{
    [Key<PetInfo>] public string PetInfo;
    public int Strength;
}
