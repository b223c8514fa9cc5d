namespace Halvex.Helpers;

/// <summary>Lists, copies and empties directories.</summary>
public static class DirectoryUtility
{
    /// <summary>
    /// Returns the files of a directory, followed by those of its subdirectories if <paramref name="recursive"/> is true.
    /// </summary>
    public static IEnumerable<string> GetAllFiles(string path, bool recursive)
    {
        foreach (var file in Directory.EnumerateFiles(path)) yield return file;
        if (!recursive) yield break;
        foreach (var directory in Directory.EnumerateDirectories(path))
            foreach (var file in GetAllFiles(directory, true)) yield return file;
    }

    /// <inheritdoc cref="GetAllFiles(string, bool)"/>
    public static IEnumerable<FileInfo> GetAllFiles(DirectoryInfo directory, bool recursive) =>
        GetAllFiles(directory.FullName, recursive).Select(path => new FileInfo(path));

    /// <summary>
    /// Copies everything that the filter accepts. Returns false if the source doesn't exist, or if the target exists
    /// and must not be overwritten.
    /// </summary>
    public static bool CopyDirectory(string sourcePath, string targetPath, bool overwrite, Func<string, bool>? filter = null)
    {
        if (!Directory.Exists(sourcePath) || Directory.Exists(targetPath) && !overwrite) return false;
        // Listed before the target is created, because the target can be inside the source.
        var entries = Directory.GetFileSystemEntries(sourcePath).Where(entry => filter?.Invoke(Path.GetFullPath(entry)) ?? true).ToArray();
        Directory.CreateDirectory(targetPath);
        foreach (var entry in entries)
        {
            var target = Path.Combine(targetPath, Path.GetFileName(entry));
            if (Directory.Exists(entry)) CopyDirectory(entry, target, overwrite, filter);
            else File.Copy(entry, target, overwrite);
        }
        return true;
    }

    public static void CleanUpDirectory(string srcPath) => Guard.Run(() =>
    {
        foreach (var file in Directory.GetFiles(srcPath)) File.Delete(file);
        foreach (var directory in Directory.GetDirectories(srcPath)) Directory.Delete(directory, recursive: true);
    });

    /// <summary>Creates a directory if it doesn't exist. A file with the same name is deleted.</summary>
    public static void EnsureDirectory(string fullName)
    {
        if (File.Exists(fullName)) File.Delete(fullName);
        Directory.CreateDirectory(fullName);
    }
}
