using Tavrik.QuestModel;

namespace Tavrik.Server;

// People on the map: when they come, and what they ask for.
partial class Player
{
    /// <summary>Whether somebody is there.</summary>
    public bool IsSiteOpen(string? site) => GetSiteItem(site)?.GetIsOutOfTime(Now) == false;

    /// <summary>A site opens as soon as the player has done what its first quest asks for; the trader comes by himself.</summary>
    void OpenSites()
    {
        foreach (var site in DataStorage.GetDataIds<SiteInfo>().ToArray())
        {
            if (site == MistBusinessmanConfig.Default?.Site || GetIsSiteOpened(site)) continue;
            var quests = DataStorage.GetObject<SiteInfo>(site)!.InitialQuests;
            if (DataStorage.GetObject<QuestInfo>(quests.FirstOrDefault())?.Items.TrueForAll(IsDone) != true) continue;
            UpdateSiteItem(new() { Site = site, OfferEnabled = true, ShopItems = SiteShops.Of(site) }, opened: true);
            foreach (var quest in quests) GiveQuest(quest);
            OfferQuests(site);
        }

        bool IsDone(QuestConditionItem item) => StateOf(item) >= item.ValueMax;
    }

    /// <summary>Sells what the settings say now; what was bought stays counted.</summary>
    public void RenewShops()
    {
        foreach (var site in Data.Sites.Where(site => site.Site != MistBusinessmanConfig.Default?.Site))
        {
            var items = SiteShops.Of(site.Site);
            foreach (var item in items) item.BuyTimes = site.ShopItems.Find(old => old.Key == item.Key)?.BuyTimes ?? 0;
            site.ShopItems = items;
        }
    }
}
