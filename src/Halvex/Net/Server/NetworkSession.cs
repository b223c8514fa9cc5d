using System.Net;

namespace Halvex.Networking;

/// <summary>A client's connection, as a server sees it.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract class NetworkSession : Object
{
    Dictionary<Type, object>? _properties;

    public abstract NetworkServer Server { get; }
    public abstract IPEndPoint RemoteEndPoint { get; }
    public abstract IPEndPoint LocalEndPoint { get; }
    public abstract bool Connected { get; }
    public abstract string SessionId { get; }
    public abstract DateTime StartTime { get; }

    /// <summary>Who has logged in here; none before.</summary>
    public abstract NetworkUser? User { get; set; }

    public override string GetName() => SessionId;
    public override string ToString() => GetName();

    /// <summary>A service of the server; none if it has no such.</summary>
    public abstract T? GetService<T>() where T : class;

    /// <summary>What was kept here as a <typeparamref name="T"/>.</summary>
    public T? GetProperty<T>() where T : class
    {
        lock (this) return _properties?.GetValueOrDefault(typeof(T)) as T;
    }

    /// <summary>Keeps an object under its static type; none removes it.</summary>
    public void SetProperty<T>(T? property) where T : class
    {
        lock (this)
        {
            if (property == null) _properties?.Remove(typeof(T));
            else (_properties ??= [])[typeof(T)] = property;
        }
    }

    public abstract void Send(object obj, NetworkDeliveryMethods method, int channel);

    /// <summary>When anything last arrived.</summary>
    public abstract DateTime GetLastIncomingTime();
    public abstract DateTime GetLastIncomingTime(int channel);

    public abstract void Close();
}
