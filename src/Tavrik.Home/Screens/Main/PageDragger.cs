namespace Tavrik;

/// <summary>
/// Scrolls a page with the pointer or the wheel. The player can't move the page while a window is open or the input is disabled.
/// </summary>
public abstract class PageDragger : VuzBehaviour
{
    enum States { Idle, Pressed, Scrolling, Swiping }

    // Distances are in units of the page, and speeds in units per step.
    protected const float ScrollThreshold = 5;
    const float MaxSpeed = 30;

    readonly PointerSpeed _speed = new();
    States _state;
    Vector2 _pressedAt;
    Image? _blocker;

    /// <summary>The page that the player can scroll at the moment.</summary>
    protected abstract ScrolledPage ScrolledPage { get; }

    protected Vector2 PointerPlace => Object.Parent!.ToLocal(Theatre.Pointer.World);

    protected virtual bool IsBlocked => Get<WindowManagerComponent>()?.IsAnyWindowPopped == true
        || Get<FingerTipsComponent>()?.IsOpen == true || Rexes.FingerTips.Value != null || !Rexes.GuiInputEnabled.Value;

    /// <summary>Called when the player presses the page.</summary>
    protected virtual void OnPressed() => ScrolledPage.StopScrolling();

    /// <summary>Called when a press has ended without a drag.</summary>
    protected virtual void OnTapped() { }

    /// <summary>Whether a drag by this distance is a swipe. <see cref="Swipe"/> handles it, and the page isn't scrolled.</summary>
    protected virtual bool BeginsSwipe(Vector2 way) => false;

    /// <summary>Called with null in each step of a swipe, and with the speed at its end.</summary>
    protected virtual void Swipe(float? endSpeed) { }

    /// <summary>Ends the current press or drag.</summary>
    protected void EndDrag()
    {
        _state = States.Idle;
        _blocker?.Object.Destroy();
        _blocker = null;
    }

    protected override void OnUpdate()
    {
        if (IsBlocked)
        {
            // A window may have opened during the drag.
            var state = _state;
            EndDrag();
            if (state == States.Swiping) Swipe(endSpeed: 0);
            if (state == States.Pressed) OnTapped();
            return;
        }
        _speed.Add(PointerPlace);
        switch (_state)
        {
            case States.Idle: Idle(); break;
            case States.Pressed: Decide(); break;
            case States.Scrolling: Scroll(); break;
            case States.Swiping: FollowSwipe(); break;
        }
    }

    void Idle()
    {
        ScrolledPage.PageUpdate(Theatre.Pointer.Wheel);
        if (!Theatre.Pointer.WasPressed) return;
        OnPressed();
        _pressedAt = PointerPlace;
        _state = States.Pressed;
    }

    /// <summary>Decides whether a press is a tap, a swipe, or the start of scrolling.</summary>
    void Decide()
    {
        var way = PointerPlace - _pressedAt;
        if (!Theatre.Pointer.IsHeld)
        {
            _state = States.Idle;
            OnTapped();
        }
        else if (BeginsSwipe(way)) Begin(States.Swiping);
        else if (MathF.Abs(way.Y) > ScrollThreshold && ScrolledPage.CanMove)
        {
            ScrolledPage.PageMouseDown(PointerPlace.Y);
            Begin(States.Scrolling);
        }
    }

    void Begin(States drag)
    {
        _state = drag;
        // It would stay where it is while the page moves.
        ToolTipComponent.Instance?.HideTooltip();
        // Without this, the end of the drag could press a button.
        Object.Parent!.With(_blocker = PageCover());
    }

    void Scroll()
    {
        ScrolledPage.PageMoveUpdate(PointerPlace.Y);
        if (Theatre.Pointer.IsHeld) return;
        ScrolledPage.SetSpeed(Math.Clamp(_speed.Average.Y, -MaxSpeed, MaxSpeed));
        EndDrag();
    }

    void FollowSwipe()
    {
        Swipe(endSpeed: null);
        if (Theatre.Pointer.IsHeld) return;
        EndDrag();
        Swipe(_speed.Average.X);
    }
}
