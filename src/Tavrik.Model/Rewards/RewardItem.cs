namespace Tavrik.Model;

/// <summary>One entry of a reward, of any kind.</summary>
public abstract partial class RewardItem
{
    /// <summary>Adds the entry to a reward. Returns false if this isn't possible.</summary>
    public virtual bool AddToRewardInfo(GameDataCache cache, RewardInfo info) => false;

    /// <summary>Returns the appearance of the chest that contains the entry.</summary>
    public virtual ChestQuality GetChestQuality() => ChestQuality.Quality1;

    protected static ChestQuality QualityOf(RareValue? rare) =>
        rare is { } known && Enum.IsDefined(known) ? RareHelper.GetQuality(known) : ChestQuality.Quality1;
}

[Record("a52b9054-e210-426d-9a12-52663311187f", Family = typeof(ModelServerFormatter))]
public partial class RewardItemCurrency : RewardItem
{
    public CurrencyTypes Currency;
    public int Value;

    public override ChestQuality GetChestQuality() => Currency is CurrencyTypes.Diamond or CurrencyTypes.Ring or CurrencyTypes.BlackIronCoin
        ? ChestQuality.Quality4
        : ChestQuality.Quality3;
}

[Record("201346dd-e7dc-4d4a-9df1-7671ad14e748", Family = typeof(ModelServerFormatter))]
public partial class RewardItemInventoryItem : RewardItem
{
    [Key<InventoryItemInfo>] public string Item;
    public int Count;

    public override ChestQuality GetChestQuality() => QualityOf(GetItemObject()?.Rare);
}

[Record("bd639c6a-bc1c-4b46-b5e9-e141388239a1", Family = typeof(ModelServerFormatter))]
public partial class RewardItemHotpot : RewardItem
{
    [Key<HotpotInfo>] public string Hotpot;

    public override ChestQuality GetChestQuality() => QualityOf(GetHotpotObject()?.Rare);
}

/// <summary>Cards of a certain pet.</summary>
[Record("a52d572b-e4ce-4ba1-8f9c-c782ba36986c", Family = typeof(ModelServerFormatter))]
public partial class RewardItemCard : RewardItem
{
    [Key<PetInfo>] public string Card;
    public int Count;

    public override ChestQuality GetChestQuality() => QualityOf(GetCardObject()?.Rare);
}

/// <summary>Cards of a random pet of one rarity.</summary>
[Record("53c42e88-10a8-49e3-bcac-b5858b4fac6d", Family = typeof(ModelServerFormatter))]
public partial class RewardItemRareCard : RewardItem
{
    public RareValue Rare;
    public int Count;

    public override ChestQuality GetChestQuality() => QualityOf(Rare);
}
