/*
 * Holds the trader's settings as plain data in a singleton record, without any logic of its own.
 */
using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>The settings of the trader, who visits from time to time.</summary>
[Record("30c5b638-db70-4aad-9b63-8d1b0320ba60"), Singleton]
public partial class MistBusinessmanConfig
{
    [Key<SiteInfo>] public string Site;
    [Key<ClientTextInfo>] public string ShopItemText;
    public int OpeningTimeMinH;
    public int OpeningTimeMaxH;
    public int DurationTimeH;
    [Key<NewCardRateConfig>] public string NewCardConfig;
    public int MaxBuyingTimes;
    public int NumDiamondCard;
    /// <summary>
    /// This is the key of a price table, not an amount, whereas the number of cards next to it is a
    /// plain value.
    /// </summary>
    [Key<ValueLevelUpInfo>] public string PriceDiamondCard;
    public int NumRingCard;
    [Key<ValueLevelUpInfo>] public string PriceRingCard;
    public List<CurrencyTypes> AdditionalRingCurrencyTypes = [];
    public int AdditionalRingCurrencyCount;
}
