namespace Tavrik.SubSystems;

// When the player returns to the game, the clipboard can contain a friend's invitation.
partial class AppSubSystem
{
    static void OnApplicationFocus(bool focus)
    {
        Logs.LogInfo($"App focus : {focus}");
        if (!focus) return;
        var text = Theatre.Current.Platform.Clipboard.Trim();
        if (text == AppPrefs.CopiedInvitation || CheckCode(text) is not { } code) return;
        Theatre.Current.Platform.Clipboard = "";
        Rexes.InvitationCode.Value = code;
    }

    /// <summary>Returns the code from an invitation, or null if the text doesn't begin and end as the settings say.</summary>
    static string? CheckCode(string text)
    {
        if (SocialConfig.Default is not { InvitaionPrefix: { Length: > 0 } prefix, InvitaionSuffix: { Length: > 0 } suffix })
            return null;
        if (!text.StartsWith(prefix, StringComparison.Ordinal) || !text.EndsWith(suffix, StringComparison.Ordinal)
            || text.Length < prefix.Length + InvitationCodeData.CodeLength) return null;
        var code = text.Substring(prefix.Length, InvitationCodeData.CodeLength);
        Logs.LogInfo("Detected invitation code = " + code);
        return code;
    }
}
