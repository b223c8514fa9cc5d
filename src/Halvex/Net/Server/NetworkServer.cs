namespace Halvex.Networking;

/// <summary>A server, as its commands see it.</summary>
public abstract class NetworkServer : SystemObject
{
    public event EventHandler<NetworkSessionEventArgs>? SessionOpened;
    public event EventHandler<NetworkSessionEventArgs>? SessionClosed;

    protected virtual void OnSessionOpened(NetworkSession session, string? reason) =>
        Guard.Raise(SessionOpened, this, new NetworkSessionEventArgs(session, reason));

    protected virtual void OnSessionClosed(NetworkSession session, string? reason) =>
        Guard.Raise(SessionClosed, this, new NetworkSessionEventArgs(session, reason));
}

/// <summary>A session that has begun or ended, and why.</summary>
public sealed class NetworkSessionEventArgs(NetworkSession session, string? reason) : EventArgs
{
    public NetworkSession Session { get; } = session;
    public string? Reason { get; } = reason;
}
