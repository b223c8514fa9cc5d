namespace Tavrik.Model;

/// <summary>What the shop sells, and what a diamond buys.</summary>
[Record("bc537204-b034-43d8-9a97-b063914ed95f"), Singleton]
public partial class ShopConfig
{
    public List<ShopCardPriceConfigB> ShopCardPrices = [];
    public List<ShopCardStrengthenPrice> ShopStrengthenPrices = [];
    public List<Card> DefaultRareCard = [];
    public List<Card> DefaultEpicCard = [];
    public List<Card> DefaultLegendCard = [];
    public float DiamondGoldRate;
    public float DiamondRingRate;
    public float DiamondVitialityRate;
    public float DiamondTimeRate;
    public float DiamondCDTimeRate;
    public List<MagicItemDiamondConsume> DiamondOnMagicItems = [];
    public List<ShopChestConfig> ShopChests = [];

    // What diamonds cost in place of something missing, or of waiting. Any positive amount costs at least one.
    public int ConvertDiamondFromGold(int gold) => gold < 1 ? 0 : Diamonds(gold, DiamondGoldRate);
    public int ConvertDiamondFromRing(int ring) => ring < 1 ? 0 : Diamonds(ring, DiamondRingRate);
    public int ConvertDiamondFromVitality(int vitality) => vitality < 1 ? 0 : Diamonds(vitality, DiamondVitialityRate);
    public int ConvertDiamondFromTime(int seconds) => seconds < 0 ? 0 : Diamonds(seconds, DiamondTimeRate);
    public int ConvertDiamondFromTime(TimeSpan time) => ConvertDiamondFromTime((int)time.TotalSeconds);
    public int ConvertDiamondFromCDTime(int seconds) => seconds < 0 ? 0 : Diamonds(seconds, DiamondCDTimeRate);
    public int ConvertDiamondFromCDTime(TimeSpan time) => ConvertDiamondFromCDTime((int)time.TotalSeconds);

    /// <summary>What using a magic item costs when the player holds none; never free.</summary>
    public int ConvertDiamondFromMagicItem(MagicItemTypes type) =>
        Math.Max(1, DiamondOnMagicItems.Find(item => item?.MagicItemType == type)?.Diamond ?? 1);

    public int GetMaxShopCardBuyTimes(RareValue rare) => ShopCardPrices.Find(price => price?.Rare == rare)?.Count ?? 0;

    // Conversions to whole numbers saturate, so a rate of 0 makes the price the highest there is.
    static int Diamonds(int amount, float rate) => (int)MathF.Ceiling(amount / rate);
}
