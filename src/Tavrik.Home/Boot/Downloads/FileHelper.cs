namespace Tavrik;

/// <summary>Reads, writes and deletes files. Reading and replacing are reported to the resource log.</summary>
public static class FileHelper
{
    /// <summary>Returns the text of a file, or null if it can't be read.</summary>
    public static string? ReadFile(string folder, string name)
    {
        try
        {
            var text = File.ReadAllText(Path.Combine(folder, name));
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, $"读取{name}成功");
            return text;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Rexes.AddUiResLog.Invoke(LogMessageType.Error, $"读取{name}失败: {e.Message}");
            return null;
        }
    }

    /// <summary>
    /// Replaces a file by a copy of another one. The file is never incomplete, even if the program is closed while copying.
    /// </summary>
    public static bool CopyOrReplaceFile(string target, string source)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(source, target + ".new", overwrite: true);
            File.Move(target + ".new", target, overwrite: true);
            Rexes.AddUiResLog.Invoke(LogMessageType.Debug, "写入成功" + target);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Rexes.AddUiResLog.Invoke(LogMessageType.Error, "写入失败" + target);
            return false;
        }
    }

    /// <summary>Creates a folder if it is missing, and returns its path.</summary>
    public static string CreateFolder(string path, string folderName) => Directory.CreateDirectory(Path.Combine(path, folderName)).FullName;

    /// <summary>Appends a line to a text file.</summary>
    public static void CreaterFile(string path, string name, string info) => File.AppendAllLines(Path.Combine(path, name), [info]);

    /// <summary>Writes a file, unless it already exists.</summary>
    public static void CreateassetbundleFile(string path, string name, byte[] info, int length)
    {
        if (!File.Exists(Path.Combine(path, name))) File.WriteAllBytes(Path.Combine(path, name), info.AsSpan(0, length));
    }

    /// <summary>Returns the size of all files in a folder and its subfolders, in kilobytes.</summary>
    public static long GetAllFileSize(string path) => !Directory.Exists(path) ? 0
        : new DirectoryInfo(path).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length / 1024);

    /// <summary>Returns the size of a file in kilobytes.</summary>
    public static long GetFileSize(string path, string name) =>
        Directory.Exists(path) ? new FileInfo(Path.Combine(path, name)).Length / 1024 : 0;

    public static void DeleteFile(string path, string name) => File.Delete(Path.Combine(path, name));

    /// <summary>Deletes a file. Returns false if it doesn't exist or can't be deleted.</summary>
    public static bool DeleteFiles(string path, string filesName)
    {
        try
        {
            if (!File.Exists(Path.Combine(path, filesName))) return false;
            DeleteFile(path, filesName);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Deletes all files in a folder and its subfolders, except those whose names <paramref name="keeps"/> accepts.</summary>
    public static void DeleteFiles(string folder, Func<string, bool>? keeps = null)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            if (keeps?.Invoke(Path.GetFileName(file)) != true) File.Delete(file);
    }
}
