namespace Tavrik;

/// <summary>Reads, replaces and deletes files. Reading and replacing are reported to the resource log.</summary>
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

    /// <summary>Deletes all files in a folder and its subfolders, except those whose names <paramref name="keeps"/> accepts.</summary>
    public static void DeleteFiles(string folder, Func<string, bool>? keeps = null)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            if (keeps?.Invoke(Path.GetFileName(file)) != true) File.Delete(file);
    }
}
