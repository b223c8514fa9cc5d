namespace Tavrik.Server;

/// <summary>Knows which players are online, and holds back their notifications until the request that caused them has succeeded.</summary>
sealed class Connections(TcpNetworkServer server)
{
    readonly Dictionary<long, TcpNetworkSession> _sessions = [];
    readonly List<(TcpNetworkSession Session, byte[] Frame)> _frames = [];

    public void Add(long playerId, TcpNetworkSession session) => _sessions[playerId] = session;

    /// <summary>Disconnects any other client that is logged in as this player.</summary>
    public void DisconnectOtherClient(long playerId, TcpNetworkSession session)
    {
        Remove(session);
        if (!_sessions.Remove(playerId, out var older) || older == session) return;
        older.User = null;
        older.Send(new KickedNotify { Reason = KickedReasons.LoginInAnotherPlace }, NetworkDeliveryMethods.ReliableUnordered, 0);
        older.Close();
    }

    public void Remove(TcpNetworkSession session)
    {
        if (session.User is PlayerUser user && _sessions.GetValueOrDefault(user.PlayerId) == session)
            _sessions.Remove(user.PlayerId);
    }

    public bool IsOnline(long playerId) => _sessions.ContainsKey(playerId);

    /// <summary>Queues a notification. It is encoded immediately, because its records may still change during the request.</summary>
    public void QueueNotification(long playerId, object notification)
    {
        if (_sessions.TryGetValue(playerId, out var session))
            _frames.Add((session, server.Encode(notification, NetworkDeliveryMethods.ReliableUnordered, 0)));
    }

    /// <summary>Returns all queued notifications and empties the queue.</summary>
    public List<(TcpNetworkSession Session, byte[] Frame)> TakeNotifications()
    {
        List<(TcpNetworkSession, byte[])> frames = [.. _frames];
        _frames.Clear();
        return frames;
    }
}
