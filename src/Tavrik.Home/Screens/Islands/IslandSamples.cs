/*
 * Samples that fill the data cache with invented islands and then show the map.
 * TreasureWindowSample runs the map sample first and opens the island window on top of it.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The map with three treasure islands: one to attack, one that the player holds, and one to claim.</summary>
class TreasureMapSample : ScreenSample
{
    public override string Name => "map-treasures";

    public override void Show()
    {
        Fight();
        var map = Make<Gui_LevelIslandPageBehavior>();
        map.PerformDisplay(DataCache.Data);
        // The scrolling waits until the map has started.
        map.AddStartedAction(() => map.ScreenToLocalPosition(1250, 0));
        Page("Map", 0, map);
        SceneWindows.Make();
    }

    protected static ResourceIslandBattleData[] Fight()
    {
        var (cache, now) = (DataCache, LocalTime.UtcNow);
        // The hours count from now to the end of the defence. With 2.5, the attack ends in 2
        // hours, the defence in 2.5 and the claim in 14.5. With -1, attack and defence are over,
        // and 11 hours are left to claim.
        ResourceIslandBattleData Create(string place, string yields, ABFactionSide holder, double hours) => new()
        {
            Id = place, RewardKey = yields, RewardIndex = 2, DefendSide = holder, TowerCount = 9, Score = 10500,
            PlayerIdA = cache.PlayerId, PlayerSetupA = new() { PlayerId = cache.PlayerId }, PlayerLocationA = place,
            PlayerIdB = 109, PlayerSetupB = new() { PlayerId = 109, PlayerName = "Chopstick Joe" },
            AttackEndTime = now.AddHours(hours - 0.5), DefendEndTime = now.AddHours(hours), ClaimEndTime = now.AddHours(hours + 12),
        };
        ResourceIslandBattleData[] islands =
        [
            Create("Island_North", "Island_Salt", ABFactionSide.FactionB, 2.5),
            Create("Island_East", "Island_Brewery", ABFactionSide.FactionA, 3.5),
            Create("Island_South", "Island_Wreck", ABFactionSide.FactionA, -1),
        ];
        cache.RebuildResourceIslands(islands);
        return islands;
    }
}

sealed class TreasureWindowSample : TreasureMapSample
{
    public override string Name => "window-treasure";

    public override void Show()
    {
        base.Show();
        // Fight runs again and replaces the islands in the cache. The first one is held by the
        // opponent, so the window offers an attack.
        VuzMapper.Global.Handle(new ResourceIslandVo { Data = Fight()[0] });
    }
}
