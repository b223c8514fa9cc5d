using Stage.Hosting;

namespace Stage;

/// <summary>
/// The mouse or a finger. Code can always check what is below the pointer, but a control only reacts if nothing covers it.
/// </summary>
public sealed class Pointer
{
    // After this distance, in world units, a press in a scrolled list becomes a drag of the list.
    const float DragThreshold = 0.2f;

    readonly Theatre _theatre;
    bool _isKnown;
    bool _isCovered;
    Control? _over;
    Control? _held;
    Graphic? _heldAt;
    Vector2 _pressedAt;
    Vector2 _before;

    internal Pointer(Theatre theatre) => _theatre = theatre;

    /// <summary>The position in pixels of the window, with y growing downwards.</summary>
    public Vector2 Screen { get; private set; }

    /// <summary>The position in world coordinates.</summary>
    public Vector2 World => _theatre.Camera.ToWorld(Screen);

    /// <summary>Whether the button was pressed in this step.</summary>
    public bool WasPressed { get; private set; }

    /// <summary>Whether the button was released in this step.</summary>
    public bool WasReleased { get; private set; }
    public bool IsHeld { get; private set; }

    /// <summary>How far the wheel was turned in this step, in notches. Away from the user is positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>The topmost graphic below the pointer that catches it, or null if there is none.</summary>
    public Graphic? Over { get; private set; }

    /// <summary>The control that was pressed last. It receives the keys until something else is pressed.</summary>
    public Control? Selected
    {
        get => field.Alive();
        set
        {
            var old = field.Alive();
            if (old == value) return;
            field = value;
            old?.SetSelected(false);
            if (field == value) value?.SetSelected(true);
        }
    }

    /// <summary>Returns the topmost graphic that catches the pointer at a position in the world, or null if there is none.</summary>
    public Graphic? HitTest(Vector2 world)
    {
        var search = new Search(world);
        PaintOrder.Walk(_theatre.Root, ref search);
        return search.Top;
    }

    internal void Step()
    {
        TakeInput();
        if (!_isKnown) return;
        var world = World;
        Over = HitTest(world);
        var target = Over?.Object.FindAbove<Control>();
        if (target is { CanBeUsed: false }) target = null;

        SetOver(target);
        if (WasPressed) Press(target, world);
        else if (_held != null) Hold(target, world);
        if (WasReleased) Release(target);
        if (Wheel != 0) Over?.Object.FindAbove<ScrollArea>()?.ScrollBy(Wheel);
        _before = world;
    }

    // Takes all events up to the next press or release. If a click is so quick that both are waiting, each still gets a step of its own.
    void TakeInput()
    {
        WasPressed = WasReleased = false;
        Wheel = 0;
        _theatre.Keyboard.Clear();
        while (!WasPressed && !WasReleased && _theatre.Input.TryTake(out var input, _theatre.Keyboard.Strokes.Count > 0))
            switch (input.Kind)
            {
                case InputKind.Move:
                    MoveTo(input.Place);
                    break;
                case InputKind.Press:
                    MoveTo(input.Place);
                    IsHeld = WasPressed = true;
                    break;
                case InputKind.Release:
                    MoveTo(input.Place);
                    WasReleased = IsHeld;
                    IsHeld = false;
                    break;
                case InputKind.Wheel:
                    Wheel += input.Place.Y;
                    break;
                default:
                    _theatre.Keyboard.Take(input);
                    break;
            }
    }

    void MoveTo(Vector2 screen)
    {
        Screen = screen;
        _isKnown = true;
    }

    void SetOver(Control? target)
    {
        if (_over == target) return;
        _over.Alive()?.SetOver(false);
        _over = target;
        _over?.SetOver(true);
    }

    void Press(Control? target, Vector2 world)
    {
        (_held, _heldAt, _pressedAt, _isCovered) = (target, Over, world, false);
        Selected = target;
        _held?.SetHeld(true);
    }

    void Hold(Control? target, Vector2 world)
    {
        if (!_held.Exists() || !_held!.CanBeUsed)
        {
            _held.Alive()?.SetHeld(false);
            _held = null;
            return;
        }
        // Something has covered the control, although the pointer hasn't left it.
        if (target != _held && _heldAt.Exists() && _heldAt!.Bounds.Contains(_heldAt.Object.ToLocal(world))) _isCovered = true;
        if (!_held.TakesDrags && Vector2.Distance(_pressedAt, world) > DragThreshold
            && _held.Object.Parent?.FindAbove<ScrollArea>() is { CanBeUsed: true } list)
        {
            _held.SetHeld(false);
            _held = list;
            list.SetHeld(true);
        }
        if (world != _before) _held.Drag(world - _before);
    }

    void Release(Control? target)
    {
        var control = _held.Alive();
        _held = null;
        if (control == null) return;
        control.SetHeld(false);
        if (control == target && !_isCovered) control.Click();
    }

    struct Search(Vector2 place) : IPaintVisitor
    {
        ulong _best;

        public Graphic? Top { get; private set; }

        public void Visit(Graphic graphic, ulong key, float alpha, Rect? clip)
        {
            if (!graphic.CatchesPointer || key < _best || clip is { } area && !area.Contains(place)
                || !graphic.Bounds.Contains(graphic.Object.ToLocal(place)))
                return;
            (_best, Top) = (key, graphic);
        }
    }
}
