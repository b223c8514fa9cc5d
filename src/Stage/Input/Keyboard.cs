using Stage.Hosting;

namespace Stage;

/// <summary>A pressed key with its modifiers, or a typed text. A key that is held down is repeated.</summary>
public readonly record struct KeyStroke(Key Key, bool Control = false, bool Shift = false, string? Text = null, bool IsRepeat = false);

/// <summary>The state of the keys in this step.</summary>
public sealed class Keyboard
{
    readonly HashSet<Key> _held = [];
    readonly List<KeyStroke> _strokes = [];

    /// <summary>The pressed keys and typed texts of this step, in order. Repeated keys are included.</summary>
    public IReadOnlyList<KeyStroke> Strokes => _strokes;

    /// <summary>Whether the key was pressed in this step. Repeats don't count.</summary>
    public bool WasPressed(Key key)
    {
        foreach (var stroke in _strokes)
            if (stroke.Key == key && !stroke.IsRepeat) return true;
        return false;
    }

    public bool IsHeld(Key key) => _held.Contains(key);

    internal void Clear() => _strokes.Clear();

    internal void Take(in InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.KeyDown:
                _strokes.Add(new(input.Key, input.Control, input.Shift, IsRepeat: !_held.Add(input.Key)));
                break;
            case InputKind.KeyUp:
                _held.Remove(input.Key);
                break;
            case InputKind.Text:
                _strokes.Add(new(Key.None, Text: input.Text));
                break;
        }
    }
}
