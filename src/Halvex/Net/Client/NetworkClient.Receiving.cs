namespace Halvex.Networking;

partial class NetworkClient
{
    /// <summary>Raised for every reply, including errors and replies to requests that are no longer pending.</summary>
    public event EventHandler<ChannelPackageEventArgs>? ChannelReceived;

    /// <summary>Raised for every notification.</summary>
    public event EventHandler<PackageEventArgs>? NotifyPackageReceived;

    public void NotifyPacket(byte[] data, int offset, int length, NetworkDeliveryMethods method, int channel)
    {
        var (key, body) = ReadBody(Formatter, data, offset, length, method, channel);
        NotifyPacket(key, body, method, channel);
    }

    public void NotifyPacket(string? key, object? obj, NetworkDeliveryMethods method, int channel) =>
        NotifyPacket(new NetworkInfo(key, obj, method, channel));

    /// <summary>Handles a received message: runs its updater, completes the request that it answers and raises the events.</summary>
    public void NotifyPacket(INetworkInfo info)
    {
        ArgumentNullException.ThrowIfNull(info);
        var method = info.Method == NetworkDeliveryMethods.Default ? NetworkDeliveryMethods.ReliableOrdered : info.Method;
        if (info.Body == null)
        {
            if (LogErrorEvent)
                AddNetworkLog(LogMessageType.Error, NetworkDirection.Download, method, info.Channel, Name + " receive empty package.");
        }
        else LogPackage(NetworkDirection.Download, method, info.Channel, info.Body);

        lock (_lock)
        {
            if (!HasReply(method, info.Channel)) ReceiveNotification(info);
            else if (info.Channel >= 0) ReceiveReply(info);
        }
    }

    /// <summary>
    /// Decodes the body of a received message. If that fails, an error takes the place of the body, so that the request
    /// fails but the connection stays open.
    /// </summary>
    protected internal static (string? Key, object? Body) ReadBody(
        PacketFormatter formatter, byte[] data, int offset, int length, NetworkDeliveryMethods method, int channel)
    {
        string? key = null;
        Exception? exception = null;
        try
        {
            if (formatter.Decode(data, offset, length, out key, out var body)) return (key, body);
        }
        catch (Exception e)
        {
            exception = e;
        }
        var text = $"Decode package failed. Type {key ?? "unknown"}, {length} bytes on channel {method}:{channel}.";
        Logs.LogError(new ExceptionLogItem(text, exception));
        return (null, Error(StatusCodes.InvalidCast, text));
    }

    /// <summary>Called with each reply's latency.</summary>
    protected virtual void OnLatencyUpdated(TimeSpan latency) { }

    void ReceiveReply(INetworkInfo info)
    {
        var request = _sendFutures[info.Channel];
        _sendFutures[info.Channel] = null;
        Guard.Raise(ChannelReceived, this, new ChannelPackageEventArgs(info.Body, info.Channel));

        var isError = info.Body is ErrorResult;
        var failure = isError ? (ErrorResult?)info.Body : Update(request?.Request, info);
        if (request != null)
        {
            OnLatencyUpdated(request.Age);
            if (failure != null) request.SetSendError(failure);
            else request.SetSendResult(info.Body);
        }
        if (!isError) OnPackageReceived(info.Body);
    }

    void ReceiveNotification(INetworkInfo info)
    {
        Update(null, info);
        if (info.Body is ErrorResult) return;
        OnPackageReceived(info.Body);
        Guard.Raise(NotifyPackageReceived, this, new PackageEventArgs(info.Body));
    }

    /// <summary>Runs the updater for a message. Returns the error if it fails.</summary>
    ErrorResult? Update(object? request, INetworkInfo info)
    {
        if (DisableUpdater || info.Key == null || !_updaters.TryGetValue(info.Key, out var updater)) return null;
        try
        {
            updater.ExecuteUpdater(this, request, info);
            return null;
        }
        catch (Exception e)
        {
            e.LogError();
            return Error(StatusCodes.ServerInternalError, e.Message);
        }
    }
}
