namespace Halvex.Networking;

partial class NetworkClient
{
    bool _isWeak;

    /// <summary>A request that has waited longer makes the signal weak.</summary>
    public TimeSpan TimeSpanWeak { get; set; } = TimeSpan.FromSeconds(3);

    public bool IsSignalWeak => (TryReconnect && !IsConnected) || _isWeak;

    /// <summary>Checks the waiting requests for time-outs; called about once a second.</summary>
    public void HealthCheck()
    {
        lock (_lock)
        {
            _isWeak = false;
            for (var channel = 0; channel < _resultChannelSize; channel++)
            {
                if (_sendFutures[channel] is not { } request) continue;
                var age = request.Age;
                _isWeak |= age > TimeSpanWeak;
                if (age <= ChannelTimeOutSpan) continue;
                if (LogEvent) AddLog(LogMessageType.Warning, TimeOutText(channel));
                if (TryReconnect) Reconnect();
                else Close(TimeOutReason(channel));
                return;
            }
        }
    }

    string TimeOutText(int channel) => $"{Name} channel {channel} time out, {(TryReconnect ? "reconnecting" : "closing")}...";

    static string TimeOutReason(int channel) => $"Channel {channel} time out";
}
