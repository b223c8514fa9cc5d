namespace Tavrik.Helpers;

/// <summary>
/// The order of the pages on the main screen, from left to right. The home page has two positions, the third and the fifth.
/// </summary>
public static class PageIdHelper
{
    static readonly PageId[] _pages = [PageId.Guild, PageId.Card, PageId.Home, PageId.Shop, PageId.Home, PageId.Level];

    /// <summary>Returns the position of a page, or -1 if the main screen doesn't contain it.</summary>
    public static int GetPageIndex(PageId page) => Array.IndexOf(_pages, page);

    public static PageId GetPageId(int index) => index >= 0 && index < _pages.Length ? _pages[index] : PageId.Home;
}
