using System.Net;
using System.Net.Sockets;
using Halvex.Networking.Client;

namespace Halvex.Networking;

/// <summary>
/// Listens on a port and creates a session for each connection. New sessions and messages are queued until
/// <see cref="Update"/>, so that a single thread handles all of them.
/// </summary>
public class TcpNetworkServer(IPEndPoint endPoint) : NetworkServer
{
    // Each connection has a file handle, and a thread as soon as its client has logged in. The program would crash if the
    // system had no more of them. Some systems only allow 4,096 handles.
    const int MaxSessions = 1000;

    // Further connections wait until the server has made room for them.
    readonly SemaphoreSlim _free = new(MaxSessions + 100);

    readonly ActionQueue _reports = new();
    readonly BinaryDataWriter _buffer = new();
    readonly HashSet<TcpNetworkSession> _sessions = [];
    readonly Dictionary<Type, object> _services = [];
    Socket? _listener;

    /// <summary>Raised for every message that has arrived.</summary>
    public event Action<TcpNetworkSession, INetworkInfo>? Received;

    /// <summary>The address that clients connect to. If the port was 0, the system has chosen a free one at the start.</summary>
    public IPEndPoint EndPoint => (IPEndPoint?)_listener?.LocalEndPoint ?? endPoint;

    public PacketFormatter Formatter { get; init; } = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);

    /// <summary>
    /// Reads the messages of clients that haven't logged in. If it has a low limit, strangers can't fill the memory with
    /// long messages. If it is null, <see cref="Formatter"/> reads them.
    /// </summary>
    public PacketFormatter? LoginFormatter { get; init; }

    public IReadOnlyCollection<TcpNetworkSession> Sessions => _sessions;
    public override bool IsStarted => _listener != null;

    /// <summary>Registers the object that sessions return for <typeparamref name="T"/>.</summary>
    public void AddService<T>(T service) where T : class => _services[typeof(T)] = service;

    public T? GetService<T>() where T : class => _services.GetValueOrDefault(typeof(T)) as T;

    public override void Start()
    {
        if (IsStarted) return;
        var listener = new Socket(endPoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            listener.Bind(endPoint);
            listener.Listen();
        }
        catch
        {
            listener.Dispose();
            throw;
        }
        _listener = listener;
        new Thread(() => Accept(listener)) { IsBackground = true, Name = $"Listening on {listener.LocalEndPoint}" }.Start();
    }

    /// <summary>Closes all sessions immediately and frees the port.</summary>
    public override void Stop()
    {
        Interlocked.Exchange(ref _listener, null)?.Dispose();
        foreach (var session in _sessions) session.Abort();
        _sessions.Clear();
        // Sessions that were created just before are still queued. This closes them. The listening thread closes later ones.
        _reports.Update();
    }

    /// <summary>Handles all queued sessions and messages.</summary>
    public void Update() => _reports.Update();

    /// <summary>Queues an action for the next <see cref="Update"/>. Can be called from any thread.</summary>
    public void Post(Action action) => _reports.QueueAction(action);

    /// <summary>Encodes a message as a frame. Later changes to the message don't affect the frame.</summary>
    public byte[] Encode(object message, NetworkDeliveryMethods method, int channel)
    {
        lock (_buffer)
        {
            _buffer.Reset();
            return HalvexPackageFilter.Write(_buffer, Formatter, message, method, channel);
        }
    }

    internal PacketFormatter GetReader(NetworkUser? user) => user == null ? LoginFormatter ?? Formatter : Formatter;

    internal void Receive(TcpNetworkSession session, INetworkInfo info)
    {
        if (IsStarted) Received?.Invoke(session, info);
    }

    internal void Open(TcpNetworkSession session)
    {
        if (!IsStarted)
        {
            session.Abort();
            return;
        }
        _sessions.Add(session);
        if (_sessions.Count > MaxSessions) MakeRoom(session);
        OnSessionOpened(session, null);
    }

    /// <summary>Called when a session has ended and its socket is closed.</summary>
    internal void Release() => _free.Release();

    internal void Close(TcpNetworkSession session)
    {
        _sessions.Remove(session);
        OnSessionClosed(session, null);
    }

    // Closes the oldest session without a user. If there is none, closes that of the player who has been silent for longest.
    // Otherwise, a crowd could keep everyone else out.
    void MakeRoom(TcpNetworkSession newest)
    {
        var others = _sessions.Where(session => session != newest).ToList();
        var oldest = others.Where(static session => session.User == null).MinBy(static session => session.Number)
            ?? others.MinBy(static session => session.GetLastIncomingTime());
        if (oldest == null) return;
        _sessions.Remove(oldest);
        oldest.Abort();
    }

    void Accept(Socket listener)
    {
        while (true)
        {
            _free.Wait();
            Socket? socket = null;
            try
            {
                socket = listener.Accept();
                socket.NoDelay = true;
                var session = new TcpNetworkSession(this, socket);
                if (_listener != listener) session.Abort();
            }
            catch (Exception e) when (e is SocketException or ObjectDisposedException)
            {
                _free.Release();
                // If there is a socket, its client has already disconnected.
                socket?.Dispose();
                if (_listener != listener) return;
                // Otherwise, the system can't open more sockets at the moment.
                if (socket == null) Thread.Sleep(10);
            }
        }
    }
}
