namespace Tavrik.Helpers;

/// <summary>Where the pages of the main screen lie beside each other. The fifth place is a part of the home page.</summary>
public static class PageIdHelper
{
    static readonly PageId[] _pages = [PageId.Guild, PageId.Card, PageId.Home, PageId.Shop, PageId.Home, PageId.Level];

    /// <summary>-1 for what is no page.</summary>
    public static int GetPageIndex(PageId page) => Array.IndexOf(_pages, page);

    public static PageId GetPageId(int index) => index >= 0 && index < _pages.Length ? _pages[index] : PageId.Home;
}
