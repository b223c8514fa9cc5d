using static Stage.Widgets;

namespace Tavrik;

// What moves on the map: the view, the ship, and the flying lantern of stories.
partial class Gui_LevelIslandPageBehavior
{
    const float WaveSpeed = 6;

    /// <summary>Rises over the home page.</summary>
    public void Open(float duration)
    {
        Active = true;
        CloseLevelList();
        this.StopMotions(Channel.Color);
        Object.Alpha = 0;
        this.FadeTo(1, duration);
    }

    public void Close(float duration)
    {
        this.StopMotions(Channel.Color);
        this.FadeTo(0, duration).Then(() => Active = false);
    }

    protected override void OnUpdate() => _waves.X = (float)(Theatre.Time * WaveSpeed % PageWidth);

    public void ScreenToShipPosition(float duration) => ScreenToLocalPosition(Ship.Y, duration);

    /// <summary>Brings a height of the sea into the middle of the view.</summary>
    public void ScreenToLocalPosition(float y, float duration) => _sea.TweenToPosition(ViewHeight / 2 - y, duration);

    /// <summary>Empties the sea for a story, and fills it again.</summary>
    public void SetAllIslandVisible(bool visible)
    {
        UpdateDisplay();
        if (visible) return;
        foreach (var island in _places.Children)
            if (island.Get<Gui_SiteBehavior>() == null) island.Active = false;
    }

    public void SetMyShipVisible(bool visible) => Ship.Active = visible;

    public void SetHovercraftVisible(bool visible) => Hovercraft.Active = visible;

    /// <summary>Flies the lantern to a place in the world.</summary>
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

    /// <summary>Lets the ship lie where the player was last: at home, at a level, or with somebody.</summary>
    public void UpdateShipPosition(bool tween)
    {
        if (Cache.Data?.ShipPosition is not { } position) return;
        var goal = position.Type switch
        {
            ShipPositionTypes.Homeland => _homeShipPosition,
            // The last level may lie in waters the player has left behind.
            ShipPositionTypes.MainLineLevel => FindIsland(position.Key)?.ShipPosition ?? _homeShipPosition,
            ShipPositionTypes.Site => FindSite(position.Key)?.ShipPosition,
            _ => null,
        };
        Ship.StopMotions();
        if (goal == null) return;
        if (tween) Ship.MoveTo(goal, 0.5f);
        else Ship.WorldPosition = goal.WorldPosition;
    }

    /// <summary>The sea ends above the highest island to which the player may go.</summary>
    void UpdateEnds()
    {
        var top = ViewHeight;
        foreach (var place in _places.Children)
            if (place.Active && place.Get<Gui_SiteBehavior>() is not { IsOpen: false }) top = MathF.Max(top, place.Y + Margin);
        if (_ahead.Active) top = MathF.Max(top, _ahead.Y + Margin);
        _clouds.Object.Y = top;
        _sea.End = ViewHeight - top;
    }
}
