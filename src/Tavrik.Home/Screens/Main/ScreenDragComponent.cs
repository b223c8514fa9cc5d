using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Lays the pages of the main screen side by side and turns them: by a swipe, by a fling, or when asked
/// (<see cref="Rexes.GuiMoveToPage"/>).
/// A higher index lies further left. Whatever interrupts a move, it ends on a whole page.
/// </summary>
public sealed class ScreenDragComponent : PageDragger
{
    const float SwipeThreshold = 10, FlingSpeed = 10;

    float _pointerFrom, _pagesFrom;
    bool _isMoving;

    /// <summary>A page move has ended, be it on the page where it began.</summary>
    public VuzEventHandle PageChanged { get; } = new();

    /// <summary>The pages begin to move to one of them.</summary>
    public event Action<int>? PageMoving;

    public IReadOnlyList<ScreenDragPageComponent> Pages { get; private set; } = [];
    public int StartPage { get; init; } = PageIdHelper.GetPageIndex(PageId.Home);
    public float PageMoveDuration { get; init; } = 0.4f;
    public Gui_NaviBarBehavior? Navi { get; set; }

    /// <summary>The page that is shown, or to which the pages move.</summary>
    public int PageIndex { get; private set; }

    protected override ScrolledPage ScrolledPage => Current;

    protected override bool IsBlocked => base.IsBlocked || !Rexes.GuiScreenDragEnabled.Value || Rexes.SubPageShowing.Value;

    ScreenDragPageComponent Current => Pages[PageIndex];

    /// <summary>Takes the pages, in the order of their index.</summary>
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

    /// <summary>Lets the current page coast up or down.</summary>
    public void MovePageVertSpeed(float speed) => Current.SetSpeed(speed);

    public void MovePageVertTo(float y, float duration, float delay, Action? callback) =>
        Current.TweenToPosition(y, duration, delay, callback);

    /// <summary>Brings the home page, whatever is shown, and scrolls it to an offset.</summary>
    public void ShowHomeAt(float offset, float duration, float delay = 0, Action? then = null)
    {
        if (Rexes.SubPageShowing.Value) Rexes.GuiBackHomePage.Invoke();
        var home = PageIdHelper.GetPageIndex(PageId.Home);
        if (PageIndex != home) MoveToPage(home);
        MovePageVertTo(offset, duration, delay, then);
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

    // A move that the press has stopped goes on.
    protected override void OnTapped()
    {
        if (_isMoving) MoveToPage(PageIndex);
    }

    protected override bool BeginsSwipe(Vector2 way)
    {
        // Pages that were stopped half way can't be scrolled.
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
