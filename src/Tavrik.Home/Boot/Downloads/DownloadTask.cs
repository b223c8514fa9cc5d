using System.Text;

namespace Tavrik;

/// <summary>A file to download.</summary>
/// <param name="SavePath">The path at which the file is stored, or null to keep it only in memory.</param>
public sealed record DownloadTask(string Url, string? SavePath, Action<DownloadTask>? ResultHandle, Action<DownloadTask>? ErrorHandle)
{
    /// <summary>The content of the file. It is empty until the download is complete.</summary>
    public byte[] Data { get; internal set; } = [];

    public string Text => Encoding.UTF8.GetString(Data).TrimStart('\uFEFF');
    public string FileName => Url[(Url.LastIndexOf('/') + 1)..];

    /// <summary>The downloaded part of the file, from 0 to 1.</summary>
    public float Progress { get; internal set; }
}
