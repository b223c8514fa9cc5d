namespace Halvex.Networking.Client;

/// <summary>
/// A client for a connection that lasts as long as the game. While <see cref="NetworkClient.TryReconnect"/> is set, it doesn't
/// raise events for lost connections. Call <see cref="Update"/> in every step, because it makes the attempts to reconnect.
/// </summary>
public class LongTermTcpNetworkClient(PacketFormats format, bool compressed, bool logEvent, bool queueAction)
    : TcpNetworkClient(format, compressed, logEvent, queueAction)
{
    DateTime _lastUpdateTime = LocalTime.UtcNow;

    public TimeSpan ReconnectTimeSpan { get; set; } = TimeSpan.FromSeconds(5);

    public void Update()
    {
        var now = LocalTime.UtcNow;
        // The difference is negative if the clock was set back.
        if ((now - _lastUpdateTime).Duration() < ReconnectTimeSpan) return;
        _lastUpdateTime = now;
        if (!IsStarted || IsConnected || IsConnecting) return;
        if (!TryReconnect)
        {
            GiveUp(StatusCodes.ConnectionClosed);
            return;
        }
        Logs.LogDebug($"Try reconnecting to {EndPoint}...");
        BeginConnection(reconnecting: true);
    }

    protected override void _client_Error(Exception exception)
    {
        if (!TryReconnect)
        {
            base._client_Error(exception);
            return;
        }
        Logs.LogError("TcpNetworkClient error");
        Logs.LogError(exception);
    }

    protected override void _client_Closed()
    {
        if (!TryReconnect)
        {
            base._client_Closed();
            return;
        }
        Logs.LogWarning("TcpNetworkClient closed");
        FailRequests();
    }
}
