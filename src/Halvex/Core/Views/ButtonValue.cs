namespace Halvex.Views;

/// <summary>The value of a button in an editor, which says whether the button was clicked.</summary>
public sealed class ButtonValue(bool isClicked)
{
    public static readonly ButtonValue Empty = new(false);
    public static readonly ButtonValue Clicked = new(true);

    public bool IsClicked { get; } = isClicked;

    public static bool TryParse(string? text, out ButtonValue value)
    {
        var isBool = bool.TryParse(text, out var isClicked);
        value = isClicked ? Clicked : Empty;
        return isBool;
    }

    public override string ToString() => IsClicked.ToString();
}
