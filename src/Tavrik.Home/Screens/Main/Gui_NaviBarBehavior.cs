namespace Tavrik;

/// <summary>
/// The navigation bar of the main screen, with a button for each page and a lantern that opens the map. A light tab
/// marks the button of the current page and follows the pages when they move.
/// </summary>
public sealed partial class Gui_NaviBarBehavior : ViewBehaviour
{
    const float SelectScale = 1.18f, SelectRise = 8, Way = 200, ScrollDuration = 0.3f;

    /// <summary>
    /// Shows a tip to players whose reward waits on the guild's page, and to new players who can level up a pet. They don't see it on the
    /// page that it points to or on the map, while a game starts, or while a window, a finger or an announcement needs their attention.
    /// </summary>
    protected override void UpdateDisplay()
    {
        if (Rexes.SubPageShowing.Value || LevelStarter.IsStarting || Get<FingerTipsComponent>()?.Count > 0
            || Get<WindowManagerComponent>()?.IsAnyWindowPopped == true || Get<KeyEventPanel>()?.IsShown == true) return;
        if (DataCache.CanClaimGuildAdventure(DataCache.Now)) Show(ClientText.Tips_GuildWon, PageId.Guild, 0);
        // The tip is moved to the right, away from the lantern and its badge.
        else if (DataCache.HasTutorialLevel() && CanPayForLevelup()) Show(ClientText.HasCardLevelup, PageId.Card, 52);

        void Show(string text, PageId page, float aside)
        {
            if (Get<ScreenDragComponent>()?.PageIndex == PageIdHelper.GetPageIndex(page)) return;
            ToolTipComponent.Instance?.ShowTooltip(text, GetItem(page), ToolTipComponent.UiSide.Top, aside);
        }
    }

    static bool CanPayForLevelup() => DataCache.Data is { } player && player.Pets.Any(pet =>
        pet.CanLevelup() && pet.GetNextLevel() is { } price && price.Gold <= player.Gold && price.Ring <= player.Ring);

    public void Refresh()
    {
        if (IsStarted) UpdateDisplay();
    }

    /// <summary>Moves the tab to the button of a page and raises the button's icon.</summary>
    public void SyncNaviBarIcon(int pageIndex, float duration)
    {
        _tab.StopMotions();
        _tab.MoveX(GetItem(PageIdHelper.GetPageId(pageIndex)).Object.X, duration);
        foreach (var (page, _) in _items)
        {
            var isHere = PageIdHelper.GetPageIndex(page) == pageIndex;
            var icon = GetIcon(page);
            icon.StopMotions();
            icon.ScaleTo(isHere ? SelectScale : 1, duration, Ease.OutBack);
            icon.MoveY(_iconY + (isHere ? SelectRise : 0), duration, Ease.OutBack);
        }
    }

    /// <summary>Moves the tab between the buttons of two pages while the player swipes.</summary>
    /// <param name="page">The position of the pages. A whole number is the index of a page.</param>
    public void UpdateDragHori(float page)
    {
        page = Math.Clamp(page, 0, _items.Count - 1);
        var (from, to) = (GetItem(PageIdHelper.GetPageId((int)page)), GetItem(PageIdHelper.GetPageId((int)MathF.Ceiling(page))));
        _tab.StopMotions();
        _tab.X = float.Lerp(from.Object.X, to.Object.X, page - MathF.Floor(page));
    }

    /// <summary>Moves the bar out of the way for the map or the page with all stalls.</summary>
    public void SlideAway(float duration) => this.MoveY(-Way, duration, Ease.InQuad);

    public void SlideBack(float duration) => this.MoveY(0, duration, Ease.OutBack);

    public SceneObject GetIcon(PageId page) => GetItem(page).Object.Child("Icon")!;

    /// <summary>Opens a page. If it is already open, scrolls it to the top.</summary>
    void Open(int pageIndex)
    {
        var pages = Get<ScreenDragComponent>();
        var isHere = pages?.PageIndex == pageIndex;
        Rexes.GuiMoveToPage.Invoke(pageIndex);
        if (isHere) pages!.MovePageVertTo(0, ScrollDuration, 0, null);
    }

    Control GetItem(PageId page) => _items.First(item => item.Page == page).Item;
}
