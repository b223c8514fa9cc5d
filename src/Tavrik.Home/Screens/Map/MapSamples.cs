/*
 * Shows the map and its windows with invented progress, one sample for each state. Show in
 * MapSample fills DataCache first, then makes the map, the header and the windows. Derived samples
 * call it and then fetch the map, a window or a button from VuzMapper to scroll, animate or open
 * something. Scrolling and the unlock animation are passed to AddStartedAction, so that they wait
 * until the map has started.
 */
using Tavrik.Samples;

namespace Tavrik;

/// <summary>The map of a player who has reached the given number of levels.</summary>
abstract class MapSample(string name, int levels) : ScreenSample
{
    public override string Name => name;

    public override void Show()
    {
        var mainLevels = DataStorage.GetCollection("MainLevel")?.DataIds ?? [];
        // The last level taken is new and has no stars, and those before it are cleared with 3, 2
        // and 1 stars in turn. With levels = 5, indices 0 to 3 get 3, 2, 1 and 3 stars, and index
        // 4 is new.
        DataCache.RebuildLevelCache(mainLevels.Take(levels).Select((level, i) => new PlayerLevelItem
        {
            Level = level!, State = i < levels - 1 ? LevelPlayState.Cleared : LevelPlayState.New, Star = i < levels - 1 ? 3 - i % 3 : 0,
        }));
        // The last cleared level has the index levels - 2, which is 3 for five levels. If no level
        // is found, the ship stays where the data has it.
        if (DataCache.Data is { } data && DataCache.GetMainLevelAt(levels - 2) is { } last)
            data.ShipPosition = new() { Type = ShipPositionTypes.MainLineLevel, Key = last.Level };
        var map = Make<Gui_LevelIslandPageBehavior>();
        map.PerformDisplay(DataCache.Data);
        map.AddStartedAction(() => map.ScreenToShipPosition(0));
        Page("Map", 0, map, Make<Gui_HeaderBehavior>().Set(header => header.PerformDisplay(DataCache.Data)).Top());
        SceneWindows.Make();
        // LevelScreenDragComponent is blocked while this is false, so the map couldn't be dragged.
        Rexes.SubPageShowing.Value = true;
    }
}

/// <summary>
/// A series has at most six levels. If each one is full, 10, 16, 22 and 28 are the fourth levels of
/// the second to the fifth series.
/// </summary>
sealed class NewMapSample() : MapSample("map-begin", 1);
sealed class BeachMapSample() : MapSample("map-beach", 5);
sealed class BambooMapSample() : MapSample("map-bamboo", 10);
sealed class ReefMapSample() : MapSample("map-reef", 16);
sealed class TerracesMapSample() : MapSample("map-terraces", 22);
sealed class EmbersMapSample() : MapSample("map-embers", 28);

/// <summary>The upper part of the map, with solo adventures and the black-iron activity.</summary>
sealed class UpperMapSample() : MapSample("map-upper", 6)
{
    public override void Show()
    {
        // Has to come before base.Show, which displays the data.
        if (DataCache.Data is { } data)
            data.SoloAdventureItems = [new() { Level = "Level_1_04" }, new() { Level = "Level_1_06" }];
        base.Show();
        var map = VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()!;
        map.AddStartedAction(() => map.ScreenToLocalPosition(1000, 0));
    }
}

/// <summary>The animation of an island that has just been unlocked.</summary>
sealed class UnlockSample() : MapSample("map-unlock", 4)
{
    public override void Show()
    {
        base.Show();
        var map = VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()!;
        map.AddStartedAction(() => map.DoLevelUnlockAnimation("Level_1_04"));
    }
}

sealed class LevelListSample() : MapSample("levels", 11)
{
    public override void Show()
    {
        base.Show();
        VuzMapper.Global.Get<Gui_LevelIslandPageBehavior>()!.OpenLevelList();
    }
}

abstract class MapWindowSample(string name) : MapSample(name, 5)
{
    /// <summary>
    /// Sealed, so that in each window sample Open runs after the map and the windows have been
    /// made.
    /// </summary>
    public sealed override void Show()
    {
        base.Show();
        Open();
    }

    protected abstract void Open();
}

sealed class LevelConditionSample() : MapWindowSample("window-level-condition")
{
    /// <summary>
    /// If the level has no condition, the dialog returns early and nothing pops up.
    /// </summary>
    protected override void Open() =>
        VuzMapper.Global.Handle(new MainLevelConditionDialogVo { Condition = DataStorage.GetObject<LevelConditionInfo>("Level_1_05") });
}

sealed class LevelStartSample() : MapWindowSample("window-level-start")
{
    protected override void Open()
    {
        var window = VuzMapper.Global.Get<GameBeginWindowComponent>()!;
        window.SetupWindow("Level_1_02");
        window.PopUp();
    }
}

sealed class ActivityStartSample() : MapWindowSample("window-activity-start")
{
    protected override void Open() => VuzMapper.Global.Get<BlackIronActivityButton>()!.HandleStartActivity();
}
