using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>
/// Serves packed content over HTTP, and two manifests that tell clients which files have changed. Files are looked up
/// by name in a fixed list, so no URL can reach any other file. .NET's own HttpListener can't choose a free port.
/// </summary>
sealed class ResourceServer : IDisposable
{
    // Only so many connections are served at a time, and the others wait. Without free file handles, .NET may end the program.
    const int MaxConnections = 1000;
    const int MaxRequestLength = 8192;

    // Clients are on the same machine and send their request at once. Those that don't would keep the others waiting.
    static readonly TimeSpan _patienceForRequest = TimeSpan.FromSeconds(3), _patience = TimeSpan.FromSeconds(10);

    // The time for a request while many others are open.
    static readonly TimeSpan _shortPatience = TimeSpan.FromSeconds(0.3);

    readonly SemaphoreSlim _free = new(MaxConnections);
    readonly Socket _listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly Dictionary<string, byte[]> _files;

    public ResourceServer(string folder, int port)
    {
        _files = Directory.GetFiles(folder).Order(StringComparer.Ordinal).ToDictionary(path => Path.GetFileName(path), File.ReadAllBytes);
        Files = [.. _files.Select(file => new ResFileConfig { ResFullName = file.Key, FileSizeM = file.Value.Length / 1048576f })];
        var digests = _files.ToDictionary(file => file.Key, file => MD5.HashData(file.Value));
        Version = Convert.ToHexString(MD5.HashData([.. digests.Values.SelectMany(digest => digest)]))[..8];

        // The version number is derived from the file's content, so it changes with it.
        _files["VersionNum.xml"] =
            Manifest(digests, "Num", digest => (BitConverter.ToInt32(digest) & int.MaxValue).ToString());
        _files["VersionMD5.xml"] = Manifest(digests, "MD5", BitConverter.ToString);
        _listener.Bind(new IPEndPoint(IPAddress.Loopback, port));
        _listener.Listen();
        Url = $"http://{_listener.LocalEndPoint}/{Version}/";
        _ = Serve();
    }

    public string Url { get; }
    public string Version { get; }
    public IReadOnlyList<ResFileConfig> Files { get; }

    /// <summary>
    /// Whether a client has the current resources. Only the path of the URL is compared, because the port can change with
    /// each start.
    /// </summary>
    public bool IsCurrent(string? url) => Uri.TryCreate(url, UriKind.Absolute, out var address)
        && address.AbsolutePath.Trim('/') == Version;

    public void Dispose() => _listener.Dispose();

    static byte[] Manifest(Dictionary<string, byte[]> digests, string attribute, Func<byte[], string> value) => Encoding.UTF8.GetBytes(
        new XElement("Files", digests.Select(file =>
            new XElement("File", new XAttribute("FileName", file.Key), new XAttribute(attribute, value(file.Value))))).ToString());

    async Task Serve()
    {
        while (true)
        {
            await _free.WaitAsync().ConfigureAwait(false);
            try
            {
                _ = Answer(await _listener.AcceptAsync().ConfigureAwait(false));
            }
            catch (ObjectDisposedException)
            {
                // The server was stopped.
                return;
            }
            catch (SocketException)
            {
                // The client has already disconnected, or the system can't open more sockets at the moment.
                _free.Release();
                await Task.Delay(10).ConfigureAwait(false);
            }
        }
    }

    // Each connection serves a single file.
    async Task Answer(Socket socket)
    {
        try
        {
            using var patience = new CancellationTokenSource(_free.CurrentCount > MaxConnections / 2 ? _patienceForRequest : _shortPatience);
            using var stream = new NetworkStream(socket, ownsSocket: true);
            var file = Find(await ReadRequest(stream, patience.Token).ConfigureAwait(false));
            patience.CancelAfter(_patience);
            var status = file == null ? "404 Not Found" : "200 OK";
            var head = $"HTTP/1.1 {status}\r\nContent-Length: {file?.Length ?? 0}\r\nConnection: close\r\n\r\n";
            await stream.WriteAsync(Encoding.ASCII.GetBytes(head), patience.Token).ConfigureAwait(false);
            if (file != null) await stream.WriteAsync(file, patience.Token).ConfigureAwait(false);
        }
        catch (Exception e) when (e is IOException or OperationCanceledException)
        {
            // The client has disconnected or was too slow.
        }
        finally
        {
            _free.Release();
        }
    }

    static async Task<string> ReadRequest(Stream stream, CancellationToken patience)
    {
        var request = new StringBuilder();
        var buffer = new byte[1024];
        while (request.Length < MaxRequestLength && !request.ToString().Contains("\r\n\r\n"))
        {
            var count = await stream.ReadAsync(buffer, patience).ConfigureAwait(false);
            if (count == 0) break;
            request.Append(Encoding.ASCII.GetString(buffer, 0, count));
        }
        return request.ToString();
    }

    // Example: "GET /VERSION/Android/Version/VersionNum.xml HTTP/1.1"
    byte[]? Find(string request) => request.Split(' ') is ["GET", var path, ..]
        ? _files.GetValueOrDefault(Uri.UnescapeDataString(path[(path.LastIndexOf('/') + 1)..])) : null;
}
