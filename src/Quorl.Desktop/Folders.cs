namespace Quorl.Desktop;

/// <summary>The folders of content and user data.</summary>
static class Folders
{
    /// <summary>This user's preferences and downloads; QUORL_DATA names another folder, for tests.</summary>
    public static string Data =>
        Environment.GetEnvironmentVariable("QUORL_DATA") is { Length: > 0 } folder ? folder
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify), "Quorl");

    public static string Content => Path.GetDirectoryName(Find("content/board"))!;

    /// <summary>Creates the user's folder.</summary>
    public static string CreateData()
    {
        try
        {
            return Directory.CreateDirectory(Data).FullName;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The folder for your data, {Data}, can't be created: {e.Message}", e);
        }
    }

    /// <summary>A folder beside the program, or, when it runs where it was built, in the project.</summary>
    public static string Find(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)))
                return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException($"The game's folder {name} is missing.");
    }
}
