namespace Stage;

/// <summary>
/// A component that reacts to the pointer, wherever a graphic on its object or below catches it. A click is a press and
/// a release on the same control, unless something has covered the control in between.
/// </summary>
public class Control : Component
{
    public event Action? Entered;
    public event Action? Left;
    public event Action? Pressed;
    public event Action? Released;
    public event Action? Clicked;
    public event Action? Selected;
    public event Action? Deselected;

    /// <summary>Raised when the pointer moves while it holds the control, with the distance in world units.</summary>
    public event Action<Vector2>? Dragged;

    /// <summary>Whether the control can be used. If not, it still catches the pointer, so that nothing behind it is pressed.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            LookChanged();
        }
    } = true;

    /// <summary>
    /// Whether the control covers the page behind a window, and only closes the window. Quick clicks can then also close the window behind it.
    /// </summary>
    public bool IsCover { get; set; }

    public bool IsOver { get; private set; }
    public bool IsHeld { get; private set; }
    public bool IsSelected { get; private set; }

    internal bool CanBeUsed => Interactable && IsRunning;

    /// <summary>Whether the control handles drags itself. Otherwise, they scroll the list around it.</summary>
    internal virtual bool TakesDrags => false;

    /// <summary>Does the same as a click by the user. Has no effect if the control can't be used.</summary>
    public void Click()
    {
        if (!CanBeUsed) return;
        Theatre.Guard(OnClick, this);
        Raise(Clicked);
    }

    internal void SetOver(bool value)
    {
        IsOver = value;
        LookChanged();
        Raise(value ? Entered : Left);
    }

    internal void SetHeld(bool value)
    {
        IsHeld = value;
        LookChanged();
        if (value) Theatre.Guard(OnPress, this);
        Raise(value ? Pressed : Released);
    }

    internal void SetSelected(bool value)
    {
        IsSelected = value;
        LookChanged();
        Theatre.Guard(OnSelect, this);
        Raise(value ? Selected : Deselected);
    }

    internal void Drag(Vector2 way)
    {
        Theatre.Guard(() => OnDrag(way), this);
        Raise(Dragged, way);
    }

    /// <summary>Called when the look may have to change, for example because the control was pressed, selected or disabled.</summary>
    protected virtual void LookChanged() { }

    protected virtual void OnPress() { }

    protected virtual void OnClick() { }

    protected virtual void OnDrag(Vector2 way) { }

    /// <summary>Called when the control was selected or deselected.</summary>
    protected virtual void OnSelect() { }

    protected void Raise(Action? handlers)
    {
        if (handlers != null) Theatre.Guard(handlers, this);
    }

    protected void Raise<T>(Action<T>? handlers, T value)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Theatre.Guard(() => handler(value), this);
    }
}
