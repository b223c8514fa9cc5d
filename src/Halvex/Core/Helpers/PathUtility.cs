namespace Halvex.Helpers;

/// <summary>Splits and joins paths; both slashes are separators.</summary>
public static class PathUtility
{
    static readonly char[] Slashes = ['\\', '/'];

    /// <summary>The last part.</summary>
    public static string GetPathTerminal(string? path)
    {
        var trimmed = TrimEnd(path);
        return trimmed[(trimmed.LastIndexOfAny(Slashes) + 1)..];
    }

    /// <summary>The first part.</summary>
    public static string GetPathRoot(string? path)
    {
        var trimmed = (path ?? "").TrimStart(Slashes);
        var slash = trimmed.IndexOfAny(Slashes);
        return slash < 0 ? trimmed : trimmed[..slash];
    }

    public static string GetParentPath(string? path)
    {
        var trimmed = TrimEnd(path);
        return trimmed[..Math.Max(0, trimmed.LastIndexOfAny(Slashes))];
    }

    /// <summary>One spelling for each path.</summary>
    public static string GetPathId(string? path) => TrimEnd(path).Replace('\\', '/');

    public static string GetPathLowId(string? path) => GetPathId(path).ToLowerInvariant();

    public static string NormalizeDirectoryName(string path) =>
        path.Replace('/', '\\') is var name && name.EndsWith('\\') ? name : name + '\\';

    public static string PathAppend(this string path, string suffixPath) => Path.Combine(path, suffixPath);
    public static string PathPreppend(this string path, string prefixPath) => Path.Combine(prefixPath, path);
    public static string RemoveExtension(string path) => Path.ChangeExtension(path, null);

    /// <summary>The relative path from a base to a full path; empty for an invalid path.</summary>
    public static string MakeRalativePath(string? path, string? basePath)
    {
        if (string.IsNullOrEmpty(path) || string.IsNullOrEmpty(basePath)) return path ?? "";
        return Path.IsPathFullyQualified(path) ? Path.GetRelativePath(basePath, path) : "";
    }

    public static string MakeFullPath(string path, string? basePath) =>
        string.IsNullOrEmpty(basePath) ? path : Path.GetFullPath(path, Path.GetFullPath(basePath));

    public static bool IsPathValid(string? path) => !string.IsNullOrWhiteSpace(path) && path.IndexOfAny(Path.GetInvalidPathChars()) < 0;

    public static bool FileExists(string? path) => File.Exists(path);
    public static bool DirectoryExists(string? path) => Directory.Exists(path);
    public static bool FileOrDirectoryExists(string? path) => Path.Exists(path);
    public static bool IgnoreCaseEquals(this string? str, string? other) => string.Equals(str, other, StringComparison.OrdinalIgnoreCase);

    static string TrimEnd(string? path) => (path ?? "").TrimEnd(Slashes);
}
