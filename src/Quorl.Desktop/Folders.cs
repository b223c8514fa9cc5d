namespace Quorl.Desktop;

/// <summary>The folders of content and user data.</summary>
static class Folders
{
    /// <summary>This user's preferences and downloads; QUORL_DATA names another folder, for tests.</summary>
    public static string Data =>
        Environment.GetEnvironmentVariable("QUORL_DATA")
        ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify), "Quorl");

    public static string Content => Path.GetDirectoryName(Find("content/board"))!;

    /// <summary>A folder beside the program, or, when it runs where it was built, in the project.</summary>
    public static string Find(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)))
                return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException($"The folder {name} is missing beside {AppContext.BaseDirectory}.");
    }
}
