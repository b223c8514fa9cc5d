namespace Tavrik;

/// <summary>Downloads files one after the other. All callbacks run on the main thread.</summary>
public static class FileDownloader
{
    static readonly Queue<DownloadTask> _downloadQueue = [];
    static CancellationTokenSource? _running;
    static DownloadTask? _currentTask, _failedTask;
    static Motion? _downloadAgain;
    static int _total, _finished, _reconnectTimes;

    static FileDownloader() => ProcessState.OnReset(() =>
    {
        StopAndClearTask();
        (FinishAll, _downloadAgain) = (null, null);
    });

    /// <summary>Raised when there are no more files to download. Each handler is only called once.</summary>
    public static event Action? FinishAll;

    public static bool IsDownloading => _running != null;
    public static float CurrentProgress => _currentTask?.Progress ?? 0;
    public static float TotalProgress => _total == 0 ? 0 : Math.Clamp((_finished + CurrentProgress) / _total, 0, 1);

    /// <summary>The pause of <see cref="DownloadAgain"/> in seconds. It grows with each attempt.</summary>
    public static float ReconnectWaiting => _reconnectTimes * 2;

    /// <summary>Whether <see cref="DownloadAgain"/> is waiting.</summary>
    public static bool IsReconnecting => _downloadAgain is { IsRunning: true };

    /// <summary>Downloads a resource into the folder for downloads.</summary>
    /// <param name="path">The path below <see cref="PathConfig.AssetsUrl"/>.</param>
    public static void AddDownloadAndSaveTask(string path, string file, Action<DownloadTask>? result, Action<DownloadTask>? error) =>
        AddTask(new(PathConfig.ConverToUrl(path), PathConfig.FileFor(file), result, error));

    public static void AddDownloadAndSaveTask(string file, Action<DownloadTask>? result, Action<DownloadTask>? error) =>
        AddDownloadAndSaveTask(file, file, result, error);

    public static void AddDownloadTask(string path, Action<DownloadTask>? result, Action<DownloadTask>? error) =>
        AddDownloadUrlTask(PathConfig.ConverToUrl(path), result, error);

    public static void AddDownloadUrlTask(string url, Action<DownloadTask>? result, Action<DownloadTask>? error) =>
        AddTask(new(url, null, result, error));

    public static void AddTask(DownloadTask task)
    {
        _total++;
        _downloadQueue.Enqueue(task);
        StartNext();
    }

    /// <summary>Restarts the current download, or the one that has just failed. If there is none, starts the next one.</summary>
    public static void RetryDownload()
    {
        _reconnectTimes++;
        if ((_currentTask ?? _failedTask) is { } task) Start(task);
        else StartNext();
    }

    /// <summary>Calls <see cref="RetryDownload"/> after a pause.</summary>
    public static void DownloadAgain()
    {
        _downloadAgain?.Stop();
        _downloadAgain = CoroutineHelper.Instance?.After(ReconnectWaiting, RetryDownload);
    }

    /// <summary>Ends the pause of <see cref="DownloadAgain"/>. The next pauses are short again.</summary>
    public static void ConnectNow()
    {
        if (!IsReconnecting) return;
        _reconnectTimes = -1;
        RetryDownload();
    }

    /// <summary>Cancels the current download and starts the next one.</summary>
    public static void StopAndStartNextTask()
    {
        Rexes.AddUiLog.Invoke(LogMessageType.Error, InternalLocalization.GetNetworkProblem("epaha"));
        Stop();
        StartNext();
    }

    /// <summary>Cancels all downloads. Their callbacks are no longer called.</summary>
    public static void StopAndClearTask()
    {
        Stop();
        _downloadQueue.Clear();
        _total = _finished = 0;
    }

    static void StartNext()
    {
        Logs.LogDebug("开始下载 downloadQueue.Count: " + _downloadQueue.Count);
        if (_currentTask != null) return;
        _reconnectTimes = 0;
        if (_downloadQueue.TryDequeue(out var task))
        {
            Start(task);
            return;
        }
        StopAndClearTask();
        var finished = FinishAll;
        FinishAll = null;
        finished?.Invoke();
    }

    static void Start(DownloadTask task)
    {
        Stop();
        _currentTask = task;
        _running = new();
        Logs.LogDebug("Download: " + task.Url);
        _ = Download.Run(task, OnEnd, _running.Token);
    }

    static void Stop()
    {
        _running?.Cancel();
        _downloadAgain?.Stop();
        (_running, _currentTask, _failedTask) = (null, null, null);
    }

    static void OnEnd(DownloadTask task, Exception? exception)
    {
        if (_currentTask != task) return;
        Stop();
        if (exception == null)
        {
            Rexes.AddUiResLog.Invoke(LogMessageType.Info, "下载成功: " + task.Url);
            _finished++;
            if (task.ResultHandle != null) Guard.Run(task.ResultHandle, task);
            StartNext();
            return;
        }
        _failedTask = task;
        exception.LogError("Download Failed: " + task.Url);
        Rexes.AddUiLog.Invoke(LogMessageType.Error, InternalLocalization.GetNetworkProblem("elica"));
        if (task.ErrorHandle != null) Guard.Run(task.ErrorHandle, task);
    }
}
