using Stage.Hosting;

namespace Stage;

/// <summary>A key that went down, with what was held beside it.</summary>
public readonly record struct KeyStroke(Key Key, bool Control, bool Shift);

/// <summary>The keys as they stand in this step.</summary>
public sealed class Keyboard
{
    readonly HashSet<Key> held = [];
    readonly List<KeyStroke> strokes = [];

    /// <summary>Keys that went down in this step, repeats included, in order.</summary>
    public IReadOnlyList<KeyStroke> Strokes => strokes;

    /// <summary>Text that arrived in this step.</summary>
    public string Text { get; private set; } = "";

    public bool WasPressed(Key key)
    {
        foreach (var stroke in strokes)
            if (stroke.Key == key)
                return true;
        return false;
    }

    public bool IsHeld(Key key) => held.Contains(key);

    internal void Clear()
    {
        strokes.Clear();
        Text = "";
    }

    internal void Take(in InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.KeyDown:
                held.Add(input.Key);
                strokes.Add(new(input.Key, input.Control, input.Shift));
                break;
            case InputKind.KeyUp:
                held.Remove(input.Key);
                break;
            case InputKind.Text:
                Text += input.Text;
                break;
        }
    }
}
