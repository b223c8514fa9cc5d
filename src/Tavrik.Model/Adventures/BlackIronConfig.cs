using Tavrik.QuestModel;

namespace Tavrik.Model;

/// <summary>The settings of the black-iron activity, with its levels, its shop and its rewards.</summary>
[Record("cb573abe-3a67-4d80-a380-ccaba58cff24"), Singleton]
public partial class BlackIronConfig
{
    [Key<SiteInfo>] public string Site;
    [Key<ClientTextInfo>] public string ActivityText;
    public int StepCount;
    public List<string> Levels = [];
    [Key<InventoryItemInfo>] public string ArmorElement;
    [Key<ClientTextInfo>] public string ArmorElementShopText;
    public List<CurrencyValue> ArmorElementShopPrices = [];
    [Key<InventoryItemInfo>] public string Medal;
    [Key<ClientTextInfo>] public string LegendShopText;
    public int LegendShopMedalCount;
    [Key<RewardStrategyInfo>] public string LegendShopRewardHandler;
    public ActivityRewardConfig CommonRewards;
    public BlackIronActivityRewardConfig BlackIronRewards;
}

/// <summary>The rewards of the black-iron activity, in addition to the common ones.</summary>
[Record("5a19d465-41fd-4e2f-9793-e0bd8345d679")]
public partial class BlackIronActivityRewardConfig
{
    public int BlackIronCoin;
    [Key<ValueLevelUpInfo>] public string BlackIronCoinCountUp;
    public float ArmorElementRate;
}
