namespace Tavrik;

// The islands for which the player and his neighbours fight.
partial class Gui_LevelIslandPageBehavior
{
    readonly Dictionary<string, Gui_ResourceIslandItemBehavior> _resIslands = [];

    public void UpdateResourceIslands()
    {
        foreach (var id in _resIslands.Keys.Where(static id => Cache.GetResourceIsland(id) == null).ToArray())
        {
            _resIslands.Remove(id, out var gone);
            gone!.Object.Destroy();
        }
        foreach (var battle in Cache.ResourceIslands)
        {
            if (!_resIslands.TryGetValue(battle.Id, out var island))
                _resIslands[battle.Id] = island = Widgets.Make<Gui_ResourceIslandItemBehavior>();
            // Another sea has other places. One that it doesn't know leaves the island out.
            island.Active = Land(island, battle.GetPlayerLocation(Cache.PlayerId) ?? "");
            island.PerformDisplay(battle);
        }
    }
}
