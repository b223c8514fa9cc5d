namespace Stage.Hosting;

/// <summary>
/// What the user did since the last step, in order. The host posts from the window's events, from any thread; places are in the
/// window's pixels, y down. A step takes moves up to and including one press or release, so each is new in exactly one step.
/// </summary>
public sealed class InputQueue
{
    readonly Queue<InputEvent> _events = new();

    public void PointerMoved(float x, float y) => Post(new(InputKind.Move, new(x, y)));

    public void PointerPressed(float x, float y) => Post(new(InputKind.Press, new(x, y)));

    public void PointerReleased(float x, float y) => Post(new(InputKind.Release, new(x, y)));

    /// <summary>Notches, away from the user positive.</summary>
    public void WheelTurned(float notches) => Post(new(InputKind.Wheel, new(0, notches)));

    public void KeyPressed(Key key, bool control = false, bool shift = false) =>
        Post(new(InputKind.KeyDown, Key: key, Control: control, Shift: shift));

    public void KeyReleased(Key key) => Post(new(InputKind.KeyUp, Key: key));

    /// <summary>Finished text from the keyboard or an input method; control characters are ignored, they come as keys.</summary>
    public void Typed(string text) => Post(new(InputKind.Text, Text: text));

    /// <param name="input">The next event.</param>
    /// <param name="beforePress">Takes no press: what was typed before it is still meant for what was selected then.</param>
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
    bool Control = false, bool Shift = false, string? Text = null);
