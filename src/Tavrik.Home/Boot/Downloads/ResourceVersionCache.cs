namespace Tavrik;

/// <summary>The version numbers and the digests of the files on this machine, from the manifests.</summary>
public sealed class ResourceVersionCache
{
    static readonly ResettableValue<ResourceVersionCache> _instance = new();

    Dictionary<string, string>? _assetNames;

    public static ResourceVersionCache Instance => _instance.Value ??= new();

    public Dictionary<string, string> VersionMD5 { get; private set; } = [];
    public Dictionary<string, int> VersionNum { get; private set; } = [];

    public void SetVersions(Dictionary<string, int> numbers, Dictionary<string, string> digests) =>
        (VersionNum, VersionMD5, _assetNames) = (numbers, digests, null);

    public void Clear() => SetVersions([], []);

    public int GetVersionNum(string file) => VersionNum.GetValueOrDefault(file, 1);
    public bool ContainsFile(string name) => IsVersionInfoFile(name) || VersionNum.ContainsKey(name);
    public static bool IsVersionInfoFile(string name) => name is ResourceManifest.Numbers or ResourceManifest.Digests;

    /// <summary>
    /// Returns the file that contains a resource, or an empty text if there is none. The resource's name is the part
    /// before the file's last dot.
    /// </summary>
    public string ConvertToAssetBundleName(string asset)
    {
        if (_assetNames == null)
        {
            _assetNames = new(StringComparer.Ordinal);
            foreach (var file in VersionMD5.Keys) _assetNames.TryAdd(Path.GetFileNameWithoutExtension(file).Split('.')[^1], file);
        }
        return _assetNames.GetValueOrDefault(asset) ?? "";
    }
}
