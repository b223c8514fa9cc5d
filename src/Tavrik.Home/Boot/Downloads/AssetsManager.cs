namespace Tavrik;

/// <summary>
/// The downloaded resources by name. A resource has the name of its file without the extension: "data.pack" contains
/// the resource "data".
/// </summary>
public sealed class AssetsManager
{
    readonly Dictionary<string, byte[]> _dicAsset = new(StringComparer.Ordinal);
    readonly Dictionary<string, DownloadTask> _dicLoadingReq = new(StringComparer.Ordinal);

    /// <summary>
    /// Loads a resource, and downloads it first if it isn't on this machine. Calls one of the two callbacks, or none if
    /// the resource is already loaded or being downloaded.
    /// </summary>
    public void DownloadAsync(string name, Action<string> resultHandle, Action<string> errorHandle)
    {
        if (IsResLoaded(name) || IsResLoading(name)) return;
        var file = ResourceVersionCache.Instance.ConvertToAssetBundleName(name);
        if (file == "")
        {
            Logs.LogError($"No file holds the resource {name}.");
            errorHandle(name);
        }
        else if (File.Exists(PathConfig.FileFor(file))) Take(File.ReadAllBytes(PathConfig.FileFor(file)));
        else
        {
            FileDownloader.AddTask(_dicLoadingReq[name] = new(PathConfig.ConverToUrl(file), PathConfig.FileFor(file),
                task => End(task, () => Take(task.Data)), task => End(task, () => errorHandle(name))));
        }

        // After a reset, nobody waits for this download any more.
        void End(DownloadTask task, Action report)
        {
            if (!ReferenceEquals(GetLoadingWWW(name), task)) return;
            _dicLoadingReq.Remove(name);
            report();
        }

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
        if (IsResLoading(name)) Rexes.AddUiResLog.Invoke(LogMessageType.Error, "<GetResource Failed> The res is still loading");
        return null;
    }

    public bool IsResLoading(string name) => _dicLoadingReq.ContainsKey(name);
    public bool IsResLoaded(string name) => _dicAsset.ContainsKey(name);

    /// <summary>Returns the download of a resource, for example to show its progress, or null if there is none.</summary>
    public DownloadTask? GetLoadingWWW(string name) => _dicLoadingReq.GetValueOrDefault(name);

    public void UnrefAsset(string name) => _dicAsset.Remove(name);

    public void Reset()
    {
        _dicAsset.Clear();
        _dicLoadingReq.Clear();
    }
}
