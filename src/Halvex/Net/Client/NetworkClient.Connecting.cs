using System.Net;

namespace Halvex.Networking;

partial class NetworkClient
{
    static readonly TimeSpan _firstPause = TimeSpan.FromSeconds(0.5);
    static readonly TimeSpan _longestPause = TimeSpan.FromSeconds(10);

    // Changes with every connection and every attempt, so that late callbacks and timers of an earlier one can be recognised.
    int _connection;
    Future<object?>? _connectFuture;
    ITimer? _retry;
    TimeSpan _pause = _firstPause;
    int _retryTimes;
    bool _reconnecting;

    /// <summary>Raised for the first connection after the start or after <see cref="Close"/>.</summary>
    public event EventHandler<EventArgs>? Connected;

    /// <summary>Raised for every further connection.</summary>
    public event EventHandler<EventArgs>? Reconnected;

    /// <summary>Raised when a connection has ended and no other has taken its place.</summary>
    public event EventHandler<EventArgs>? Closed;

    public abstract bool IsConnected { get; }

    /// <summary>Whether the client is supposed to be connected: from <see cref="Connect(IPEndPoint)"/> to <see cref="Close"/>.</summary>
    public bool IsStarted { get; private set; }

    /// <summary>Whether the client reconnects automatically when a connection ends or an attempt fails.</summary>
    public bool TryReconnect { get; set; } = true;

    public IPEndPoint? LastEndPoint { get; private set; }
    public IPEndPoint EndPoint => LastEndPoint ?? new(IPAddress.Any, 0);

    public IFuture Connect(string ip, int port) => Connect(new IPEndPoint(IPAddress.Parse(ip), port));

    /// <summary>
    /// Connects to a server in place of any earlier connection. The future completes with the first connection, or
    /// fails when the client gives up. It stays open while the client keeps trying.
    /// </summary>
    public IFuture Connect(IPEndPoint endPoint)
    {
        ArgumentNullException.ThrowIfNull(endPoint);
        lock (_lock)
        {
            LastEndPoint = endPoint;
            if (IsConnected) ClientDisconnect("Client connect to the another end point");
            if (LogEvent) AddLog(LogMessageType.Info, $"{Name} connecting to {endPoint}...");
            _pause = _firstPause;
            var future = _connectFuture ??= new();
            BeginConnection(reconnecting: false);
            return future;
        }
    }

    /// <summary>Reconnects to the last address immediately.</summary>
    public void Reconnect()
    {
        lock (_lock)
        {
            if (LastEndPoint == null) return;
            if (LogEvent) AddLog(LogMessageType.Info, $"{Name} reconnecting to {EndPoint}...({_retryTimes})");
            ClientDisconnect("Reconnect");
            // If the first connection is still pending, it has to raise Connected and not Reconnected.
            _reconnecting |= _connectFuture == null;
            _retryTimes++;
            BeginConnection(reconnecting: true);
        }
    }

    /// <summary>Closes the connection or cancels the attempt. All pending futures fail.</summary>
    public void Close(string reason)
    {
        lock (_lock)
        {
            if (!IsStarted) return;
            IsStarted = false;
            _reconnecting = false;
            _retryTimes = 0;
            IgnoreLateCallbacks();
            ClientDisconnect(reason);
            var connect = TakeConnectFuture();
            FailRequests();
            connect?.SetError(Error(StatusCodes.ConnectionClosed));
        }
    }

    /// <summary>The address of the server, or null if the client isn't connected.</summary>
    public abstract IPEndPoint? GetClientRemoteEndPoint();

    /// <summary>Prepares the transport. Called before the first attempt and again after <see cref="Close"/>.</summary>
    protected virtual void ClientStart() { }

    /// <summary>Starts to connect without waiting. The transport reports the outcome later.</summary>
    protected abstract void ClientConnect(IPEndPoint endPoint, bool reconnecting);

    /// <summary>
    /// Closes the connection or cancels the attempt. After that, the transport may only report that the connection has ended.
    /// </summary>
    protected abstract void ClientDisconnect(string reason);

    /// <summary>Releases the transport, which won't be used again.</summary>
    protected abstract void ClientShutdown(string reason);

    /// <summary>Starts to connect to the last address in place of any earlier connection.</summary>
    protected void BeginConnection(bool reconnecting)
    {
        lock (_lock)
        {
            if (!IsStarted)
            {
                IsStarted = true;
                ClientStart();
            }
            IgnoreLateCallbacks();
            ClientConnect(EndPoint, reconnecting);
            FailRequests();
        }
    }

    /// <summary>Called by the transport when it is connected.</summary>
    protected void NotifyClientConnected()
    {
        if (LogEvent) AddLog(LogMessageType.Info, Name + " connected.");
        lock (_lock)
        {
            var isFirst = !_reconnecting;
            _reconnecting = true;
            _retryTimes = 0;
            _pause = _firstPause;
            TakeConnectFuture()?.SetResult(null);
            Guard.Raise(isFirst ? Connected : Reconnected, this, EventArgs.Empty);
        }
    }

    /// <summary>Called by the transport when the connection has ended.</summary>
    protected void NotifyClientDisconnected()
    {
        if (LogEvent) AddLog(LogMessageType.Info, Name + " connection closed.");
        lock (_lock)
        {
            var connection = _connection;
            FailRequests();
            Guard.Raise(Closed, this, EventArgs.Empty);
            // A callback may already have reconnected or closed the client.
            if (connection == _connection) RetryOrGiveUp(StatusCodes.ConnectionClosed);
        }
    }

    /// <summary>Called by the transport when an attempt has failed or the connection is broken.</summary>
    protected void NotifyClientError(Exception exception)
    {
        if (LogErrorEvent)
        {
            AddLog(LogMessageType.Error, $"{Name} encounter {exception.GetType().Name}");
            AddLog(LogMessageType.Error, exception);
        }
        lock (_lock) RetryOrGiveUp(StatusCodes.ClientError);
    }

    /// <summary>Fails the future of <see cref="Connect(IPEndPoint)"/>, because there won't be another attempt.</summary>
    protected void GiveUp(StatusCodes code)
    {
        lock (_lock) TakeConnectFuture()?.SetError(Error(code));
    }

    void RetryOrGiveUp(StatusCodes code)
    {
        if (IsStarted && TryReconnect) ReconnectLater();
        else GiveUp(code);
    }

    void ReconnectLater()
    {
        // A broken connection reports its error and then its end, but one retry is enough.
        if (_retry != null) return;
        var connection = _connection;
        _retry = Timers.CreateTimer(_ => Report(() => Retry(connection)), null, _pause, Timeout.InfiniteTimeSpan);
        _pause = _pause * 2 < _longestPause ? _pause * 2 : _longestPause;
    }

    void Retry(int connection)
    {
        lock (_lock)
        {
            if (connection != _connection) return;
            if (TryReconnect) Reconnect();
            else GiveUp(StatusCodes.ConnectionClosed);
        }
    }

    void IgnoreLateCallbacks()
    {
        _connection++;
        _retry?.Dispose();
        _retry = null;
    }

    Future<object?>? TakeConnectFuture()
    {
        var future = _connectFuture;
        _connectFuture = null;
        return future;
    }
}
