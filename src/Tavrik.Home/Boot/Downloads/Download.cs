namespace Tavrik;

/// <summary>Downloads a file in the background.</summary>
static class Download
{
    static readonly TimeSpan _timeout = TimeSpan.FromSeconds(30);
    static readonly HttpClient _client = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <param name="onEnd">
    /// Called on the main thread with the error, or with null if there was none. It isn't called after a cancellation.
    /// </param>
    public static async Task Run(DownloadTask task, Action<DownloadTask, Exception?> onEnd, CancellationToken stop)
    {
        Exception? exception = null;
        try
        {
            task.Data = await Read(task, stop).ConfigureAwait(false);
            if (task.SavePath != null) Save(task.Data, task.SavePath);
        }
        catch (Exception e)
        {
            exception = e;
        }
        if (!stop.IsCancellationRequested) QueuedAction.Do(() => onEnd(task, exception));
    }

    static async Task<byte[]> Read(DownloadTask task, CancellationToken stop)
    {
        using var timeout = CancellationTokenSource.CreateLinkedTokenSource(stop);
        timeout.CancelAfter(_timeout);
        using var response = await _client.GetAsync(task.Url, HttpCompletionOption.ResponseHeadersRead, timeout.Token)
            .ConfigureAwait(false);
        response.EnsureSuccessStatusCode();
        var length = response.Content.Headers.ContentLength;
        using var data = new MemoryStream();
        await using var stream = await response.Content.ReadAsStreamAsync(timeout.Token).ConfigureAwait(false);
        var part = new byte[64 * 1024];
        while (await stream.ReadAsync(part, timeout.Token).ConfigureAwait(false) is > 0 and var count)
        {
            if (data.Length + count > DataExtensions.MaxLength) throw new InvalidDataException("The file is too long.");
            data.Write(part, 0, count);
            if (length > 0) task.Progress = (float)data.Length / length.Value;
            // The time limit starts again with each part, so it only stops downloads that have stalled.
            timeout.CancelAfter(_timeout);
        }
        return data.ToArray();
    }

    static void Save(byte[] data, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".new", data);
        File.Move(path + ".new", path, overwrite: true);
    }
}
