namespace Halvex.Networking;

/// <summary>
/// The base class of generated senders, which have a method for each request and an event for each incoming message.
/// Call <see cref="SetRequester"/> before sending.
/// </summary>
public abstract class NetworkSender : Object
{
    readonly Dictionary<Type, Action<object>> _receivers = [];

    public NetworkRequest? Request { get; set; }

    /// <summary>
    /// Queues the requests of one channel. Requests on other channels are sent immediately, and fail if their channel is busy.
    /// </summary>
    public Outbox? Outbox { get; set; }

    /// <summary>Raised with the channel before a request is sent, so that other requests can be sent first.</summary>
    public event Action<int>? Sending;

    /// <summary>Sets the client that sends the requests and receives the messages. Null disconnects the sender from its client.</summary>
    public void SetRequester(NetworkRequest? request)
    {
        if (request == Request) return;
        Request?.PackageReceived -= Request_PackageReceived;
        Request = request;
        Request?.PackageReceived += Request_PackageReceived;
    }

    /// <summary>
    /// Registers the callback for one type of message. Each type can only have one callback, and derived types don't count.
    /// </summary>
    public void RegisterReceiver(Type type, Action<object> callback) => _receivers.Add(type, callback);

    /// <summary>Raises an event for every received <typeparamref name="T"/>.</summary>
    protected void Receive<T>(Func<Action<T>?> handlers) =>
        RegisterReceiver(typeof(T), package => Guard.Raise(handlers(), (T)package));

    protected IFuture<TResult> Send<TRequest, TResult>(TRequest request, NetworkDeliveryMethods method, int channel)
    {
        if (request == null) throw new ArgumentNullException(nameof(request));
        if (Request == null) throw new InvalidOperationException($"{GetType().Name} has no requester.");
        Guard.Raise(Sending, channel);
        var hasReply = method is NetworkDeliveryMethods.Default or NetworkDeliveryMethods.ReliableOrdered;
        return hasReply && Outbox?.Channel == channel ? Outbox.Send(typeof(TRequest), Transmit) : Transmit();

        IFuture<TResult> Transmit() => Request.Send<TRequest, TResult>(request, method, channel);
    }

    void Request_PackageReceived(object? sender, PackageEventArgs e)
    {
        if (e.Package != null && _receivers.TryGetValue(e.Package.GetType(), out var receiver)) receiver(e.Package);
    }
}
