namespace Tavrik;

/// <summary>What the client keeps between its runs. Each value is read and written at once.</summary>
public static class AppPrefs
{
    static Preferences Plain => Theatre.Current.Preferences;
    static Preferences Secret => Theatre.Current.Secrets;

    /// <summary>Where the resources on this machine came from.</summary>
    public static string ResoureUrl { get => Plain.GetText("ResUrl"); set => Plain.Set("ResUrl", value); }

    /// <summary>Whether they are complete.</summary>
    public static bool DownloadFinished { get => IsOn("DownloadFinished"); set => Plain.Set("DownloadFinished", value ? 1 : 0); }

    public static bool EnableSound { get => IsOn("Sound", 1); set => Plain.Set("Sound", value ? 1 : 0); }
    public static bool EnableBGM { get => IsOn("BGM", 1); set => Plain.Set("BGM", value ? 1 : 0); }

    /// <summary>Whether the player uses skills by hand.</summary>
    public static bool EnableMSC { get => IsOn("MSC"); set => Plain.Set("MSC", value ? 1 : 0); }

    public static string UserId { get => Plain.GetText("userId"); set => Plain.Set("userId", value); }

    /// <summary>The ticket of the last login.</summary>
    public static string MD5 { get => Secret.GetText("MD5"); set => Secret.Set("MD5", value); }

    /// <summary>With which operator's account the player logged in last, which saves him the next login.</summary>
    public static string LastOpId { get => Plain.GetText("lastOpId"); set => Plain.Set("lastOpId", value); }

    public static string LastUserId { get => Plain.GetText("lastUserId"); set => Plain.Set("lastUserId", value); }

    /// <summary>The proof that an account is this installation's: random, made once, and known to the login server only.</summary>
    public static string MachineCode
    {
        get
        {
            if (!Secret.Has("MachineCode")) Secret.Set("MachineCode", Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N"));
            return Secret.GetText("MachineCode");
        }
    }

    /// <summary>Notes that something was counted; false if it had been before.</summary>
    public static bool CountFirst(string name)
    {
        var key = "stat_" + name;
        if (Plain.GetText(key) == "true") return false;
        Plain.Set(key, "true");
        return true;
    }

    /// <summary>Lets the player choose his account at the next login.</summary>
    public static void ForgetLogin() => LastOpId = LastUserId = "";

    static bool IsOn(string key, int otherwise = 0) => Plain.GetInt(key, otherwise) == 1;
}
