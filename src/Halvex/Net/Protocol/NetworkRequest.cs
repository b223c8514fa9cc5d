namespace Halvex.Networking;

/// <summary>What sends messages and tells of those that arrive.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract class NetworkRequest : Object
{
    /// <summary>Every received message that is not an error, after its updater and its future.</summary>
    public event EventHandler<PackageEventArgs>? PackageReceived;

    /// <summary>Sends a message that expects no answer. False when there is no connection.</summary>
    public abstract bool Send(object obj);

    /// <summary>Sends a request; the future is the reply.</summary>
    public abstract IFuture<TResult> Send<TRequest, TResult>(TRequest obj, NetworkDeliveryMethods method, int channel);

    public IFuture Send(object obj, NetworkDeliveryMethods method, int channel) => Send<object, object>(obj, method, channel);

    public virtual void OnPackageReceived(object? package) => Guard.Raise(PackageReceived, this, new PackageEventArgs(package));
}
