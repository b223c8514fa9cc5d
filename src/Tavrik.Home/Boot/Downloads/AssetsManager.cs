namespace Tavrik;

/// <summary>
/// The downloaded resources by name. A resource has the name of its file without the extension: "data.pack" contains
/// the resource "data".
/// </summary>
public sealed class AssetsManager
{
    readonly Dictionary<string, byte[]> _dicAsset = new(StringComparer.Ordinal);

    /// <summary>
    /// Loads a resource, and downloads it first if it isn't on this machine. Calls one of the two callbacks, or none if
    /// the resource is already loaded.
    /// </summary>
    public void DownloadAsync(string name, Action<string> resultHandle, Action<string> errorHandle)
    {
        if (_dicAsset.ContainsKey(name)) return;
        var file = ResourceVersionCache.Instance.ConvertToAssetBundleName(name);
        if (file == "")
        {
            Logs.LogError($"No file holds the resource {name}.");
            errorHandle(name);
        }
        else if (File.Exists(PathConfig.FileFor(file))) Take(File.ReadAllBytes(PathConfig.FileFor(file)));
        else FileDownloader.AddDownloadAndSaveTask(file, task => Take(task.Data), _ => errorHandle(name));

        void Take(byte[] data)
        {
            _dicAsset[name] = data;
            Logs.LogDebug("Open AssstBundle File :" + name);
            resultHandle(name);
        }
    }

    public byte[]? GetResource(string name)
    {
        if (_dicAsset.TryGetValue(name, out var asset)) return asset;
        Rexes.AddUiResLog.Invoke(LogMessageType.Error, "<GetResource Failed> Res not exist, res.Name = " + name);
        return null;
    }

    public bool IsResLoaded(string name) => _dicAsset.ContainsKey(name);
    public void UnrefAsset(string name) => _dicAsset.Remove(name);
    public void Reset() => _dicAsset.Clear();
}
