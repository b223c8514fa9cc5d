using System.Net;

namespace Halvex.Networking;

partial class NetworkClient
{
    static readonly TimeSpan FirstPause = TimeSpan.FromSeconds(0.5);
    static readonly TimeSpan LongestPause = TimeSpan.FromSeconds(10);

    // Counts connections and attempts, so that a callback or a timer of an earlier one knows that it is too late.
    int _connection;
    Future<object?>? _connectFuture;
    ITimer? _retry;
    TimeSpan _pause = FirstPause;
    int _retryTimes;
    bool _reconnecting;

    /// <summary>The first connection, after <see cref="Close"/> too.</summary>
    public event EventHandler<EventArgs>? Connected;

    /// <summary>Every further connection.</summary>
    public event EventHandler<EventArgs>? Reconnected;

    /// <summary>A connection ended and no other has taken its place yet.</summary>
    public event EventHandler<EventArgs>? Closed;

    public abstract bool IsConnected { get; }

    /// <summary>Whether a connection is wanted: from <see cref="Connect(IPEndPoint)"/> to <see cref="Close"/>.</summary>
    public bool IsStarted { get; private set; }

    /// <summary>Whether the client connects again by itself when a connection ends or an attempt fails.</summary>
    public bool TryReconnect { get; set; } = true;

    public IPEndPoint? LastEndPoint { get; private set; }
    public IPEndPoint EndPoint => LastEndPoint ?? new(IPAddress.Any, 0);

    public IFuture Connect(string ip, int port) => Connect(new IPEndPoint(IPAddress.Parse(ip), port));

    /// <summary>
    /// Connects, in place of any earlier connection. The future ends with the first connection, or when the attempt ends
    /// for good: while the client tries again by itself, it stays open.
    /// </summary>
    public IFuture Connect(IPEndPoint endPoint)
    {
        ArgumentNullException.ThrowIfNull(endPoint);
        lock (_lock)
        {
            LastEndPoint = endPoint;
            if (IsConnected) ClientDisconnect("Client connect to the another end point");
            if (LogEvent) AddLog(LogMessageType.Info, $"{Name} connecting to {endPoint}...");
            _pause = FirstPause;
            var future = _connectFuture ??= new();
            BeginConnection(reconnecting: false);
            return future;
        }
    }

    /// <summary>Connects to the last address again, at once.</summary>
    public void Reconnect()
    {
        lock (_lock)
        {
            if (LastEndPoint == null) return;
            if (LogEvent) AddLog(LogMessageType.Info, $"{Name} reconnecting to {EndPoint}...({_retryTimes})");
            ClientDisconnect("Reconnect");
            // As long as somebody waits for the first connection, this is another attempt at it.
            _reconnecting |= _connectFuture == null;
            _retryTimes++;
            BeginConnection(reconnecting: true);
        }
    }

    /// <summary>Ends the connection or the attempt; whatever waits for it fails.</summary>
    public void Close(string reason)
    {
        lock (_lock)
        {
            if (!IsStarted) return;
            IsStarted = false;
            _reconnecting = false;
            _retryTimes = 0;
            ForgetConnection();
            ClientDisconnect(reason);
            var connect = TakeConnectFuture();
            FailRequests();
            connect?.SetError(Error(StatusCodes.ConnectionClosed));
        }
    }

    /// <summary>The remote address; null without a connection.</summary>
    public abstract IPEndPoint? GetClientRemoteEndPoint();

    /// <summary>Prepares the transport: a connection is wanted again.</summary>
    protected virtual void ClientStart() { }

    /// <summary>Begins to connect without waiting; the outcome is reported later.</summary>
    protected abstract void ClientConnect(IPEndPoint endPoint, bool reconnecting);

    /// <summary>Ends the connection or the attempt. Of what it still had to tell, only its end may be reported.</summary>
    protected abstract void ClientDisconnect(string reason);

    /// <summary>Releases the transport, which isn't used any more.</summary>
    protected abstract void ClientShutdown(string reason);

    /// <summary>Begins a connection to the last address in place of the one before.</summary>
    protected void BeginConnection(bool reconnecting)
    {
        lock (_lock)
        {
            if (!IsStarted)
            {
                IsStarted = true;
                ClientStart();
            }
            ForgetConnection();
            ClientConnect(EndPoint, reconnecting);
            FailRequests();
        }
    }

    /// <summary>For the transport: there is a connection.</summary>
    protected void NotifyClientConnected()
    {
        if (LogEvent) AddLog(LogMessageType.Info, Name + " connected.");
        lock (_lock)
        {
            var isFirst = !_reconnecting;
            _reconnecting = true;
            _retryTimes = 0;
            _pause = FirstPause;
            TakeConnectFuture()?.SetResult(null);
            Guard.Raise(isFirst ? Connected : Reconnected, this, EventArgs.Empty);
        }
    }

    /// <summary>For the transport: the connection has ended.</summary>
    protected void NotifyClientDisconnected()
    {
        if (LogEvent) AddLog(LogMessageType.Info, Name + " connection closed.");
        lock (_lock)
        {
            var connection = _connection;
            FailRequests();
            Guard.Raise(Closed, this, EventArgs.Empty);
            // Not if a callback has already connected again or closed the client.
            if (connection == _connection) GoOn(StatusCodes.ConnectionClosed);
        }
    }

    /// <summary>For the transport: an attempt failed or the connection broke.</summary>
    protected void NotifyClientError(Exception exception)
    {
        if (LogErrorEvent)
        {
            AddLog(LogMessageType.Error, $"{Name} encounter {exception.GetType().Name}");
            AddLog(LogMessageType.Error, exception);
        }
        lock (_lock) GoOn(StatusCodes.ClientError);
    }

    /// <summary>Fails whoever waits for a connection, when no further attempt follows.</summary>
    protected void GiveUp(StatusCodes code)
    {
        lock (_lock) TakeConnectFuture()?.SetError(Error(code));
    }

    void GoOn(StatusCodes code)
    {
        if (IsStarted && TryReconnect) ReconnectLater();
        else GiveUp(code);
    }

    void ReconnectLater()
    {
        // A connection that breaks reports its error and its end.
        if (_retry != null) return;
        var connection = _connection;
        _retry = Timers.CreateTimer(_ => Report(() => Retry(connection)), null, _pause, Timeout.InfiniteTimeSpan);
        _pause = _pause * 2 < LongestPause ? _pause * 2 : LongestPause;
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

    void ForgetConnection()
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
