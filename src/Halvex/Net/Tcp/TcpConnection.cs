using System.Net;
using System.Net.Sockets;

namespace Halvex.Networking.Client;

/// <summary>
/// One connection, from the attempt to its end; it is never opened again, so that nothing late can be taken for news of
/// its successor. What it tells runs where the client's reports run, and its state changes there too.
/// </summary>
sealed class TcpConnection(Socket socket, IPEndPoint endPoint, HalvexPackageFilter filter)
{
    enum States { Connecting, Connected, Ended }

    // A peer that stops reading must not fill the memory.
    const int MaxUnsentLength = 2 * PacketFormatter.MaxLength;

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

    /// <summary>The attempt failed, or the connection broke and ends.</summary>
    public required Action<Exception> OnError { get; init; }

    /// <summary>An established connection has ended, also by <see cref="Close"/>.</summary>
    public required Action OnClosed { get; init; }

    public IPEndPoint EndPoint => endPoint;
    public HalvexPackageFilter Filter => filter;
    public bool IsConnecting => _state == States.Connecting;
    public bool IsConnected => _state == States.Connected;

    /// <summary>Connects and receives on a thread of its own, which waits in the system: a message wakes nobody else on its way.</summary>
    public void Open(TimeSpan timeOut, TimeProvider timers) => Start(() =>
    {
        var timedOut = new SocketException((int)SocketError.TimedOut);
        using var timer = timers.CreateTimer(_ => Break(timedOut), null, timeOut, Timeout.InfiniteTimeSpan);
        socket.Connect(endPoint);
    });

    /// <summary>The same for a connection that the peer has made.</summary>
    public void Accept() => Start(() => { });

    void Start(Action connect) => new Thread(() => Run(connect)) { IsBackground = true, Name = $"TCP {endPoint}" }.Start();

    /// <summary>Sends a frame, or keeps it until the peer takes more.</summary>
    public void Send(byte[] frame)
    {
        lock (_unsent)
        {
            _unsent.Enqueue(frame);
            _unsentLength += frame.Length;
            if (_unsentLength > MaxUnsentLength) Break(new IOException("The other side has stopped reading."));
            if (_isSending) return;
            _isSending = true;
        }
        _ = SendAll();
    }

    /// <summary>Ends the connection; only its end is still reported.</summary>
    public void Close()
    {
        _state = States.Ended;
        Stop();
    }

    /// <summary>Listens no more, and ends as soon as the peer has read what was sent.</summary>
    public void Finish()
    {
        _state = States.Ended;
        lock (_unsent)
        {
            _isFinishing = true;
            if (!_isSending) StopSending();
        }
    }

    /// <summary>Ends the connection without any further report.</summary>
    public void Forget()
    {
        _endIsNews = false;
        Close();
    }

    void Run(Action connect)
    {
        try
        {
            connect();
            Report(Begin);
            Receive();
        }
        catch (Exception e)
        {
            _error ??= e;
        }
        socket.Dispose();
        Report(End);
    }

    void Receive()
    {
        while (WaitForMore() && socket.Receive(filter.Free.Span) is > 0 and var count)
        {
            filter.Add(count);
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
    }

    bool WaitForMore()
    {
        _received.WaitForRoom();
        // Sending may have made the socket one that doesn't wait by itself.
        return socket.Poll(Timeout.InfiniteTimeSpan, SelectMode.SelectRead);
    }

    // A small frame leaves at once, on the caller's thread: the system's buffer has room for it.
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

    // Wakes the connection's thread, which tells of the end. Not on the caller's, because closing waits for that thread.
    void Stop() => Task.Run(() =>
    {
        _received.Close();
        Shutdown(SocketShutdown.Both);
        socket.Dispose();
    });

    // The peer reads to the end and closes; that wakes the connection's thread.
    void StopSending() => Shutdown(SocketShutdown.Send);

    void Shutdown(SocketShutdown how)
    {
        try
        {
            socket.Shutdown(how);
        }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            // It wasn't connected yet, or not any more.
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
        // The client may have connected again meanwhile.
        if (!_endIsNews) return;
        _endIsNews = false;
        OnClosed();
    }
}
