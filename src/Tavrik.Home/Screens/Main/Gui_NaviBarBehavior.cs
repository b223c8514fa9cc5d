namespace Tavrik;

/// <summary>
/// The bar at the bottom of the main screen: a place for each page, and the lantern that opens the map. The light tab behind the present
/// place follows the pages.
/// </summary>
public sealed partial class Gui_NaviBarBehavior : ViewBehaviour
{
    const float SelectScale = 1.18f, SelectRise = 8, Way = 200, ScrollDuration = 0.3f;

    /// <summary>Refreshes what the bar says about the pages.</summary>
    protected override void UpdateDisplay()
    {
        var cache = TavrikClientGlobal.DataCache;
        var isElsewhere = Get<FingerTipsComponent>()?.Count > 0 || Get<WindowManagerComponent>()?.IsAnyWindowPopped == true;
        if (!isElsewhere && cache.HasTutorialLevel() && cache.Data?.Pets.Any(static pet => pet.CanLevelup()) == true)
            // Beside the lantern, and what that says.
            ToolTipComponent.Instance?.ShowTooltip(ClientText.HasCardLevelup, GetItem(PageId.Card), ToolTipComponent.UiSide.Top, 30);
    }

    public void Refresh()
    {
        if (IsStarted) UpdateDisplay();
    }

    /// <summary>Slides the tab to a page's place and lifts its icon.</summary>
    public void SyncNaviBarIcon(int pageIndex, float duration)
    {
        _tab.StopMotions();
        _tab.MoveX(GetItem(PageIdHelper.GetPageId(pageIndex)).Object.X, duration);
        foreach (var (page, item) in _items)
        {
            var isHere = PageIdHelper.GetPageIndex(page) == pageIndex;
            var icon = GetIcon(page);
            icon.StopMotions();
            icon.ScaleTo(isHere ? SelectScale : 1, duration, Ease.OutBack);
            icon.MoveY(_iconY + (isHere ? SelectRise : 0), duration, Ease.OutBack);
        }
    }

    /// <summary>Lets the tab follow the finger between the places of two pages.</summary>
    /// <param name="page">Where the pages stand: a whole number is the index of one.</param>
    public void UpdateDragHori(float page)
    {
        page = Math.Clamp(page, 0, _items.Count - 1);
        var (from, to) = (GetItem(PageIdHelper.GetPageId((int)page)), GetItem(PageIdHelper.GetPageId((int)MathF.Ceiling(page))));
        _tab.StopMotions();
        _tab.X = float.Lerp(from.Object.X, to.Object.X, page - MathF.Floor(page));
    }

    /// <summary>Leaves the page to what has taken its place.</summary>
    public void SlideAway(float duration) => this.MoveY(-Way, duration, Ease.InQuad);

    public void SlideBack(float duration) => this.MoveY(0, duration, Ease.OutBack);

    public SceneObject GetIcon(PageId page) => GetItem(page).Object.Child("Icon")!;

    /// <summary>The page on which one already is goes back to its top.</summary>
    void Open(int pageIndex)
    {
        var pages = Get<ScreenDragComponent>();
        var isHere = pages?.PageIndex == pageIndex;
        Rexes.GuiMoveToPage.Invoke(pageIndex);
        if (isHere) pages!.MovePageVertTo(0, ScrollDuration, 0, null);
    }

    Control GetItem(PageId page) => _items.First(item => item.Page == page).Item;
}
