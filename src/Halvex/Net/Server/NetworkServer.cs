namespace Halvex.Networking;

/// <summary>The part of a server that its commands can use.</summary>
public abstract class NetworkServer : SystemObject
{
    public event EventHandler<NetworkSessionEventArgs>? SessionOpened;
    public event EventHandler<NetworkSessionEventArgs>? SessionClosed;

    protected virtual void OnSessionOpened(NetworkSession session, string? reason) =>
        Guard.Raise(SessionOpened, this, new NetworkSessionEventArgs(session, reason));

    protected virtual void OnSessionClosed(NetworkSession session, string? reason) =>
        Guard.Raise(SessionClosed, this, new NetworkSessionEventArgs(session, reason));
}

/// <summary>A session that was opened or closed.</summary>
public sealed class NetworkSessionEventArgs(NetworkSession session, string? reason) : EventArgs
{
    public NetworkSession Session { get; } = session;
    public string? Reason { get; } = reason;
}
