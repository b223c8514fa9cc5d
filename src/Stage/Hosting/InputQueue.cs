namespace Stage.Hosting;

/// <summary>
/// The user's input that no step has handled yet, in order. The host adds events from any thread, with positions in
/// pixels of the window and y growing downwards. Each step takes the events up to the next press or release, so that it
/// never has to handle two of them.
/// </summary>
public sealed class InputQueue
{
    readonly Queue<InputEvent> _events = new();

    public void PointerMoved(float x, float y) => Post(new(InputKind.Move, new(x, y)));

    /// <param name="button">0 for the left button, 1 for the right one, 2 for the middle one.</param>
    public void PointerPressed(float x, float y, int button = 0) => Post(new(InputKind.Press, new(x, y), Button: button));

    /// <param name="button">The same number as for <see cref="PointerPressed"/>.</param>
    public void PointerReleased(float x, float y, int button = 0) => Post(new(InputKind.Release, new(x, y), Button: button));

    /// <summary>Adds a turn of the wheel in notches, which are positive if the wheel turns away from the user.</summary>
    public void WheelTurned(float notches) => Post(new(InputKind.Wheel, new(0, notches)));

    public void KeyPressed(Key key, bool control = false, bool shift = false) =>
        Post(new(InputKind.KeyDown, Key: key, Control: control, Shift: shift));

    public void KeyReleased(Key key) => Post(new(InputKind.KeyUp, Key: key));

    /// <summary>
    /// Adds text from the keyboard or an input method. Control characters are ignored, because they are reported as keys.
    /// </summary>
    public void Typed(string text) => Post(new(InputKind.Text, Text: text));

    /// <param name="input">The next event.</param>
    /// <param name="beforePress">
    /// Whether to stop before a press, because earlier keys are meant for the control that is selected until then.
    /// </param>
    internal bool TryTake(out InputEvent input, bool beforePress)
    {
        lock (_events)
            return _events.TryPeek(out input) && !(beforePress && input.Kind == InputKind.Press) && _events.TryDequeue(out input);
    }

    void Post(InputEvent input)
    {
        lock (_events)
            _events.Enqueue(input);
    }
}

enum InputKind { Move, Press, Release, Wheel, KeyDown, KeyUp, Text }

readonly record struct InputEvent(InputKind Kind, Vector2 Place = default, Key Key = Key.None,
    bool Control = false, bool Shift = false, string? Text = null, int Button = 0);
