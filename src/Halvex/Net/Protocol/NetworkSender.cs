namespace Halvex.Networking;

/// <summary>
/// The base of a protocol's sender, which has a send operation for each request and an event for each message that
/// arrives. It works once it has a requester.
/// </summary>
public abstract class NetworkSender : Object
{
    readonly Dictionary<Type, Action<object>> _receivers = [];

    public NetworkRequest? Request { get; set; }

    /// <summary>Takes the requests of one channel; those of the others go out at once or are refused.</summary>
    public Outbox? Outbox { get; set; }

    /// <summary>A request is about to go out on this channel: what has to arrive before it is sent now.</summary>
    public event Action<int>? Sending;

    /// <summary>Sends through another requester from now on and hears its messages; none detaches the sender.</summary>
    public void SetRequester(NetworkRequest? request)
    {
        if (request == Request) return;
        if (Request != null) Request.PackageReceived -= Request_PackageReceived;
        Request = request;
        if (Request != null) Request.PackageReceived += Request_PackageReceived;
    }

    /// <summary>Calls back for every received message of exactly that type; a type has one receiver.</summary>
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
