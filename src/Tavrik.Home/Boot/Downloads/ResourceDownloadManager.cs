namespace Tavrik;

/// <summary>Brings the resources on this machine up to date: the lists first, then the files that differ.</summary>
public sealed partial class ResourceDownloadManager
{
    Dictionary<string, int> _currentVersionNum = [];
    Dictionary<string, string> _currentMD5 = [];
    List<string> _updateList = [];
    bool _isNewVersion;

    static ResourceVersionCache Here => ResourceVersionCache.Instance;

    /// <summary>The files still to fetch.</summary>
    public IReadOnlyList<string> UpdatingFiles => _updateList;

    /// <summary>Fetches the server's lists, and finds out what else to fetch. One of the two is called.</summary>
    public void DownLoadVersionInfo(Action successCallBack, Action failedCallBack)
    {
        ParseDownloadedVersionInfo();
        Tell("下载资源版本信息");
        Fetch(ResourceManifest.Numbers, "asibi", numbers =>
        {
            Tell("成功下载资源版本信息");
            _currentVersionNum = ResourceManifest.ReadNumbers(numbers);
            Fetch(ResourceManifest.Digests, "mafew", digests =>
            {
                Tell("成功下载资源MD5");
                _currentMD5 = ResourceManifest.ReadDigests(digests);
                Compare();
                Tell("删除无用文件");
                FileHelper.DeleteFiles(PathConfig.DownloadedPath, Here.ContainsFile);
                successCallBack();
            }, failedCallBack);
        }, failedCallBack);
    }

    /// <summary>Fetches what differs, and takes over the server's lists once all of it is here. One of the two is called.</summary>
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
                // The rest would only stand before the next attempt.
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

    /// <summary>Begins with nothing, as on a new machine.</summary>
    public void DeleteAllFilesAndReset()
    {
        Tell("删除全部资源");
        FileDownloader.StopAndClearTask();
        FileHelper.DeleteFiles(PathConfig.DownloadedPath);
        (_currentVersionNum, _currentMD5, _updateList) = ([], [], []);
        Here.Clear();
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

    // A file is fetched when both its number and its digest are new.
    void Compare()
    {
        Tell("开始比较资源版本");
        var changed = _currentVersionNum.Where(file => !Here.VersionNum.TryGetValue(file.Key, out var number) || number != file.Value)
            .Select(file => file.Key).ToList();
        _isNewVersion |= changed.Count > 0;
        Tell($"更新资源版本 {changed.Count} ：{_isNewVersion}");
        _updateList = changed.FindAll(file =>
            _currentMD5.TryGetValue(file, out var digest) && Here.VersionMD5.GetValueOrDefault(file) != digest);
        Tell($"更新资源MD5:{_updateList.Count} ：{_isNewVersion}");
    }

    // The digests first: should the other copy fail, they fit the files, and the next update finds the numbers old.
    bool Install()
    {
        foreach (var name in new[] { ResourceManifest.Digests, ResourceManifest.Numbers })
            if (!FileHelper.CopyOrReplaceFile(Path.Combine(PathConfig.VersionPath, name), PathConfig.FileFor(name))) return false;
        Here.SetVersions(_currentVersionNum, _currentMD5);
        return true;
    }

    static void Tell(string text) => Rexes.AddUiResLog.Invoke(LogMessageType.Debug, text);
}
