namespace Stage;

/// <summary>
/// The look of a panel or a control: the keys of its drawings for each state, and the style of its text. All skins of
/// the game are defined in <c>Skin.Looks.cs</c>.
/// </summary>
public sealed partial record Skin(string? Picture)
{
    /// <summary>The drawing of a held button. Without one, the button shrinks a little instead.</summary>
    public string? Pressed { get; init; }

    /// <summary>The drawing for something that is switched on, selected or chosen.</summary>
    public string? On { get; init; }

    /// <summary>The drawing of a button that looks disabled. Without one, the button turns grey instead.</summary>
    public string? Disabled { get; init; }

    public TextStyle Text { get; init; } = new(26, Palette.Ink);

    /// <summary>The style of the text while the control is on, or null if the style doesn't change.</summary>
    public TextStyle? OnText { get; init; }

    /// <summary>How far the content of a button moves down while the button is held, in interface units.</summary>
    public float Sink { get; init; }

    /// <summary>
    /// How far the content lies above the middle of the box, in interface units. Most drawings have a shadow or an edge
    /// at the bottom, so their own middle is higher.
    /// </summary>
    public float Lift { get; init; }

    /// <summary>The key of the sound for a click.</summary>
    public string? Sound { get; init; }
}
