using static Stage.Widgets;

namespace Tavrik;

/// <summary>
/// Scrolls the map, and the list of levels over it, with the finger or the wheel; let go in motion they coast on. While a window is open
/// or the player mustn't act, all stands still.
/// </summary>
public sealed class LevelScreenDragComponent : VuzBehaviour
{
    enum States { Idle, MouseDown, DragVert }

    // In units of the page; speeds are in units a step.
    const float StartDragVertThreshold = 5, VerticalSpeedMax = 30, VerticalSpeedReduce = 0.93f, WheelStep = 60;

    readonly PointerSpeed _speed = new();
    States _state;
    float _pressedAt;
    Image? _blocker;

    /// <summary>What is scrolled now.</summary>
    public required LevelScreenDragPageComponent Page { get; set; }

    Vector2 PointerPlace => Object.ToLocal(Theatre.Pointer.World);

    bool IsBlocked => Get<WindowManagerComponent>()?.IsAnyWindowPopped == true || Rexes.FingerTips.Value != null
        || !Rexes.GuiInputEnabled.Value || !Rexes.SubPageShowing.Value;

    protected override void OnUpdate()
    {
        if (IsBlocked)
        {
            EndDrag();
            return;
        }
        _speed.Add(PointerPlace);
        switch (_state)
        {
            case States.Idle: Idle(); break;
            case States.MouseDown: Decide(); break;
            case States.DragVert: Drag(); break;
        }
    }

    void Idle()
    {
        Page.PageUpdate();
        if (Theatre.Pointer.Wheel is not 0 and var notches)
        {
            Page.StopMotions();
            Page.SetYPosition(Page.GetYPosition() - notches * WheelStep);
        }
        if (!Theatre.Pointer.WasPressed) return;
        Page.StopMotions();
        _pressedAt = PointerPlace.Y;
        _state = States.MouseDown;
    }

    /// <summary>A press that ends soon is a tap on what lies below.</summary>
    void Decide()
    {
        if (!Theatre.Pointer.IsHeld) _state = States.Idle;
        else if (MathF.Abs(PointerPlace.Y - _pressedAt) > StartDragVertThreshold && Page.CanMove)
        {
            Page.PageMouseDown(PointerPlace.Y);
            _state = States.DragVert;
            // So that lifting the finger presses nothing.
            Object.With(_blocker = Shield());
        }
    }

    void Drag()
    {
        Page.PageMoveUpdate(PointerPlace.Y);
        if (Theatre.Pointer.IsHeld) return;
        Page.SetSpeed(Math.Clamp(_speed.Average.Y, -VerticalSpeedMax, VerticalSpeedMax), VerticalSpeedReduce);
        EndDrag();
    }

    void EndDrag()
    {
        _state = States.Idle;
        _blocker?.Object.Destroy();
        _blocker = null;
    }
}
