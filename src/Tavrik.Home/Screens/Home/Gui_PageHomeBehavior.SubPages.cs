namespace Tavrik;

// The map takes the page's place, from wherever it is asked for.
partial class Gui_PageHomeBehavior
{
    const float OpenLevelDuration = 0.3f;

    void ListenToSubPages()
    {
        Listeners += Rexes.GuiOpenIsland.AddActionListener(OpenIsland);
        Listeners += Rexes.GuiBackHomePage.AddActionListener(BackHomePage);
        Rexes.SubPageShowing.Value = false;
    }

    /// <summary>Opens the map where the ship lies, and shows what has newly opened there.</summary>
    public void OpenIsland()
    {
        if (Get<Gui_LevelIslandPageBehavior>() is not { } map) return;
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Home));
        map.PerformDisplay(DisplayedData);
        map.Open(OpenLevelDuration);
        Rexes.SubPageShowing.Value = true;
        map.AddStartedAction(() =>
        {
            map.ScreenToShipPosition(0);
            if (Rexes.LastUnlockedLevel.Value is not { Length: > 0 } level) return;
            Rexes.LastUnlockedLevel.Value = null;
            map.DoLevelUnlockAnimation(level);
        });
        Get<Gui_NaviBarBehavior>()?.SlideAway(OpenLevelDuration);
    }

    public void BackHomePage()
    {
        Get<Gui_LevelIslandPageBehavior>()?.Close(OpenLevelDuration);
        Rexes.SubPageShowing.Value = false;
        Get<Gui_NaviBarBehavior>()?.SlideBack(OpenLevelDuration);
    }
}
