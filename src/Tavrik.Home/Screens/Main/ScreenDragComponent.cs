using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Lays the pages of the main screen side by side and turns them: by a swipe, by a fling, or when asked (<see cref="Rexes.GuiMoveToPage"/>).
/// A higher index lies further left. Whatever interrupts a move, it ends on a whole page.
/// </summary>
public sealed partial class ScreenDragComponent : VuzBehaviour
{
    enum States { Idle, MouseDown, DragHori, DragVert }

    const float StartDragHoriThreshold = 10, StartDragVertThreshold = 5, PageSlideSpeedThreshold = 10, VerticalSpeedMax = 30;

    readonly PointerSpeed _speed = new();
    States _state;
    Vector2 _pressedAt, _draggedFrom;
    float _containerFrom;
    bool _isMoving;
    Image? _blocker;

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

    ScreenDragPageComponent Current => Pages[PageIndex];
    Vector2 PointerPlace => Object.Parent!.ToLocal(Theatre.Pointer.World);

    bool IsBlocked => Get<WindowManagerComponent>()?.IsAnyWindowPopped == true || Rexes.FingerTips.Value != null
        || !Rexes.GuiInputEnabled.Value || !Rexes.GuiScreenDragEnabled.Value || Rexes.SubPageShowing.Value;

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
        _state = States.Idle;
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

    public void MovePageVertTo(float y, float duration, float delay, Action? callback) => Current.TweenToPosition(y, duration, delay, callback);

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

    protected override void OnUpdate()
    {
        if (IsBlocked)
        {
            // A window has opened in the middle of a drag.
            if (_state == States.DragHori) MoveToPage(GetPageByXSnap(Object.X));
            EndDrag();
            return;
        }
        _speed.Add(PointerPlace);
        switch (_state)
        {
            case States.Idle: Idle(); break;
            case States.MouseDown: Decide(); break;
            case States.DragHori: DragPages(); break;
            case States.DragVert: DragPage(); break;
        }
    }

    void Idle()
    {
        Current.PageUpdate(Theatre.Pointer.Wheel);
        if (!Theatre.Pointer.WasPressed) return;
        this.StopMotions();
        _pressedAt = PointerPlace;
        _state = States.MouseDown;
    }

    /// <summary>A press becomes a drag of the pages, a drag of the page, or stays a tap.</summary>
    void Decide()
    {
        var way = PointerPlace - _pressedAt;
        Current.SetSpeed(0);
        if (!Theatre.Pointer.IsHeld)
        {
            _state = States.Idle;
            if (_isMoving) MoveToPage(PageIndex);
        }
        else if (MathF.Abs(way.X) > StartDragHoriThreshold) StartDrag(States.DragHori);
        else if (MathF.Abs(way.Y) > StartDragVertThreshold && Current.CanMove) StartDrag(States.DragVert);
    }

    void StartDrag(States state)
    {
        _state = state;
        _draggedFrom = PointerPlace;
        _containerFrom = Object.X;
        LockLevelMapMove();
        if (state == States.DragVert)
        {
            Current.PageMouseDown(_draggedFrom.Y);
            return;
        }
        _isMoving = false;
        PageIndex = GetPageByXSnap(Object.X);
        ShowAllPages();
    }

    void DragPages()
    {
        Object.X = _containerFrom + PointerPlace.X - _draggedFrom.X;
        Navi?.UpdateDragHori(Object.X / PageWidth + StartPage);
        if (Theatre.Pointer.IsHeld) return;
        var speed = _speed.Average.X;
        EndDrag();
        MoveToPage(MathF.Abs(speed) > PageSlideSpeedThreshold
            ? Math.Clamp(PageIndex + MathF.Sign(speed), 0, Pages.Count - 1)
            : GetPageByXSnap(Object.X));
    }

    void DragPage()
    {
        Current.PageMoveUpdate(PointerPlace.Y);
        if (Theatre.Pointer.IsHeld) return;
        Current.SetSpeed(Math.Clamp(_speed.Average.Y, -VerticalSpeedMax, VerticalSpeedMax));
        EndDrag();
    }

    void EndDrag()
    {
        _state = States.Idle;
        UnlockLevelMapMove();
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

    /// <summary>Lies over the pages during a drag, so that lifting the finger presses nothing.</summary>
    void LockLevelMapMove()
    {
        if (_blocker != null) return;
        _blocker = Shield();
        Object.Parent!.With(_blocker);
    }

    void UnlockLevelMapMove()
    {
        _blocker?.Object.Destroy();
        _blocker = null;
    }
}
