/*
 * Resource islands are held in a list of this class, while solo adventures belong to the player's
 * record. In both, the index is the place on the map, so an update replaces the entry at its index
 * and never shifts the others. Each update first calls the Fix method for its list, then checks
 * the index against the length, stores the entry and announces it.
 */
using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The places on the map for resource islands and solo adventures. Free places contain null.
partial class GameDataCache
{
    public readonly VuzEventHandle<ResourceIslandNotify> ResourceIslandUpdated = new();
    public readonly VuzEventHandle<SoloAdventureNotify> SoloAdventureUpdated = new();

    /// <summary>
    /// Clear a place by storing null, not by removing the entry, which would move all later islands
    /// to other places.
    /// </summary>
    readonly List<ResourceIslandBattleData?> _resIslands = [];

    public IReadOnlyList<ResourceIslandBattleData?> ResourceIslandList => _resIslands;
    public IEnumerable<ResourceIslandBattleData> ResourceIslands => _resIslands.OfType<ResourceIslandBattleData>();

    /// <summary>Replaces all islands, unless the new list is null.</summary>
    public void RebuildResourceIslands(IEnumerable<ResourceIslandBattleData?>? items)
    {
        if (items == null) return;
        _resIslands.Clear();
        _resIslands.AddRange(items);
        // Has to run after the new entries are in, since it works on the list that the other
        // methods will use.
        FixResourceIsland();
    }

    public ResourceIslandBattleData? GetResourceIsland(int index) => _resIslands.GetListItemSafe(index);
    public ResourceIslandBattleData? GetResourceIsland(string id) => GetResourceIsland(GetIndexOfResourceIsland(id));

    // These methods return -1 if there is no such island.
    public int GetIndexOfEmptyResourceIsland() => _resIslands.IndexOf(null);
    public int GetIndexOfResourceIsland(string id) => _resIslands.FindIndex(island => island != null && island.Id == id);
    /// <summary>
    /// The opponent can be on either side of the battle, so both ids are compared. The first match
    /// counts.
    /// </summary>
    public int GetIndexOfResourceIsland(long opponentId) =>
        _resIslands.FindIndex(island => island != null && (island.PlayerIdA == opponentId || island.PlayerIdB == opponentId));

    public void UpdateResourceIsland(int index, ResourceIslandBattleData? data, bool compare)
    {
        // With compare, an island with equal content is neither stored nor announced. Without it,
        // listeners are notified even if nothing differs.
        if (!compare || !ResourceIslandBattleData.Formatter.ObjectEquals(GetResourceIsland(index), data))
            UpdateResourceIsland(index, data);
    }

    public void UpdateResourceIsland(int index, ResourceIslandBattleData? data) =>
        UpdateResourceIsland(new() { Index = index, Item = data! });

    public void UpdateResourceIsland(ResourceIslandNotify notify)
    {
        // Comes before the index check, because the check uses the length of the list that this
        // call leaves behind.
        FixResourceIsland();
        if (!CheckIndex(notify.Index, _resIslands.Count, nameof(ResourceIslands))) return;
        _resIslands[notify.Index] = notify.Item;
        AnnounceChange(ResourceIslandUpdated, notify);
    }

    /// <summary>
    /// Skips free places, so positions in the result don't match the indexes that
    /// UpdateSoloAdventure takes.
    /// </summary>
    public IEnumerable<PlayerSoloAdventureItem> GetSoloAdventures() => Data?.SoloAdventureItems.Where(item => item != null) ?? [];

    public void UpdateSoloAdventure(int index, PlayerSoloAdventureItem? item)
    {
        FixSoloAdventure();
        if (Data is not { } data || !CheckIndex(index, data.SoloAdventureItems.Count, nameof(data.SoloAdventureItems))) return;
        data.SoloAdventureItems[index] = item!;
        AnnounceChange(SoloAdventureUpdated, new() { Index = index, Item = item! });
        PublishItem(nameof(data.SoloAdventureItems), index, item);
    }
}
