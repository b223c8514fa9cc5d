using System.Net;
using System.Net.Sockets;
using Halvex.Networking.Client;

namespace Halvex.Networking;

public sealed class TcpNetworkSession : NetworkSession
{
    // Clients wait for their replies, so they never have more than 32 pending requests, one for each channel.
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
        _connection = new(socket, RemoteEndPoint, new HalvexPackageFilter(server.GetReader(user: null)))
        {
            Report = Report,
            OnConnected = () => server.Open(this),
            OnReceived = Receive,
            OnError = e => Logs.LogInfo($"Session {SessionId}: {e.Message}"),
            OnClosed = () => server.Close(this),
            OnReleased = server.Release,
            IsKnown = () => User != null,
            // Even the longest replies are much shorter. With a higher limit, clients that never read could fill the memory.
            MaxUnsentLength = 4 << 20,
        };
        _connection.Accept();
    }

    /// <summary>Later sessions have higher numbers.</summary>
    internal int Number { get; } = Interlocked.Increment(ref _count);

    public override NetworkServer Server => _server;
    public override IPEndPoint RemoteEndPoint { get; }
    public override IPEndPoint LocalEndPoint { get; }
    public override bool Connected => _connection.IsConnected;
    public override string SessionId => Number.ToString();
    public override DateTime StartTime { get; } = LocalTime.UtcNow;

    public override NetworkUser? User
    {
        get;
        set
        {
            field = value;
            _connection.Filter.Formatter = _server.GetReader(value);
        }
    }

    public override T? GetService<T>() where T : class => _server.GetService<T>();

    public override void Send(object obj, NetworkDeliveryMethods method, int channel) => Send(_server.Encode(obj, method, channel));

    /// <summary>Encodes a reply as a frame.</summary>
    public byte[] Encode(object reply, int channel) => _server.Encode(reply, NetworkDeliveryMethods.ReliableOrdered, channel);

    /// <summary>Sends a frame that <see cref="TcpNetworkServer.Encode"/> has created.</summary>
    public void Send(byte[] frame) => _connection.Send(frame);

    public override DateTime GetLastIncomingTime() => _lastIncoming.Max();
    public override DateTime GetLastIncomingTime(int channel) => _lastIncoming[channel];

    /// <summary>Closes the session as soon as the client has read everything that was sent.</summary>
    public override void Close() => _connection.CloseAfterSending();

    internal void Abort() => _connection.Close();

    // Closes the session if too many messages are queued. Otherwise, a client could fill the server's memory.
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
