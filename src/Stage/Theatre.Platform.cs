using Stage.Hosting;

namespace Stage;

partial class Theatre
{
    public IPlatform Platform => Services.Platform;

    /// <summary>Settings of this user on this machine.</summary>
    public Preferences Preferences => field ??= new(InDataFolder("preferences.json"), backup: Backup);

    /// <summary>Login data and other secrets, in a file that only this user can read.</summary>
    public Preferences Secrets => field ??= new(InDataFolder("secrets.json"), isSecret: true, Backup);

    /// <summary>
    /// A copy of both files above. Together, they identify the player, who would lose everything with one of them.
    /// </summary>
    public Preferences Backup => field ??= new(InDataFolder("backup.json"), isSecret: true);

    /// <summary>Keeps all further changes of the files above in memory. Call this if another process uses them.</summary>
    public void DetachPreferences()
    {
        Preferences.Detach();
        Secrets.Detach();
        Backup.Detach();
    }

    /// <summary>A random id, which stays the same for this installation.</summary>
    public string InstallationId
    {
        get
        {
            if (!Preferences.Has("InstallationId")) Preferences.Set("InstallationId", Guid.NewGuid().ToString("N"));
            return Preferences.GetText("InstallationId");
        }
    }

    /// <summary>Opens a page in the user's browser. Only accepts web addresses, because others could start programs.</summary>
    public bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warning($"Not a web address: \"{address}\".");
            return false;
        }
        Platform.OpenAddress(uri);
        return true;
    }

    string? InDataFolder(string name) => Platform.DataFolder is { } folder ? Path.Combine(folder, name) : null;

    void SavePreferences()
    {
        Preferences.Save();
        Secrets.Save();
        Backup.Save();
    }
}
