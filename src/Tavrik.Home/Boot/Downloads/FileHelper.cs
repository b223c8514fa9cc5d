namespace Tavrik;

/// <summary>Files, with a line in the resource log for what players' reports are about.</summary>
public static class FileHelper
{
    /// <summary>The whole text; null when it can't be read.</summary>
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

    /// <summary>Copies a file over another, which is the old one or the new one at any moment.</summary>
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

    /// <summary>Deletes the files of a folder and below that nobody wants to keep.</summary>
    public static void DeleteFiles(string folder, Func<string, bool>? keeps = null)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
            if (keeps?.Invoke(Path.GetFileName(file)) != true) File.Delete(file);
    }
}
