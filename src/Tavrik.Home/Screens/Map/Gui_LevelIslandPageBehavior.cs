namespace Tavrik;

/// <summary>
/// The map, on which the player sails from level to level. It shows the series of the player's newest level. Everything
/// else has a named position, which <see cref="MapLayout"/> defines.
/// </summary>
public sealed partial class Gui_LevelIslandPageBehavior : SubPage
{
    MapLayout? _layout;

    protected override void OnStart()
    {
        Listeners += Rexes.ShipPositionUpdated.AddActionListener(() => UpdateShipPosition(tween: true));
        Listeners += Rexes.MoveIslandScreenGlobal.AddActionListener((place, duration) =>
            ScreenToLocalPosition(MainLevelObject.ToLocal(new(place.X, place.Y)).Y, duration));
        ListenToQuests();
        Listeners += Rexes.RequestStartQuestSideLevel.AddActionListener(LevelStarter.StartQuestLevel);
        Listeners += DataCache.ResourceIslandUpdated.AsVuzListener().Subscribe(_ => UpdateResourceIslands());
        Listeners += DataCache.SoloAdventureUpdated.AsVuzListener().Subscribe(_ => UpdateSoloAdventures());
        for (var i = 0; i < SoloAdventures.Length; i++) SoloAdventures[i].Index = i;
        base.OnStart();
    }

    protected override void UpdateDisplay()
    {
        UpdateMainLevels();
        foreach (var site in Sites) site.Refresh();
        UpdateQuestIslands();
        UpdateShipPosition(tween: false);
        UpdateSoloAdventures();
        _blackIron.UpdateVisible();
        UpdateResourceIslands();
        UpdateScrollRange();
    }

    /// <summary>Shows the islands of the current series, with the player's progress.</summary>
    public void UpdateMainLevels()
    {
        var current = DataCache.GetLastMainLevel();
        var series = current?.GetLevelObject()?.Series;
        ApplyLayout(MapLayout.Get(series));
        var reached = 0;
        foreach (var (level, island) in _levelIslands)
        {
            var item = DataCache.GetMainLevel(level);
            island.Active = item?.GetLevelObject() is { } info && info.Series == series;
            island.PerformDisplay(item);
            if (!island.Active) continue;
            reached++;
            Show(island, item!, item == current);
        }
        _way.Show(_layout!, reached);
        ShowAhead(current, reached);
    }

    /// <summary>Animates the island of a level that has just been unlocked.</summary>
    public void DoLevelUnlockAnimation(string levelKey)
    {
        UpdateMainLevels();
        FindIsland(levelKey)?.DoUnlockAnimation(0);
    }

    /// <summary>
    /// Puts an object on the map, at a named position from <see cref="MapLayout"/>. Returns false if there is no
    /// position with this name.
    /// </summary>
    public bool PlaceOnMap(INode island, string place)
    {
        if (FindLocator(place) is not { } locator) return false;
        island.Object.Parent = _places;
        island.Object.Position = locator.Position;
        UpdateScrollRange();
        return true;
    }

    /// <summary>Returns the marker of a named position, or null if there is none.</summary>
    public SceneObject? FindLocator(string name) => _locators.Child(name);

    /// <summary>Returns the island of a level, or null if it isn't shown.</summary>
    Gui_LevelIslandItemBehavior? FindIsland(string? level) =>
        _levelIslands.GetValueOrDefault(level ?? "") is { Active: true } island ? island : null;

    void Show(Gui_LevelIslandItemBehavior island, PlayerLevelItem item, bool isCurrent)
    {
        var berth = _layout!.Levels[Math.Clamp(item.GetLevelObject()!.GetIndexInSeries(), 0, _layout.Levels.Count - 1)];
        island.Object.Position = new(berth.Island, 0);
        island.ShipPosition.Position = new(berth.Ship - berth.Island, 0);
        var isCleared = item.State == LevelPlayState.Cleared;
        var info = DataStorage.GetObject<LevelConditionInfo>(item.Level);
        // The lock comes first, because a locked island stays dark.
        island.SetLocked(!isCleared && info?.IsMet(DataCache) == false);
        island.UpdateState(item.State, isCurrent);
        island.ShowPrice(isCurrent && !isCleared ? DataCache.GetLevelVitality(item.Level) : 0);
        if (info == null) return;
        if (info.RewardType != CurrencyTypes.None && info.RewardValue > 0)
            island.SetRewardIsland(info.RewardType, info.RewardValue, info.Condition?.GetRate(DataCache) ?? 1, isCleared, isCurrent);
    }

    /// <summary>Shows what comes after the newest level in the fog, either the next level or the next series.</summary>
    void ShowAhead(PlayerLevelItem? current, int reached)
    {
        var next = _levelIslands.IndexOf(current?.Level ?? "") + 1;
        _ahead.Active = current != null && next < _levelIslands.Count;
        if (!_ahead.Active) return;
        var level = _levelIslands.GetAt(next).Key;
        var series = DataStorage.GetObject<LevelBasicInfo>(level)?.GetSeriesObject();
        var opensSeries = series != current!.GetLevelObject()?.GetSeriesObject() || reached >= _layout!.Levels.Count;
        _ahead.Position = new(opensSeries ? _layout!.NextSeriesPosition : _layout!.Levels[reached].Island, 0);
        _aheadIsland.Key = opensSeries ? "Islands/" + series?.Icon : CardPictures.OfLevel(level);
        _ahead.Scale = new(opensSeries ? 1.4f : 1);
    }

    void UpdateSoloAdventures()
    {
        var adventures = DataCache.Data?.SoloAdventureItems ?? [];
        for (var i = 0; i < SoloAdventures.Length; i++)
        {
            var adventure = adventures.GetListItemSafe(i);
            SoloAdventures[i].Active = adventure != null;
            SoloAdventures[i].PerformDisplay(adventure);
        }
        // Adventures are further up than everything that a new player has seen.
        UpdateScrollRange();
    }

    /// <summary>Arranges the map for a series of levels.</summary>
    void ApplyLayout(MapLayout layout)
    {
        if (_layout == layout) return;
        _layout = layout;
        _homeShipPosition.Position = new(layout.Home, 0);
        _water.Color = layout.Water;
        _scenery.Show(layout);
        foreach (var old in _locators.Children) old.Destroy();
        foreach (var (name, place) in layout.Places) _locators.With(new SceneObject(name) { Position = new(place, 0) });
        for (var i = 0; i < SoloAdventures.Length; i++) PlaceOnMap(SoloAdventures[i], $"SoloAdventure{i + 1}");
        PlaceOnMap(_blackIron, "BlackIronActivity");
        UpdateResourceIslands();
        foreach (var site in Sites) site.Active = PlaceOnMap(site, site.SiteId);
        foreach (var (place, island) in _questIslands) PlaceOnMap(island, place);
    }
}
