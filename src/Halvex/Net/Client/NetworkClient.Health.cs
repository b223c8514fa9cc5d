namespace Halvex.Networking;

partial class NetworkClient
{
    bool _isWeak;

    /// <summary>How long a request can wait for its reply before the signal counts as weak.</summary>
    public TimeSpan TimeSpanWeak { get; set; } = TimeSpan.FromSeconds(3);

    public bool IsSignalWeak => (TryReconnect && !IsConnected) || _isWeak;

    /// <summary>Checks all pending requests for time-outs. Call it about once a second.</summary>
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
