namespace Tavrik;

/// <summary>Copies everything that the player shares, so that they can paste it into a message to their friends.</summary>
public sealed class ClipboardShare : IShare
{
    public void ShowShareMenu(SimpleImageShareContent? content) => Share(content);

    public void Share(SimpleImageShareContent? content) =>
        content?.CallBack?.Invoke(Copy($"{content.Text} {content.ImageUrl}".Trim()));

    public void Invite(string? msg)
    {
        AppPrefs.CopiedInvitation = msg ?? "";
        Copy(msg);
    }

    /// <summary>Copies a text and tells the player. Returns whether the clipboard contains it now.</summary>
    public static bool Copy(string? text)
    {
        if (string.IsNullOrEmpty(text)) return false;
        Theatre.Current.Platform.Clipboard = text;
        if (Theatre.Current.Platform.Clipboard != text) return false;
        Rexes.GuiShowCenterNotifyText.Invoke(ClientText.Notice_TextCopied);
        return true;
    }
}
