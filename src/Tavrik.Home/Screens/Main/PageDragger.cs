using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Scrolls a page with the finger or the wheel. While a window is open or the player mustn't act, all stands still.
/// </summary>
public abstract class PageDragger : VuzBehaviour
{
    enum States { Idle, Pressed, Scrolling, Swiping }

    // In units of the page; speeds are in units a step.
    protected const float ScrollThreshold = 5;
    const float MaxSpeed = 30;

    readonly PointerSpeed _speed = new();
    States _state;
    Vector2 _pressedAt;
    Image? _blocker;

    /// <summary>What is scrolled now.</summary>
    protected abstract ScrolledPage ScrolledPage { get; }

    protected Vector2 PointerPlace => Object.Parent!.ToLocal(Theatre.Pointer.World);

    protected virtual bool IsBlocked => Get<WindowManagerComponent>()?.IsAnyWindowPopped == true || Rexes.FingerTips.Value != null
        || !Rexes.GuiInputEnabled.Value;

    /// <summary>The finger has come down.</summary>
    protected virtual void OnPressed() => ScrolledPage.StopScrolling();

    /// <summary>It has left again without a drag: a tap on what lies below.</summary>
    protected virtual void OnTapped() { }

    /// <summary>Whether a drag this way isn't for the page, but a swipe that <see cref="Swipe"/> follows.</summary>
    protected virtual bool BeginsSwipe(Vector2 way) => false;

    /// <summary>Follows the finger sideways; in the end with its speed.</summary>
    protected virtual void Swipe(float? endSpeed) { }

    /// <summary>Whatever the finger did counts no more.</summary>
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
            // A window has opened in the middle of a drag.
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

    /// <summary>A press becomes a drag, or stays a tap.</summary>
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
        // So that lifting the finger presses nothing.
        Object.Parent!.With(_blocker = Shield());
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
