/*
 * Looks up the player's sites by id and changes their list, in which having an entry is what makes
 * a site open. UpdateSiteStatus turns an id and a wanted state into a call of UpdateSiteItem,
 * which adds, replaces or removes the entry. Afterwards SiteStatusUpdated is raised for each of
 * these changes, followed by SiteAdded or SiteRemoved if the site was opened or closed.
 */
using Halvex.Vuz;
using Tavrik.Protocol;
using Tavrik.QuestModel;

namespace Tavrik.Model;

// The sites that the player has found.
partial class GameDataCache
{
    public readonly VuzEventHandle<SiteItemNotify> SiteStatusUpdated = new();
    public readonly VuzEventHandle<PlayerSiteItem> SiteAdded = new();
    public readonly VuzEventHandle<PlayerSiteItem> SiteRemoved = new();

    public PlayerSiteItem? GetSiteItem(string? siteId) => Data?.Sites.Find(site => site != null && site.Site == siteId);
    public bool GetIsSiteOpened(string? siteId) => GetSiteItem(siteId) != null;
    /// <summary>
    /// A site that isn't open gives null, which differs from false and so counts as out of time.
    /// </summary>
    public bool GetIsSiteOutOfTime(string? siteId, DateTime now) => GetSiteItem(siteId)?.GetIsOutOfTime(now) != false;
    public IEnumerable<SiteShopItem> GetSiteShopItems(string? siteId) => GetSiteItem(siteId)?.ShopItems ?? [];

    /// <summary>Opens a site, which has no offers yet, or closes it.</summary>
    public void UpdateSiteStatus(string? siteId, bool opened)
    {
        var site = GetSiteItem(siteId);
        // Without this check, opening a site that is already open would replace its entry with a
        // new one and lose its offers.
        if (opened == (site != null)) return;
        UpdateSiteItem(site ?? new() { Site = siteId! }, opened);
    }

    /// <summary>Opens, updates or closes a site.</summary>
    public void UpdateSiteItem(PlayerSiteItem? site, bool opened)
    {
        if (Data is not { } data || string.IsNullOrEmpty(site?.Site)) return;
        // Still tells after the change whether the site was new: below 0 raises SiteAdded, while a
        // replaced entry raises only SiteStatusUpdated.
        var index = data.Sites.FindIndex(other => other?.Site == site.Site);
        if (index < 0 && !opened) return;
        if (index < 0) data.Sites.Add(site);
        else if (opened) data.Sites[index] = site;
        else data.Sites.RemoveAt(index);

        AnnounceChange(SiteStatusUpdated, new() { Site = site, IsOpened = opened }, nameof(data.Sites));
        if (!opened) SiteRemoved.InvokeGuarded(site);
        else if (index < 0) SiteAdded.InvokeGuarded(site);
    }
}
