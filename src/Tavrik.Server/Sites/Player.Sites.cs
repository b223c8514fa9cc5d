using Tavrik.QuestModel;

namespace Tavrik.Server;

// The sites on the map, with their quests and goods.
partial class Player
{
    /// <summary>Whether the site is open now.</summary>
    public bool IsSiteOpen(string? site) => GetSiteItem(site)?.GetIsOutOfTime(Now) == false;

    /// <summary>Opens all sites whose first quest the player has already fulfilled. The trader's site has its own schedule.</summary>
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

    /// <summary>Updates the goods of all sites to the current settings, but keeps the number of purchases.</summary>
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
