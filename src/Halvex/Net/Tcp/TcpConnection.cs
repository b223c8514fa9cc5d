using System.Net;
using System.Net.Sockets;

namespace Halvex.Networking.Client;

/// <summary>
/// A connection from the attempt to its end. It is never opened again, so that late events can't be mistaken for those of
/// the next connection. All callbacks go through <see cref="Report"/>, so that the owner decides which thread runs them.
/// </summary>
sealed class TcpConnection(Socket socket, IPEndPoint endPoint, HalvexPackageFilter filter)
{
    enum States { Connecting, Connected, Ended }

    readonly Queue<byte[]> _unsent = [];
    int _unsentLength;
    bool _isSending;
    bool _isFinishing;
    readonly Backlog _received = new();
    Exception? _error;
    States _state;
    bool _endIsNews;

    public TcpConnection(IPEndPoint endPoint, HalvexPackageFilter filter)
        : this(new Socket(endPoint.AddressFamily, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true }, endPoint, filter) { }

    public required Action<Action> Report { get; init; }
    public required Action OnConnected { get; init; }
    public required Action<ObjectPackageInfo> OnReceived { get; init; }

    /// <summary>Called when the attempt has failed or the connection is broken.</summary>
    public required Action<Exception> OnError { get; init; }

    /// <summary>Called when an established connection has ended, also after <see cref="Close"/>.</summary>
    public required Action OnClosed { get; init; }

    /// <summary>Called on any thread when the connection has ended and the socket is closed.</summary>
    public Action? OnReleased { get; init; }

    /// <summary>Whether the client of an accepted connection has logged in.</summary>
    public Func<bool> IsKnown { get; init; } = static () => false;

    /// <summary>The maximum length of all frames that the other side hasn't read yet, in bytes. A single frame can be longer.</summary>
    public int MaxUnsentLength { get; init; } = 2 * PacketFormatter.MaxLength;

    public IPEndPoint EndPoint => endPoint;
    public HalvexPackageFilter Filter => filter;
    public bool IsConnecting => _state == States.Connecting;
    public bool IsConnected => _state == States.Connected;

    /// <summary>
    /// Connects and receives on a thread of its own. Blocking calls are faster here, because no other thread has to
    /// wake up for a message.
    /// </summary>
    public void Open(TimeSpan timeOut, TimeProvider timers) => Start(() =>
    {
        Connect(timeOut, timers);
        Report(Begin);
    });

    /// <summary>
    /// Starts to receive on a connection that the other side has opened. The caller's thread reports it, so that the
    /// owner knows of it as soon as this method returns.
    /// </summary>
    public void Accept()
    {
        Report(Begin);
        _ = Task.Run(ReceiveFromStranger);
    }

    void Start(Action connect) => new Thread(() => Run(connect)) { IsBackground = true, Name = $"TCP {endPoint}" }.Start();

    /// <summary>Sends a frame. If the other side can't take it yet, the frame is queued.</summary>
    public void Send(byte[] frame)
    {
        lock (_unsent)
        {
            _unsent.Enqueue(frame);
            _unsentLength += frame.Length;
            if (_unsentLength > MaxUnsentLength && _unsent.Count > 1)
                Break(new IOException("The other side has stopped reading."));
            if (_isSending) return;
            _isSending = true;
        }
        _ = SendAll();
    }

    /// <summary>Closes the connection. After that, only <see cref="OnClosed"/> is called.</summary>
    public void Close()
    {
        _state = States.Ended;
        Stop();
    }

    /// <summary>Ignores further messages, and closes the connection as soon as the other side has read everything that was sent.</summary>
    public void CloseAfterSending()
    {
        _state = States.Ended;
        lock (_unsent)
        {
            _isFinishing = true;
            if (!_isSending) StopSending();
        }
    }

    /// <summary>Closes the connection without any further callback.</summary>
    public void CloseSilently()
    {
        _endIsNews = false;
        Close();
    }

    void Connect(TimeSpan timeOut, TimeProvider timers)
    {
        var timedOut = new SocketException((int)SocketError.TimedOut);
        using var timer = timers.CreateTimer(_ => Break(timedOut), null, timeOut, Timeout.InfiniteTimeSpan);
        socket.Connect(endPoint);
    }

    // Only clients that have logged in get a thread. Starting one takes so long that a crowd of strangers would keep the others
    // waiting for seconds.
    async Task ReceiveFromStranger()
    {
        try
        {
            while (await socket.ReceiveAsync(filter.Free).ConfigureAwait(false) is > 0 and var count)
            {
                ReadPackages(count);
                if (!IsKnown()) continue;
                Start(static () => { });
                return;
            }
        }
        catch (Exception e)
        {
            _error ??= e;
        }
        Release();
    }

    void Run(Action connect)
    {
        try
        {
            connect();
            while (WaitForMore() && socket.Receive(filter.Free.Span) is > 0 and var count) ReadPackages(count);
        }
        catch (Exception e)
        {
            _error ??= e;
        }
        Release();
    }

    void Release()
    {
        socket.Dispose();
        OnReleased?.Invoke();
        Report(End);
    }

    /// <summary>Reports the messages that are complete with the received bytes.</summary>
    void ReadPackages(int received)
    {
        filter.Add(received);
        while (filter.ReadPackage() is { } package)
        {
            _received.Add(package.Length);
            Report(() =>
            {
                _received.Remove(package.Length);
                if (IsConnected) OnReceived(package);
            });
        }
    }

    bool WaitForMore()
    {
        _received.WaitForRoom();
        // An asynchronous send may have made the socket non-blocking, so waiting must be explicit.
        return socket.Poll(Timeout.InfiniteTimeSpan, SelectMode.SelectRead);
    }

    // The system's buffer has room for a small frame, so it is sent immediately on the caller's thread.
    async Task SendAll()
    {
        try
        {
            while (NextUnsent() is { } frame)
                for (var sent = 0; sent < frame.Length;)
                    sent += await socket.SendAsync(frame.AsMemory(sent)).ConfigureAwait(false);
        }
        catch (Exception e)
        {
            Break(e);
        }
    }

    byte[]? NextUnsent()
    {
        lock (_unsent)
        {
            _isSending = _unsent.TryDequeue(out var frame);
            _unsentLength -= frame?.Length ?? 0;
            if (!_isSending && _isFinishing) StopSending();
            return frame;
        }
    }

    void Break(Exception e)
    {
        _error ??= e;
        Stop();
    }

    // Ends the receiving, which then reports the end of the connection. This runs on another thread, because closing
    // the socket waits for the connection's thread if it has one.
    void Stop() => Task.Run(() =>
    {
        _received.Close();
        Shutdown(SocketShutdown.Both);
        socket.Dispose();
    });

    // The other side reads to the end and closes the connection, which ends the receiving.
    void StopSending() => Shutdown(SocketShutdown.Send);

    void Shutdown(SocketShutdown how)
    {
        try
        {
            socket.Shutdown(how);
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // The socket isn't connected yet or is already closed.
        }
    }

    void Begin()
    {
        if (!IsConnecting) return;
        _state = States.Connected;
        _endIsNews = true;
        OnConnected();
    }

    void End()
    {
        var isClosed = _state == States.Ended;
        _state = States.Ended;
        if (_error != null && !isClosed) Guard.Run(OnError, _error);
        // There was no connection, or the client has already replaced it.
        if (!_endIsNews) return;
        _endIsNews = false;
        OnClosed();
    }
}
