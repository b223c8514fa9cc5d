using System.Text;

namespace Tavrik;

/// <summary>One file to fetch.</summary>
/// <param name="SavePath">Where it is stored; null keeps it in memory only.</param>
public sealed record DownloadTask(string Url, string? SavePath, Action<DownloadTask>? ResultHandle, Action<DownloadTask>? ErrorHandle)
{
    /// <summary>What has arrived, once all of it is there.</summary>
    public byte[] Data { get; internal set; } = [];

    public string Text => Encoding.UTF8.GetString(Data).TrimStart('\uFEFF');
    public string FileName => Url[(Url.LastIndexOf('/') + 1)..];

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; internal set; }
}
