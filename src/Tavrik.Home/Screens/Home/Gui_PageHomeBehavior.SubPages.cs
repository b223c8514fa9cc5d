/*
 * Open and BackHomePage are counterparts: they change SubPage, the shared SubPageShowing flag, the
 * bars and the visibility of the home page together. ListenToSubPages connects them to the global
 * events and needs Profile, so Build has to run first.
 */
namespace Tavrik;

// A sub-page replaces the home page until the player goes back. The other pages can't be reached while it is open.
partial class Gui_PageHomeBehavior
{
    /// <summary>
    /// Shared by pages and bars, so they move in step, and by the delay before the home page is
    /// hidden.
    /// </summary>
    const float OpenLevelDuration = 0.3f;

    static Gui_NaviBarBehavior? Bar => VuzMapper.Global.Get<Gui_NaviBarBehavior>();
    static Gui_HeaderBehavior? Header => VuzMapper.Global.Get<Gui_HeaderBehavior>();

    /// <summary>The open sub-page, or null.</summary>
    public SubPage? SubPage { get; private set; }

    void ListenToSubPages()
    {
        Listeners += Rexes.GuiOpenIsland.AddActionListener(OpenIsland);
        Listeners += Rexes.GuiOpenCastlePage.AddActionListener(OpenRankPage);
        Listeners += Rexes.GuiBackHomePage.AddActionListener(BackHomePage);
        Profile.CastleBtn.Clicked += OpenRankPage;
        Rexes.SubPageShowing.Value = false;
    }

    public void OpenIsland() => Get<Gui_LevelIslandPageBehavior>()?.Open();
    public void OpenRankPage() => Get<Gui_PageCastleBehavior>()?.Open();

    internal void Open(SubPage page)
    {
        // Another open page is closed first. Opening the same page again doesn't close it.
        if (SubPage != page) SubPage?.SetIsOpen(false, OpenLevelDuration);
        // Set before the delayed step below, which reads it only when it runs. If the player goes
        // back within 0.3 seconds, the home page therefore stays active.
        SubPage = page;
        Rexes.GuiMoveToPage.Invoke(PageIdHelper.GetPageIndex(PageId.Home));
        Rexes.SubPageShowing.Value = true;
        CloseMenus();
        Bar?.SlideAway(OpenLevelDuration);
        if (page.CoversHeader) Header?.SlideAway(OpenLevelDuration);
        page.PerformDisplay(DisplayedData);
        page.SetIsOpen(true, OpenLevelDuration);
        // By then, the sub-page covers the home page.
        this.After(OpenLevelDuration, () => Active = SubPage == null);
    }

    public void BackHomePage()
    {
        if (SubPage == null) return;
        SubPage.SetIsOpen(false, OpenLevelDuration);
        SubPage = null;
        Rexes.SubPageShowing.Value = false;
        // Shown at once, so the home page is already visible behind the closing sub-page.
        Active = true;
        Bar?.SlideBack(OpenLevelDuration);
        // Called even if the sub-page left the header in place.
        Header?.SlideBack(OpenLevelDuration);
        QueuedAction.Do(Arrive);
    }
}
