namespace Stage;

/// <summary>
/// Something that answers the pointer, wherever a picture on its object or below catches it. A click needs press and release on the
/// same control with nothing laid over it in between.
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

    /// <summary>How far the pointer moved in the world while it held the control.</summary>
    public event Action<Vector2>? Dragged;

    /// <summary>One that isn't still catches the pointer, but does nothing with it.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            LookChanged();
        }
    } = true;

    public bool IsOver { get; private set; }
    public bool IsHeld { get; private set; }
    public bool IsSelected { get; private set; }

    internal bool CanBeUsed => Interactable && IsRunning;

    /// <summary>Whether a drag that starts here is its own, and not that of a list around it.</summary>
    internal virtual bool TakesDrags => false;

    /// <summary>What a click of the user does; does nothing while the control isn't interactable.</summary>
    public void Click()
    {
        if (!CanBeUsed)
            return;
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
        if (value)
            Theatre.Guard(OnPress, this);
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

    /// <summary>Pressed, selected, usable or not: something that its pictures may show has changed.</summary>
    protected virtual void LookChanged() { }

    protected virtual void OnPress() { }

    protected virtual void OnClick() { }

    protected virtual void OnDrag(Vector2 way) { }

    /// <summary>It was selected, or something else was.</summary>
    protected virtual void OnSelect() { }

    protected void Raise(Action? handlers)
    {
        if (handlers is not null)
            Theatre.Guard(handlers, this);
    }

    protected void Raise<T>(Action<T>? handlers, T value)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Theatre.Guard(() => handler(value), this);
    }
}
