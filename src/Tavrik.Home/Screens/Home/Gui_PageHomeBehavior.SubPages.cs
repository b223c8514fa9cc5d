namespace Tavrik;

// The map and the page with all stalls take the place of the home page, also when another page was open. Until the
// player returns, they can't change the page.
partial class Gui_PageHomeBehavior
{
    const float OpenLevelDuration = 0.3f;

    static Gui_NaviBarBehavior? Bar => VuzMapper.Global.Get<Gui_NaviBarBehavior>();
    static Gui_HeaderBehavior? Header => VuzMapper.Global.Get<Gui_HeaderBehavior>();

    void ListenToSubPages()
    {
        Listeners += Rexes.GuiOpenIsland.AddActionListener(OpenIsland);
        Listeners += Rexes.GuiOpenCastlePage.AddActionListener(OpenRankPage);
        Listeners += Rexes.GuiBackHomePage.AddActionListener(BackHomePage);
        Profile.CastleBtn.Clicked += OpenRankPage;
        Rexes.SubPageShowing.Value = false;
    }

    /// <summary>Opens the map at the ship's position, and shows a level or a site that has just been unlocked.</summary>
    public void OpenIsland()
    {
        if (Get<Gui_LevelIslandPageBehavior>() is not { } map) return;
        LeavePage();
        map.PerformDisplay(DisplayedData);
        map.Open(OpenLevelDuration);
        map.AddStartedAction(() =>
        {
            map.ScreenToShipPosition(0);
            if (Rexes.LastUnlockedSite.Value is { Length: > 0 } site)
            {
                Rexes.LastUnlockedSite.Value = null;
                map.DoSiteUnlockAnimation(site);
            }
            if (Rexes.LastUnlockedLevel.Value is not { Length: > 0 } level) return;
            Rexes.LastUnlockedLevel.Value = null;
            map.DoLevelUnlockAnimation(level);
        });
    }

    /// <summary>Opens the page with the stalls of all levels and scrolls to the player's own.</summary>
    public void OpenRankPage()
    {
        if (Get<Gui_PageCastleBehavior>() is not { } castles) return;
        LeavePage();
        castles.PerformDisplay(DisplayedData);
        castles.SetIsOpen(true);
        castles.AddStartedAction(castles.ScrollToCurrentRankLevel);
        Header?.SlideAway(OpenLevelDuration);
    }

    public void BackHomePage()
    {
        if (!Rexes.SubPageShowing.Value) return;
        Active = true;
        Get<Gui_LevelIslandPageBehavior>()?.Close(OpenLevelDuration);
        Get<Gui_PageCastleBehavior>()?.SetIsOpen(false);
        Rexes.SubPageShowing.Value = false;
        Bar?.SlideBack(OpenLevelDuration);
        Header?.SlideBack(OpenLevelDuration);
        QueuedAction.Do(Arrive);
    }

    void LeavePage()
    {
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Home));
        Rexes.SubPageShowing.Value = true;
        CloseMenus();
        Bar?.SlideAway(OpenLevelDuration);
        // By then, the other page covers the home page.
        this.After(OpenLevelDuration, () => Active = !Rexes.SubPageShowing.Value);
    }
}
