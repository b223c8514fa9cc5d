using Stage.Hosting;

namespace Stage;

/// <summary>A key that went down, or repeats because it is held, with what was held beside it; or text that arrived.</summary>
public readonly record struct KeyStroke(Key Key, bool Control = false, bool Shift = false, string? Text = null, bool IsRepeat = false);

/// <summary>The keys as they stand in this step.</summary>
public sealed class Keyboard
{
    readonly HashSet<Key> _held = [];
    readonly List<KeyStroke> _strokes = [];

    /// <summary>Keys that went down in this step, repeats included, and texts between them, in order.</summary>
    public IReadOnlyList<KeyStroke> Strokes => _strokes;

    /// <summary>Went down in this step: once, however long it is held.</summary>
    public bool WasPressed(Key key)
    {
        foreach (var stroke in _strokes)
            if (stroke.Key == key && !stroke.IsRepeat)
                return true;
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
