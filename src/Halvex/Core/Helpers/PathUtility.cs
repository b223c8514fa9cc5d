namespace Halvex.Helpers;

/// <summary>Methods for paths. Slashes and backslashes both count as separators.</summary>
public static class PathUtility
{
    static readonly char[] _slashes = ['\\', '/'];

    /// <summary>Returns the last part of a path.</summary>
    public static string GetPathTerminal(string? path)
    {
        var trimmed = TrimEnd(path);
        return trimmed[(trimmed.LastIndexOfAny(_slashes) + 1)..];
    }

    /// <summary>Returns the first part of a path.</summary>
    public static string GetPathRoot(string? path)
    {
        var trimmed = (path ?? "").TrimStart(_slashes);
        var slash = trimmed.IndexOfAny(_slashes);
        return slash < 0 ? trimmed : trimmed[..slash];
    }

    public static string GetParentPath(string? path)
    {
        var trimmed = TrimEnd(path);
        return trimmed[..Math.Max(0, trimmed.LastIndexOfAny(_slashes))];
    }

    /// <summary>Returns the same text for all paths that only differ in the kind of slashes or in slashes at the end.</summary>
    public static string GetPathId(string? path) => TrimEnd(path).Replace('\\', '/');

    public static string GetPathLowId(string? path) => GetPathId(path).ToLowerInvariant();

    public static string NormalizeDirectoryName(string path) =>
        path.Replace('/', '\\') is var name && name.EndsWith('\\') ? name : name + '\\';

    public static string PathAppend(this string path, string suffixPath) => Path.Combine(path, suffixPath);
    public static string PathPreppend(this string path, string prefixPath) => Path.Combine(prefixPath, path);
    public static string RemoveExtension(string path) => Path.ChangeExtension(path, null);

    /// <summary>
    /// Returns an absolute path relative to a base path, and an empty text for any other path. If there is no base
    /// path, the path stays the same.
    /// </summary>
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

    static string TrimEnd(string? path) => (path ?? "").TrimEnd(_slashes);
}
