namespace Halvex.Networking;

/// <summary>Sends messages and raises an event for those that arrive.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract class NetworkRequest : Object
{
    /// <summary>Raised for every received message that isn't an error, after its updater and the callbacks of its future.</summary>
    public event EventHandler<PackageEventArgs>? PackageReceived;

    /// <summary>Sends a message without waiting for a reply. Returns false if there is no connection.</summary>
    public abstract bool Send(object obj);

    /// <summary>Sends a request and returns a future for its reply.</summary>
    public abstract IFuture<TResult> Send<TRequest, TResult>(TRequest obj, NetworkDeliveryMethods method, int channel);

    public IFuture Send(object obj, NetworkDeliveryMethods method, int channel) => Send<object, object>(obj, method, channel);

    public virtual void OnPackageReceived(object? package) => Guard.Raise(PackageReceived, this, new PackageEventArgs(package));
}
