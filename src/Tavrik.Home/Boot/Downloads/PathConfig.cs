namespace Tavrik;

/// <summary>The folders and the addresses of downloads.</summary>
public static class PathConfig
{
    public static string LocalFilePath =>
        Theatre.Current.Platform.DataFolder ?? throw new InvalidOperationException("Without a data folder nothing can be downloaded.");

    public static string DownloadedPath => Path.Combine(LocalFilePath, "Download");

    /// <summary>The folder with the manifests of the files on this machine.</summary>
    public static string VersionPath => Path.Combine(DownloadedPath, "Version");

    /// <summary>Desktops use the same files as Android.</summary>
    public static string AssetsUrl => Join(AppPrefs.ResoureUrl, OperatingSystem.IsIOS() ? "IOS/" : "Android/");

    public static string ConverToUrl(string name) => Join(AssetsUrl, name);

    /// <summary>
    /// Returns the path for a downloaded file. The name comes from a server, so it is rejected if it could lead to another folder.
    /// </summary>
    public static string FileFor(string name) => IsFileName(name)
        ? Path.Combine(DownloadedPath, name) : throw new InvalidDataException($"Not the name of a downloaded file: \"{name}\"");

    public static bool IsFileName(string name) =>
        name.Trim('.', ' ') != "" && name.Length <= 200
        && name.All(letter => letter is not ('/' or '\\' or ':') && !char.IsControl(letter));

    static string Join(string address, string path) => address.TrimEnd('/') + "/" + path.TrimStart('/');
}
