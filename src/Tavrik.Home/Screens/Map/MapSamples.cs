using Tavrik.Samples;
using static Stage.Widgets;

namespace Tavrik;

/// <summary>The map, as far as a player has come.</summary>
abstract class MapSample(int levels) : ScreenSample
{
    public override void Show()
    {
        var cache = TavrikClientGlobal.DataCache;
        cache.RebuildLevelCache((DataStorage.GetCollection("MainLevel")?.DataIds ?? []).Take(levels).Select((level, i) => new PlayerLevelItem
        {
            Level = level!, State = i < levels - 1 ? LevelPlayState.Cleared : LevelPlayState.New, Star = i < levels - 1 ? 3 - i % 3 : 0,
        }));
        if (cache.Data is { } data && cache.GetMainLevelAt(levels - 2) is { } last)
            data.ShipPosition = new() { Type = ShipPositionTypes.MainLineLevel, Key = last.Level };
        var map = Make<Gui_LevelIslandPageBehavior>();
        map.PerformDisplay(cache.Data);
        map.AddStartedAction(() => map.ScreenToShipPosition(0));
        Page("Map", 0, map, Make<Gui_HeaderBehavior>().Set(header => header.PerformDisplay(cache.Data)).Top());
        Make<WindowManagerComponent>();
        Rexes.SubPageShowing.Value = true;
    }
}

sealed class NewMapSample() : MapSample(1)
{
    public override string Name => "map-begin";
}

sealed class BeachMapSample() : MapSample(5)
{
    public override string Name => "map-beach";
}

sealed class BambooMapSample() : MapSample(10)
{
    public override string Name => "map-bamboo";
}
