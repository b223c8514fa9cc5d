namespace Stage;

/// <summary>
/// How a panel or a control looks: its drawings by key in each state, and the text on it. The game's skins stand together in
/// <c>Skin.Looks.cs</c>.
/// </summary>
public sealed partial record Skin(string? Picture)
{
    /// <summary>While it is held down; none shrinks it a little instead.</summary>
    public string? Pressed { get; init; }

    /// <summary>Switched on, selected or chosen.</summary>
    public string? On { get; init; }

    /// <summary>When it is to look as if it couldn't be used; none takes its colours away instead.</summary>
    public string? Disabled { get; init; }

    public TextStyle Text { get; init; } = new(26, Palette.Ink);

    /// <summary>The text while it is on, if it looks different then.</summary>
    public TextStyle? OnText { get; init; }

    /// <summary>How far what stands on it sinks while it is held, in interface units.</summary>
    public float Sink { get; init; }

    /// <summary>How far the drawing's middle lies above that of its box, since shadows and edges hang below.</summary>
    public float Lift { get; init; }

    /// <summary>Sound of a click.</summary>
    public string? Sound { get; init; }
}
