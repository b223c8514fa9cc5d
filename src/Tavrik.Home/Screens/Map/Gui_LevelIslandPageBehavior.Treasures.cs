namespace Tavrik;

// The treasure islands, for which the player and their neighbours fight.
partial class Gui_LevelIslandPageBehavior
{
    readonly Dictionary<string, Gui_ResourceIslandItemBehavior> _resIslands = [];

    public void UpdateResourceIslands()
    {
        foreach (var id in _resIslands.Keys.Where(static id => DataCache.GetResourceIsland(id) == null).ToArray())
        {
            _resIslands.Remove(id, out var gone);
            gone!.Object.Destroy();
        }
        foreach (var battle in DataCache.ResourceIslands)
        {
            if (!_resIslands.TryGetValue(battle.Id, out var island))
                _resIslands[battle.Id] = island = Make<Gui_ResourceIslandItemBehavior>();
            // Hides the island if the map has no position with this name.
            island.Active = PlaceOnMap(island, battle.GetPlayerLocation(DataCache.PlayerId) ?? "");
            island.PerformDisplay(battle);
        }
    }
}
