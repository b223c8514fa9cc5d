using Stage.Hosting;

namespace Stage;

/// <summary>
/// The mouse or a finger. Code can always check what is below the pointer, but a control only reacts if nothing covers it.
/// </summary>
public sealed class Pointer
{
    // After this distance, in world units, a press in a scrolled list becomes a drag of the list, and a double click ends.
    const float DragThreshold = 0.2f;

    // The longest pause between two presses of a double click, in seconds. After twice this time, the user knows what is there now.
    const double DoubleClickPause = 0.5;

    readonly Theatre _theatre;

    // All graphics that could catch the pointer, here or elsewhere, at the last press. This is empty if none of them has caught it, or if the
    // pointer has moved away since then.
    readonly HashSet<Graphic> _catchersAtPress = [];
    bool _isKnown;
    bool _isCovered;
    Control? _over;
    Control? _held;
    Graphic? _heldAt;
    Control? _pressedControl;
    Vector2 _pressedAt;
    Vector2 _before;
    double _pressTime;

    // Unlike the other fields, this one also changes with an ignored press.
    double _lastPressTime;

    // A bit for each button.
    int _pressed, _released, _down;

    internal Pointer(Theatre theatre) => _theatre = theatre;

    /// <summary>The position in pixels of the window, with y growing downwards.</summary>
    public Vector2 Screen { get; private set; }

    /// <summary>The position in world coordinates.</summary>
    public Vector2 World => _theatre.Camera.ToWorld(Screen);

    /// <summary>Whether the left button was pressed in this step. Controls only react to this button.</summary>
    public bool WasPressed => WasButtonPressed(0);

    /// <summary>Whether the left button was released in this step.</summary>
    public bool WasReleased => WasButtonReleased(0);
    public bool IsHeld => IsButtonHeld(0);

    // The left button is 0, the right one 1, and the middle one 2.
    public bool WasButtonPressed(int button) => Contains(_pressed, button);
    public bool WasButtonReleased(int button) => Contains(_released, button);
    public bool IsButtonHeld(int button) => Contains(_down, button);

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
        if (Vector2.Distance(_pressedAt, world) > DragThreshold) _catchersAtPress.Clear();
        if (WasPressed && IsMeantForPrevious(target)) IgnorePress();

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
        _pressed = _released = 0;
        Wheel = 0;
        _theatre.Keyboard.Clear();
        while ((_pressed | _released) == 0 && _theatre.Input.TryTake(out var input, _theatre.Keyboard.Strokes.Count > 0))
            switch (input.Kind)
            {
                case InputKind.Move:
                    MoveTo(input.Place);
                    break;
                case InputKind.Press:
                    MoveTo(input.Place);
                    _pressed = 1 << input.Button;
                    _down |= _pressed;
                    break;
                case InputKind.Release:
                    MoveTo(input.Place);
                    _released = _down & 1 << input.Button;
                    _down &= ~_released;
                    break;
                case InputKind.Wheel:
                    Wheel += input.Place.Y;
                    break;
                default:
                    _theatre.Keyboard.Take(input);
                    break;
            }
    }

    static bool Contains(int buttons, int button) => button is >= 0 and < 32 && (buttons >> button & 1) == 1;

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

    /// <summary>
    /// Whether a press continues a double click whose first press has uncovered what is below the pointer now, for example by closing a
    /// window. Anything that has only appeared since then can be pressed.
    /// </summary>
    bool IsMeantForPrevious(Control? target)
    {
        var now = _theatre.Time;
        if (_catchersAtPress.Count == 0 || now - _lastPressTime >= DoubleClickPause || now - _pressTime >= 2 * DoubleClickPause) return false;
        if (_pressedControl is { IsCover: true } && target is { IsCover: true }) return false;
        return Over == null || Over != _heldAt && target != _pressedControl && _catchersAtPress.Contains(Over);
    }

    /// <summary>Hides the press and its release from everything, including code that reads the buttons itself.</summary>
    void IgnorePress()
    {
        _down &= ~_pressed;
        _pressed = 0;
        _lastPressTime = _theatre.Time;
    }

    void Press(Control? target, Vector2 world)
    {
        (_held, _heldAt, _pressedControl, _isCovered) = (target, Over, target, false);
        _pressedAt = world;
        _pressTime = _lastPressTime = _theatre.Time;
        _catchersAtPress.Clear();
        if (Over != null)
        {
            var catchers = new Catchers(_catchersAtPress);
            PaintOrder.Walk(_theatre.Root, ref catchers);
        }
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

    readonly struct Catchers(HashSet<Graphic> found) : IPaintVisitor
    {
        public void Visit(Graphic graphic, ulong key, float alpha, Rect? clip)
        {
            if (graphic.CatchesPointer) found.Add(graphic);
        }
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
