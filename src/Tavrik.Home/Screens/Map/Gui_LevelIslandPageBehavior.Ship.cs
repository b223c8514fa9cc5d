namespace Tavrik;

// Everything that moves on the map: the visible part of the sea, the ship, and the flying lantern for scripts.
partial class Gui_LevelIslandPageBehavior
{
    const float WaveSpeed = 6;

    /// <summary>Scrolls to the ship, and reveals the site and the level that were unlocked last.</summary>
    public override void OnEntered()
    {
        CloseLevelList();
        ScreenToShipPosition(0);
        if (Rexes.LastUnlockedSite.Value is { Length: > 0 } site)
        {
            Rexes.LastUnlockedSite.Value = null;
            DoSiteUnlockAnimation(site);
        }
        if (Rexes.LastUnlockedLevel.Value is not { Length: > 0 } level) return;
        Rexes.LastUnlockedLevel.Value = null;
        DoLevelUnlockAnimation(level);
    }

    protected override void OnUpdate() => _waves.X = (float)(Theatre.Time * WaveSpeed % PageWidth);

    public void ScreenToShipPosition(float duration) => ScreenToLocalPosition(Ship.Y, duration);

    /// <summary>Scrolls until this height of the sea is in the middle of the screen.</summary>
    public void ScreenToLocalPosition(float y, float duration) => _sea.TweenToPosition(ViewHeight / 2 - y, duration);

    /// <summary>Hides all islands except the sites, so that a script can use the empty sea, or shows them again.</summary>
    public void SetAllIslandVisible(bool visible)
    {
        UpdateDisplay();
        if (visible) return;
        foreach (var island in _places.Children)
            if (island.Get<Gui_SiteBehavior>() == null) island.Active = false;
    }

    public void SetMyShipVisible(bool visible) => Ship.Active = visible;

    public void SetHovercraftVisible(bool visible) => Hovercraft.Active = visible;

    /// <summary>Moves the flying lantern to a position in the world.</summary>
    public void SetHovercraftPosition(float x, float y, float z, float duration)
    {
        Hovercraft.Active = true;
        Hovercraft.StopMotions();
        if (duration > 0) Hovercraft.WorldMoveTo(new(x, y, z), duration, Ease.InOutQuad);
        else Hovercraft.WorldPosition = new(x, y, z);
    }

    public void HideHovercraft()
    {
        Hovercraft.Active = false;
        Hovercraft.StopMotions();
    }

    /// <summary>Moves the ship to where the player was last: at home, at a level or at a site.</summary>
    public void UpdateShipPosition(bool tween)
    {
        if (DataCache.Data?.ShipPosition is not { } position) return;
        var goal = position.Type switch
        {
            ShipPositionTypes.Homeland => _homeShipPosition,
            // The island isn't shown if the level belongs to an earlier series.
            ShipPositionTypes.MainLineLevel => FindIsland(position.Key)?.ShipPosition ?? _homeShipPosition,
            ShipPositionTypes.Site => FindSite(position.Key)?.ShipPosition,
            _ => null,
        };
        Ship.StopMotions();
        if (goal == null) return;
        if (tween) Ship.MoveTo(goal, 0.5f);
        else Ship.WorldPosition = goal.WorldPosition;
    }

    /// <summary>Lets the map end above the highest island that the player can see or visit.</summary>
    void UpdateScrollRange()
    {
        var top = ViewHeight;
        foreach (var place in _places.Children)
            if (place.Active && place.Get<Gui_SiteBehavior>() is not { IsOpen: false }) top = MathF.Max(top, place.Y + Margin);
        if (_ahead.Active) top = MathF.Max(top, _ahead.Y + Margin);
        _clouds.Object.Y = top;
        _sea.End = ViewHeight - top;
    }
}
