namespace Tavrik;

/// <summary>Updates the resources on this machine. First downloads the server's manifests, and then the files that have changed.</summary>
public sealed partial class ResourceDownloadManager
{
    Dictionary<string, int> _currentVersionNum = [];
    Dictionary<string, string> _currentMD5 = [];
    List<string> _updateList = [];
    bool _isNewVersion;

    static ResourceVersionCache Installed => ResourceVersionCache.Instance;

    /// <summary>The files that still have to be downloaded.</summary>
    public IReadOnlyList<string> UpdatingFiles => _updateList;

    /// <summary>Downloads the server's manifests and finds the files that have changed. Then calls one of the two callbacks.</summary>
    public void DownLoadVersionInfo(Action successCallBack, Action failedCallBack)
    {
        // Missing manifests have to be replaced even if no file has changed.
        _isNewVersion |= !ParseDownloadedVersionInfo();
        Log("下载资源版本信息");
        Fetch(ResourceManifest.Numbers, "asibi", numbers =>
        {
            Log("成功下载资源版本信息");
            _currentVersionNum = ResourceManifest.ReadNumbers(numbers);
            Log("完成解析版本信息");
            Fetch(ResourceManifest.Digests, "mafew", digests =>
            {
                Log("成功下载资源MD5");
                _currentMD5 = ResourceManifest.ReadDigests(digests);
                Log("完成解析资源MD5");
                Compare();
                Log("删除无用文件");
                FileHelper.DeleteFiles(PathConfig.DownloadedPath, Installed.ContainsFile);
                successCallBack();
            }, failedCallBack);
        }, failedCallBack);
    }

    /// <summary>
    /// Downloads the files that have changed. When all of them are there, replaces the manifests by the server's. Then
    /// calls one of the two callbacks.
    /// </summary>
    public void DownloadAssetFiles(Action successCallBack, Action failedCallBack)
    {
        if (_updateList.Count == 0) Finish();
        foreach (var file in _updateList.ToArray())
            FileDownloader.AddDownloadAndSaveTask(file, _ =>
            {
                Rexes.AddUiResLog.Invoke(LogMessageType.Info, "成功下载资源：" + file);
                _updateList.Remove(file);
                if (_updateList.Count == 0) Finish();
            }, _ =>
            {
                // Without this, the remaining files would be downloaded before those of the next attempt.
                FileDownloader.StopAndClearTask();
                Rexes.AddUiResLog.Invoke(LogMessageType.Error, "下载资源失败：" + file);
                failedCallBack();
            });

        void Finish()
        {
            if (_isNewVersion && !Install()) failedCallBack();
            else successCallBack();
        }
    }

    /// <summary>Deletes all downloaded files, so that the next attempt downloads everything.</summary>
    public void DeleteAllFilesAndReset()
    {
        Log("删除全部资源");
        FileDownloader.StopAndClearTask();
        FileHelper.DeleteFiles(PathConfig.DownloadedPath);
        (_currentVersionNum, _currentMD5, _updateList) = ([], [], []);
        Installed.Clear();
    }

    static void Fetch(string name, string problem, Action<string> onResult, Action onFailure) =>
        FileDownloader.AddDownloadAndSaveTask("Version/" + name, name, task =>
        {
            try
            {
                onResult(task.Text);
            }
            catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
            {
                e.LogError();
                onFailure();
            }
        }, _ =>
        {
            Rexes.AddUiLog.Invoke(LogMessageType.Error, InternalLocalization.GetNetworkProblem(problem));
            onFailure();
        });

    // A file is only downloaded if both its version number and its digest have changed.
    void Compare()
    {
        Log("开始比较资源版本");
        var changed = _currentVersionNum.Where(file => !Installed.VersionNum.TryGetValue(file.Key, out var number) || number != file.Value)
            .Select(file => file.Key).ToList();
        _isNewVersion |= changed.Count > 0;
        Log($"更新资源版本 {changed.Count} ：{_isNewVersion}");
        _updateList = changed.FindAll(file =>
            _currentMD5.TryGetValue(file, out var digest) && Installed.VersionMD5.GetValueOrDefault(file) != digest);
        Log($"更新资源MD5:{_updateList.Count} ：{_isNewVersion}");
    }

    // Copies the digests first. If copying the version numbers fails, the digests still match the files, and the next
    // update notices the old numbers.
    bool Install()
    {
        foreach (var name in new[] { ResourceManifest.Digests, ResourceManifest.Numbers })
            if (!FileHelper.CopyOrReplaceFile(Path.Combine(PathConfig.VersionPath, name), PathConfig.FileFor(name))) return false;
        Installed.SetVersions(_currentVersionNum, _currentMD5);
        return true;
    }

    static void Log(string text) => Rexes.AddUiResLog.Invoke(LogMessageType.Debug, text);
}
