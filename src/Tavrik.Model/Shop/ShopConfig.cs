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
}
