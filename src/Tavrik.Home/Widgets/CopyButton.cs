namespace Tavrik;

/// <summary>A button that copies a text to the clipboard and tells the player. It is small enough for a line of text.</summary>
static class CopyButton
{
    public static Button Create(Func<string?> text)
    {
        var button = Button("", () => ClipboardShare.Copy(text()), Skin.Round, 36, 36);
        button.Content.With(Image("Icons/Copy", 22, 22).Center(down: -1));
        return button;
    }
}
