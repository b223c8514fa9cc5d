namespace Halvex.Networking;

partial class NetworkClient
{
    // The pending request of each channel, or null if the channel is idle.
    readonly ISendFuture?[] _sendFutures;

    /// <summary>How long a request can wait for its reply before the connection counts as lost.</summary>
    public TimeSpan ChannelTimeOutSpan { get; set; } = TimeSpan.FromSeconds(7);

    /// <summary>Raised when a request was sent and its channel is waiting for the reply.</summary>
    public event EventHandler<ChannelPackageEventArgs>? ChannelSending;

    /// <summary>The buffer for the next frame, which is emptied before each message.</summary>
    protected BinaryDataWriter Buffer { get; } = new();

    public bool IsChannelBusy(int channel) => channel >= 0 && channel < _resultChannelSize && _sendFutures[channel] != null;

    public override bool Send(object obj)
    {
        ArgumentNullException.ThrowIfNull(obj);
        lock (_lock)
        {
            if (!IsConnected)
            {
                if (LogEvent) AddLog(LogMessageType.Warning, ClosedText(obj, 0));
                return false;
            }
            Transmit(obj, NetworkDeliveryMethods.ReliableOrdered, 0);
            return true;
        }
    }

    /// <summary>
    /// Sends a request on a channel, which is busy until the reply arrives. Only messages with the method
    /// <see cref="NetworkDeliveryMethods.ReliableOrdered"/> have a reply; the futures of all others never complete.
    /// </summary>
    public override IFuture<TResult> Send<TRequest, TResult>(TRequest obj, NetworkDeliveryMethods method, int channel)
    {
        if (obj == null) throw new ArgumentNullException(nameof(obj));
        if (channel < 0 || channel >= _channelSize) throw new ArgumentException($"Channel number out of range : {channel}");
        if (method == NetworkDeliveryMethods.Default) method = NetworkDeliveryMethods.ReliableOrdered;

        lock (_lock)
        {
            if (!IsConnected)
            {
                if (LogEvent)
                    AddNetworkLog(LogMessageType.Warning, NetworkDirection.None, method, channel, ClosedText(obj, channel));
                return new ErrorFuture<TResult>(Error(StatusCodes.ConnectionClosed));
            }
            if (!HasReply(method, channel))
            {
                Transmit(obj, method, channel);
                return EmptyFuture<TResult>.Empty;
            }
            if (_sendFutures[channel] is { } waiting)
            {
                RefuseBusy(obj, method, channel, waiting);
                return new ErrorFuture<TResult>(Error(StatusCodes.ChannelNotIdle));
            }
            Transmit(obj, method, channel);
            var future = new SendFuture<TResult>(obj);
            _sendFutures[channel] = future;
            Guard.Raise(ChannelSending, this, new ChannelPackageEventArgs(obj, channel));
            return future.Reply;
        }
    }

    /// <summary>Encodes a message into the empty <see cref="Buffer"/> and sends it as one frame. Must not block.</summary>
    protected abstract void ClientSendMessage(object obj, NetworkDeliveryMethods method, int channel);

    void Transmit(object obj, NetworkDeliveryMethods method, int channel)
    {
        LogPackage(NetworkDirection.Upload, method, channel, obj);
        Buffer.Reset();
        ClientSendMessage(obj, method, channel);
    }

    void RefuseBusy(object obj, NetworkDeliveryMethods method, int channel, ISendFuture waiting)
    {
        if (LogErrorEvent)
            AddNetworkLog(LogMessageType.Error, NetworkDirection.None, method, channel,
                $"{Name} send {obj.GetType().Name} Channel={channel}, but channel is not idle.");
        if (waiting.Age <= ChannelTimeOutSpan) return;
        if (LogEvent) AddNetworkLog(LogMessageType.Info, NetworkDirection.None, method, channel, TimeOutText(channel));
        Close(TimeOutReason(channel));
        // A callback may already have reconnected.
        if (TryReconnect && !IsStarted) Reconnect();
    }

    bool HasReply(NetworkDeliveryMethods method, int channel) =>
        method == NetworkDeliveryMethods.ReliableOrdered && channel < _resultChannelSize;

    /// <summary>
    /// Fails all pending requests. Call this last when a connection is closed, because the callbacks may send requests or reconnect.
    /// </summary>
    protected void FailRequests()
    {
        lock (_lock)
        {
            var waiting = _sendFutures.ToArray();
            Array.Clear(_sendFutures);
            foreach (var future in waiting) future?.SetSendError(Error(StatusCodes.ConnectionClosed));
        }
    }

    string ClosedText(object obj, int channel) => $"{Name} send {obj.GetType().Name} Channel={channel}, but connection is closed.";

    static ErrorResult Error(StatusCodes code, string? message = null) => new(code, message, Environment.Location);
}
