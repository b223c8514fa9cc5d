namespace Halvex.Networking.Client;

/// <summary>
/// A client for a connection that lasts as long as the game. While it reconnects by itself it keeps losses to itself, and
/// tries again in its <see cref="Update"/>, which its owner calls all the time.
/// </summary>
public class LongTermTcpNetworkClient(PacketFormats format, bool compressed, bool logEvent, bool queueAction)
    : TcpNetworkClient(format, compressed, logEvent, queueAction)
{
    DateTime _lastUpdateTime = LocalTime.UtcNow;

    public TimeSpan ReconnectTimeSpan { get; set; } = TimeSpan.FromSeconds(5);

    public void Update()
    {
        var now = LocalTime.UtcNow;
        // The clock may have been set back.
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
