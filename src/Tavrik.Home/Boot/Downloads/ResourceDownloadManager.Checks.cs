namespace Tavrik;

// What is on this machine.
public sealed partial class ResourceDownloadManager
{
    /// <summary>Reads which files are here; false when nobody knows.</summary>
    public static bool ParseDownloadedVersionInfo()
    {
        Tell("开始读取本地资源描述...");
        var numbers = FileHelper.ReadFile(PathConfig.VersionPath, ResourceManifest.Numbers);
        var digests = FileHelper.ReadFile(PathConfig.VersionPath, ResourceManifest.Digests);
        if (string.IsNullOrEmpty(numbers) || string.IsNullOrEmpty(digests)) return false;
        try
        {
            Tell("开始解析资源版本...");
            var versions = ResourceManifest.ReadNumbers(numbers);
            Tell("开始解析资源MD5...");
            Here.SetVersions(versions, ResourceManifest.ReadDigests(digests));
            Tell("完成解析资源MD5");
            return true;
        }
        catch (InvalidDataException e)
        {
            // As good as none: all files are fetched anew.
            e.LogError();
            return false;
        }
    }

    /// <summary>Whether every file that should be here is, and as it should be.</summary>
    public static bool Md5ConsistencyCheck() =>
        Here.VersionMD5.All(file => file.Value == "" || MD5Helper.Generate(PathConfig.FileFor(file.Key)) == file.Value);
}
