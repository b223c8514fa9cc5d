namespace Tavrik;

/// <summary>The settings that the client stores on this machine. Each value is read and written immediately.</summary>
public static class AppPrefs
{
    static Preferences Plain => Theatre.Current.Preferences;
    static Preferences Secret => Theatre.Current.Secrets;

    /// <summary>The address from which the resources on this machine were downloaded.</summary>
    public static string ResoureUrl { get => Plain.GetText("ResUrl"); set => Plain.Set("ResUrl", value); }

    /// <summary>Whether the download of the resources is complete.</summary>
    public static bool DownloadFinished { get => IsOn("DownloadFinished"); set => Plain.Set("DownloadFinished", value ? 1 : 0); }

    public static bool EnableSound { get => IsOn("Sound", 1); set => Plain.Set("Sound", value ? 1 : 0); }
    public static bool EnableBGM { get => IsOn("BGM", 1); set => Plain.Set("BGM", value ? 1 : 0); }

    /// <summary>Whether the player casts skills by hand.</summary>
    public static bool EnableMSC { get => IsOn("MSC"); set => Plain.Set("MSC", value ? 1 : 0); }

    public static string UserId { get => Plain.GetText("userId"); set => Plain.Set("userId", value); }

    /// <summary>The ticket of the last login.</summary>
    public static string MD5 { get => Secret.GetText("MD5"); set => Secret.Set("MD5", value); }

    /// <summary>The operator whose account the player used last. The next login uses it automatically.</summary>
    public static string LastOpId { get => Plain.GetText("lastOpId"); set => Plain.Set("lastOpId", value); }

    public static string LastUserId { get => Plain.GetText("lastUserId"); set => Plain.Set("lastUserId", value); }

    /// <summary>
    /// A random code that is created once and proves that this installation owns its guest account. Only the login
    /// server knows it.
    /// </summary>
    public static string MachineCode
    {
        get
        {
            if (!Secret.Has("MachineCode"))
                Secret.Set("MachineCode", Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N"));
            return Secret.GetText("MachineCode");
        }
    }

    /// <summary>The account of the next login. If the player chose none, the platform logs them in with this installation's.</summary>
    public static (string OpId, string UserId) Account =>
        LastOpId != "" && LastUserId != "" ? (LastOpId, LastUserId) : (OpSettings.OpCode, Theatre.Current.InstallationId);

    /// <summary>The player's last invitation. It is meant for a friend, so the game leaves it in the clipboard.</summary>
    public static string CopiedInvitation { get => Plain.GetText("copiedInvitation"); set => Plain.Set("copiedInvitation", value); }

    /// <summary>Stores that something was counted. Returns false if it had been counted before.</summary>
    public static bool CountFirst(string name)
    {
        var key = "stat_" + name;
        if (Plain.GetText(key) == "true") return false;
        Plain.Set(key, "true");
        return true;
    }

    /// <summary>
    /// Lets the player choose an account at the next login. Also forgets their invitation, because the invited friend may be the
    /// next to play here.
    /// </summary>
    public static void ForgetLogin() => LastOpId = LastUserId = CopiedInvitation = "";

    static bool IsOn(string key, int otherwise = 0) => Plain.GetInt(key, otherwise) == 1;
}
