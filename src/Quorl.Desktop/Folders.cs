using Tavrik.Helpers;

namespace Quorl.Desktop;

/// <summary>The folders of content and user data.</summary>
static class Folders
{
    // A new saved game is about as large.
    const int ProbeLength = 128 * 1024;

    /// <summary>The folder for the user's preferences, downloads and saved games. Tests can choose another one with QUORL_DATA.</summary>
    public static string Data =>
        Environment.GetEnvironmentVariable("QUORL_DATA") is { Length: > 0 } folder ? Path.GetFullPath(folder)
        : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify), "Quorl");

    public static string Content => Path.GetDirectoryName(Find("content/board"))!;

    /// <summary>Creates the user's folder. Throws an exception with a text for the player if nothing can be saved there.</summary>
    public static void CreateData()
    {
        try
        {
            Directory.CreateDirectory(Data);
            // A full disk still accepts empty files.
            using var probe = File.Create(Path.Combine(Data, "probe"), bufferSize: 0, FileOptions.DeleteOnClose);
            probe.Write(new byte[ProbeLength]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new IOException(InternalLocalization.GetNotWritable(Data), e);
        }
    }

    /// <summary>
    /// Returns a folder beside the program or in one of the folders above. During development, this finds the folders
    /// of the project.
    /// </summary>
    public static string Find(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name))) return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException($"The game's folder {name} is missing.");
    }
}
