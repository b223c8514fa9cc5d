namespace Tavrik;

// Checks the files on this machine.
partial class ResourceDownloadManager
{
    /// <summary>Reads the manifests on this machine. Returns false if they are missing or damaged.</summary>
    public static bool ParseDownloadedVersionInfo()
    {
        Log("开始读取本地资源描述...");
        var numbers = FileHelper.ReadFile(PathConfig.VersionPath, ResourceManifest.Numbers);
        var digests = FileHelper.ReadFile(PathConfig.VersionPath, ResourceManifest.Digests);
        if (string.IsNullOrEmpty(numbers) || string.IsNullOrEmpty(digests)) return false;
        try
        {
            Log("开始解析资源版本...");
            var versions = ResourceManifest.ReadNumbers(numbers);
            Log("完成解析资源版本");
            Log("开始解析资源MD5...");
            Installed.SetVersions(versions, ResourceManifest.ReadDigests(digests));
            Log("完成解析资源MD5");
            return true;
        }
        catch (InvalidDataException e)
        {
            // Damaged manifests count as missing, so all files are downloaded again.
            e.LogError();
            return false;
        }
    }

    /// <summary>Whether all files exist and match their digests. Files without a digest aren't checked.</summary>
    public static bool Md5ConsistencyCheck() =>
        Installed.VersionMD5.All(file => file.Value == "" || MD5Helper.Generate(PathConfig.FileFor(file.Key)) == file.Value);
}
