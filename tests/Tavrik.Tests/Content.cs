namespace Tavrik.Tests;

/// <summary>The game's own content, as it lies beside the sources.</summary>
static class Content
{
    public static string Folder(string name)
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)) && File.Exists(Path.Combine(folder.FullName, "Quorl.slnx")))
                return Path.Combine(folder.FullName, name);
        throw new DirectoryNotFoundException(name);
    }
}
