namespace Tavrik.Model;

/// <summary>The offers of the shop, and the value of diamonds.</summary>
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

    // The price in diamonds for missing currencies or for skipping a wait. Any positive amount costs at least one diamond.
    public int ConvertDiamondFromGold(int gold) => gold < 1 ? 0 : Diamonds(gold, DiamondGoldRate);
    public int ConvertDiamondFromRing(int ring) => ring < 1 ? 0 : Diamonds(ring, DiamondRingRate);
    public int ConvertDiamondFromVitality(int vitality) => vitality < 1 ? 0 : Diamonds(vitality, DiamondVitialityRate);
    public int ConvertDiamondFromTime(int seconds) => seconds < 0 ? 0 : Diamonds(seconds, DiamondTimeRate);
    public int ConvertDiamondFromTime(TimeSpan time) => ConvertDiamondFromTime((int)time.TotalSeconds);
    public int ConvertDiamondFromCDTime(int seconds) => seconds < 0 ? 0 : Diamonds(seconds, DiamondCDTimeRate);
    public int ConvertDiamondFromCDTime(TimeSpan time) => ConvertDiamondFromCDTime((int)time.TotalSeconds);

    /// <summary>Returns the price in diamonds for using a magic item that the player doesn't have. It is never 0.</summary>
    public int ConvertDiamondFromMagicItem(MagicItemTypes type) =>
        Math.Max(1, DiamondOnMagicItems.Find(item => item?.MagicItemType == type)?.Diamond ?? 1);

    public int GetMaxShopCardBuyTimes(RareValue rare) => ShopCardPrices.Find(price => price?.Rare == rare)?.Count ?? 0;

    // With a rate of 0, the price becomes int.MaxValue, because the conversion limits the result.
    static int Diamonds(int amount, float rate) => (int)MathF.Ceiling(amount / rate);
}
