using System.Globalization;
using System.Net;
using System.Net.Sockets;
using Halvex.Networking.Client;

namespace Halvex.Networking;

/// <summary>A session over TCP.</summary>
public sealed class TcpNetworkSession : NetworkSession
{
    // A client waits for its replies, with one request on each of 32 channels.
    const int MaxWaiting = 100;

    static int _count;

    readonly TcpNetworkServer _server;
    readonly TcpConnection _connection;
    readonly DateTime[] _lastIncoming = new DateTime[32];
    int _waiting;

    internal TcpNetworkSession(TcpNetworkServer server, Socket socket)
    {
        _server = server;
        RemoteEndPoint = (IPEndPoint)socket.RemoteEndPoint!;
        LocalEndPoint = (IPEndPoint)socket.LocalEndPoint!;
        _connection = new(socket, RemoteEndPoint, new HalvexPackageFilter(server.Formatter))
        {
            Report = Report,
            OnConnected = () => server.Open(this),
            OnReceived = Receive,
            OnError = e => Logs.LogInfo($"Session {SessionId}: {e.Message}"),
            OnClosed = () => server.Close(this),
        };
        _connection.Accept();
    }

    public override NetworkServer Server => _server;
    public override IPEndPoint RemoteEndPoint { get; }
    public override IPEndPoint LocalEndPoint { get; }
    public override bool Connected => _connection.IsConnected;
    public override string SessionId { get; } = Interlocked.Increment(ref _count).ToString(CultureInfo.InvariantCulture);
    public override DateTime StartTime { get; } = LocalTime.UtcNow;
    public override NetworkUser? User { get; set; }

    public override T? GetService<T>() where T : class => _server.GetService<T>();

    public override void Send(object obj, NetworkDeliveryMethods method, int channel) => Send(_server.Encode(obj, method, channel));

    /// <summary>The frame of a reply.</summary>
    public byte[] Encode(object reply, int channel) => _server.Encode(reply, NetworkDeliveryMethods.ReliableOrdered, channel);

    /// <summary>Sends a frame that the server has <see cref="TcpNetworkServer.Encode">encoded</see> before.</summary>
    public void Send(byte[] frame) => _connection.Send(frame);

    public override DateTime GetLastIncomingTime() => _lastIncoming.Max();
    public override DateTime GetLastIncomingTime(int channel) => _lastIncoming[channel];

    /// <summary>Ends the session; the client still reads what was sent.</summary>
    public override void Close() => _connection.Finish();

    internal void Abort() => _connection.Close();

    // What waits for the server's next step must not fill the memory.
    void Report(Action report)
    {
        if (Interlocked.Increment(ref _waiting) == MaxWaiting)
        {
            Logs.LogWarning($"Session {SessionId} sends without waiting and is closed.");
            Abort();
        }
        _server.Post(() =>
        {
            Interlocked.Decrement(ref _waiting);
            report();
        });
    }

    void Receive(INetworkInfo info)
    {
        _lastIncoming[info.Channel] = LocalTime.UtcNow;
        _server.Receive(this, info);
    }
}
