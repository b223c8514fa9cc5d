using System.Net;

namespace Halvex.Networking;

/// <summary>The connection of a client to the server.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
public abstract class NetworkSession : Object
{
    readonly Dictionary<Type, object> _properties = [];

    public abstract NetworkServer Server { get; }
    public abstract IPEndPoint RemoteEndPoint { get; }
    public abstract IPEndPoint LocalEndPoint { get; }
    public abstract bool Connected { get; }
    public abstract string SessionId { get; }
    public abstract DateTime StartTime { get; }

    /// <summary>The logged-in user, or null before the login.</summary>
    public abstract NetworkUser? User { get; set; }

    public override string GetName() => SessionId;
    public override string ToString() => GetName();

    /// <summary>Returns a service of the server, or null if there is none of this type.</summary>
    public abstract T? GetService<T>() where T : class;

    /// <summary>Returns the object that was stored in the session for <typeparamref name="T"/>, or null.</summary>
    public T? GetProperty<T>() where T : class
    {
        lock (_properties) return _properties.GetValueOrDefault(typeof(T)) as T;
    }

    /// <summary>Stores an object in the session, at most one for each <typeparamref name="T"/>. Null removes it.</summary>
    public void SetProperty<T>(T? property) where T : class
    {
        lock (_properties)
        {
            if (property == null) _properties.Remove(typeof(T));
            else _properties[typeof(T)] = property;
        }
    }

    public abstract void Send(object obj, NetworkDeliveryMethods method, int channel);

    /// <summary>When the last message arrived.</summary>
    public abstract DateTime GetLastIncomingTime();
    public abstract DateTime GetLastIncomingTime(int channel);

    public abstract void Close();
}
