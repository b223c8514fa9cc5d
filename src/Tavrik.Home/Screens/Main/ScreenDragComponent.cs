namespace Tavrik;

/// <summary>
/// Places the pages of the main screen side by side, and moves between them when the player swipes or
/// <see cref="Rexes.GuiMoveToPage"/> asks for a page. The higher the index of a page, the further left it is. Every
/// move ends on a whole page, even if it was interrupted.
/// </summary>
public sealed class ScreenDragComponent : PageDragger
{
    const float SwipeThreshold = 10, FlingSpeed = 10;

    float _pointerFrom, _pagesFrom;
    bool _isMoving;

    /// <summary>Raised when the pages have stopped moving, even if the page is still the same.</summary>
    public VuzEventHandle PageChanged { get; } = new();

    /// <summary>Raised when the pages start to move, with the index of the new page.</summary>
    public event Action<int>? PageMoving;

    public IReadOnlyList<ScreenDragPageComponent> Pages { get; private set; } = [];
    public int StartPage { get; init; } = PageIdHelper.GetPageIndex(PageId.Home);
    public float PageMoveDuration { get; init; } = 0.4f;
    public Gui_NaviBarBehavior? Navi { get; set; }

    /// <summary>The index of the current page, or of the page to which the pages are moving.</summary>
    public int PageIndex { get; private set; }

    protected override ScrolledPage ScrolledPage => Current;

    protected override bool IsBlocked => base.IsBlocked || !Rexes.GuiScreenDragEnabled.Value || Rexes.SubPageShowing.Value;

    ScreenDragPageComponent Current => Pages[PageIndex];

    /// <summary>Sets the pages, in the order of their index.</summary>
    public void SetPages(params IReadOnlyList<ScreenDragPageComponent> pages)
    {
        Pages = pages;
        PageIndex = StartPage;
        for (var i = 0; i < pages.Count; i++)
        {
            pages[i].Object.At((StartPage - i) * PageWidth, 0);
            Object.With(pages[i]);
            pages[i].Active = i == StartPage;
        }
    }

    public void MoveToPage(int index)
    {
        if (index < 0 || index >= Pages.Count) return;
        EndDrag();
        _isMoving = true;
        PageIndex = index;
        ShowAllPages();
        this.StopMotions();
        this.MoveX(GetPageX(index), PageMoveDuration, Ease.OutQuad).Then(OnFinishTween);
        Navi?.SyncNaviBarIcon(index, PageMoveDuration);
        PageMoving?.Invoke(index);
    }

    /// <summary>Lets the current page scroll on automatically, more and more slowly.</summary>
    public void MovePageVertSpeed(float speed) => Current.SetSpeed(speed);

    public void MovePageVertTo(float y, float duration, float delay, Action? callback) =>
        Current.TweenToPosition(y, duration, delay, callback);

    /// <summary>Opens the home page, no matter what is shown, and scrolls it to an offset.</summary>
    public void ShowHomeAt(float offset, float duration, float delay = 0, Action? then = null)
    {
        if (!Rexes.SubPageShowing.Value) Scroll();
        else
        {
            Rexes.GuiBackHomePage.Invoke();
            // When the player comes back, the home page scrolls to the hotpots, so this has to be later.
            QueuedAction.Do(Scroll);
        }

        void Scroll()
        {
            var home = PageIdHelper.GetPageIndex(PageId.Home);
            if (PageIndex != home) MoveToPage(home);
            MovePageVertTo(offset, duration, delay, then);
        }
    }

    public float GetPageX(int index) => PageWidth * (index - StartPage);
    public int GetPageByXSnap(float x) => (int)Math.Clamp(MathF.Round(x / PageWidth + StartPage), 0, Pages.Count - 1);

    protected override void OnStart()
    {
        base.OnStart();
        Listeners += Rexes.GuiMoveToPage.AddActionListener(MoveToPage);
    }

    protected override void OnPressed()
    {
        this.StopMotions();
        base.OnPressed();
    }

    // Continues the move that was stopped by the press.
    protected override void OnTapped()
    {
        if (_isMoving) MoveToPage(PageIndex);
    }

    protected override bool BeginsSwipe(Vector2 way)
    {
        // If the press has stopped the pages halfway, a vertical drag is a swipe, too. The pages can't be scrolled there.
        if (MathF.Abs(way.X) <= SwipeThreshold && !(_isMoving && MathF.Abs(way.Y) > ScrollThreshold)) return false;
        (_pointerFrom, _pagesFrom) = (PointerPlace.X, Object.X);
        _isMoving = false;
        PageIndex = GetPageByXSnap(Object.X);
        ShowAllPages();
        return true;
    }

    protected override void Swipe(float? endSpeed)
    {
        if (endSpeed is { } speed)
        {
            MoveToPage(MathF.Abs(speed) > FlingSpeed
                ? Math.Clamp(PageIndex + MathF.Sign(speed), 0, Pages.Count - 1)
                : GetPageByXSnap(Object.X));
            return;
        }
        Object.X = _pagesFrom + PointerPlace.X - _pointerFrom;
        Navi?.UpdateDragHori(Object.X / PageWidth + StartPage);
    }

    void OnFinishTween()
    {
        _isMoving = false;
        foreach (var page in Pages)
        {
            if (page == Current) continue;
            page.ResetPosition();
            page.Active = false;
        }
        Current.OnPageFocus();
        PageChanged.Invoke();
    }

    void ShowAllPages()
    {
        foreach (var page in Pages) page.Active = true;
    }
}
