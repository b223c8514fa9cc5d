using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A place on the map that gives quests.</summary>
[Record("50144e21-f2f6-4788-9564-c6cb51463bb2")]
public partial class SiteInfo
{
    [Key<NpcInfo>] public string SiteNpc;
    public bool ShowUnlockNotice;
    public CurrencyTypes BankingCurrency1;
    public int BankingAmount1;
    public CurrencyTypes BankingCurrency2;
    public int BankingAmount2;
    public PetFoodType FavFood;
    public bool FogEnabled;
    [Key<ClientTextInfo>] public string CustomChestName;
    public List<string> CustomChestLib = [];
    [Key<RewardStrategyInfo>] public string CustomChestStrategy;
    public List<string> PreviewPets = [];
    public List<string> InitialQuests = [];
    public int DailyQuestCount;
    public int WeeklyQuestCount;
    public List<string> InventoryItems = [];
}

/// <summary>Somebody who lives there.</summary>
[Record("cd2d6f67-195a-44f0-bde0-378ce7567433")]
public partial class NpcInfo;

/// <summary>A place that a player has found.</summary>
[Record("ba3eeffb-16ed-43e2-9168-756e4b43ccff")]
public partial class PlayerSiteItem
{
    [Key<SiteInfo>] public string Site;
    public bool TimeEnabled;
    public DateTime StartTime;
    public DateTime EndTime;
    public bool OfferEnabled;
    public List<SiteShopItem> ShopItems = [];
}

/// <summary>Works out what a place's chest gives.</summary>
public abstract partial class SiteChestRewardHandler;
