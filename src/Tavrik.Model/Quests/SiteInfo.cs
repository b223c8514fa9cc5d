using Tavrik.Model;

namespace Tavrik.QuestModel;

/// <summary>A place on the map that offers quests, a chest and sometimes goods.</summary>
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

    static readonly ResettableValue<Dictionary<string, List<QuestInfo>>> _dailyAdventures = new();

    public static void CreateCache() => _dailyAdventures.Value = CurrentRecords.Of<QuestInfo>()
        .Select(quest => quest.Record)
        .Where(quest => quest.Type == QuestTypes.DailyAdventure && !string.IsNullOrEmpty(quest.OwnerSite))
        .GroupBy(quest => quest.OwnerSite)
        .ToDictionary(site => site.Key, site => site.ToList());

    /// <summary>Returns the daily adventures from which one is chosen for a site, or null if there are none.</summary>
    public static List<QuestInfo>? GetDailyAdventures(string? site) =>
        site == null ? null : _dailyAdventures.Value?.GetValueOrDefault(site);
}

/// <summary>A resident of a site.</summary>
[Record("cd2d6f67-195a-44f0-bde0-378ce7567433")]
public partial class NpcInfo;

/// <summary>Calculates the reward of a site's chest.</summary>
public abstract partial class SiteChestRewardHandler;
