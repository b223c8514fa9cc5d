using System.Net;
using Halvex.Collections;

namespace Halvex.Networking.Client;

/// <summary>A client for TCP with 32 channels, all of which can have replies.</summary>
public class TcpNetworkClient : NetworkClient
{
    const int Channels = 32;

    readonly CappedArray<float> _latencyRecord = new(10);
    TcpConnection? _client;

    /// <param name="format">The format of the messages.</param>
    /// <param name="compressed">Whether the messages are compressed.</param>
    /// <param name="logEvent">Whether traffic, connections and errors are logged.</param>
    /// <param name="queueAction">Whether to handle everything that arrives on the main thread instead of the connection's.</param>
    public TcpNetworkClient(PacketFormats format, bool compressed, bool logEvent, bool queueAction) : base(Channels, Channels)
    {
        QueuesReports = queueAction;
        Formatter = PacketFormatter.CreatePacketFormatter(format, compressed);
        LogEvent = LogErrorEvent = logEvent;
    }

    /// <summary>Raised when the latency of a reply was measured.</summary>
    public event EventHandler<EventArgs>? LatencyUpdated;

    /// <summary>The average latency of the last ten replies, in seconds.</summary>
    public float AverageLatency => _latencyRecord.RawValues.Sum() / _latencyRecord.Length;

    /// <summary>The latency of the last reply, in seconds.</summary>
    public float LastLatency => _latencyRecord.LastValue;

    /// <summary>How long an attempt to connect can take before it fails.</summary>
    public TimeSpan ConnectTimeOutSpan { get; set; } = TimeSpan.FromSeconds(10);

    public override bool IsConnected => _client is { IsConnected: true };

    public override IPEndPoint? GetClientRemoteEndPoint() => IsConnected ? _client!.EndPoint : null;

    protected bool IsConnecting => _client is { IsConnecting: true };

    protected override void ClientConnect(IPEndPoint endPoint, bool reconnecting)
    {
        _client?.CloseSilently();
        _client = new(endPoint, new HalvexPackageFilter(Formatter))
        {
            Report = Report,
            OnConnected = _client_Connected,
            OnReceived = NotifyPacket,
            OnError = _client_Error,
            OnClosed = _client_Closed,
        };
        _client.Open(ConnectTimeOutSpan, Timers);
    }

    protected override void ClientSendMessage(object obj, NetworkDeliveryMethods method, int channel) =>
        _client!.Send(HalvexPackageFilter.Write(Buffer, Formatter, obj, method, channel));

    protected override void ClientDisconnect(string reason)
    {
        if (LogEvent) Logs.LogInfo("TcpNetworkClient.ClientDisconnect() is invoked");
        _client?.Close();
    }

    protected override void ClientShutdown(string reason)
    {
        if (LogEvent) Logs.LogInfo("TcpNetworkClient.ClientShutdown() is invoked");
        _client?.Close();
    }

    protected override void OnPacketFormatterUpdated()
    {
        _client?.Filter.Formatter = Formatter;
    }

    protected override void OnLatencyUpdated(TimeSpan latency)
    {
        _latencyRecord.AddLast((float)latency.TotalSeconds);
        Guard.Raise(LatencyUpdated, this, EventArgs.Empty);
    }

    protected virtual void _client_Connected()
    {
        if (LogEvent) Logs.LogInfo("TcpNetworkClient connected.");
        NotifyClientConnected();
    }

    protected virtual void _client_Error(Exception exception)
    {
        if (LogErrorEvent)
        {
            Logs.LogError("TcpNetworkClient error");
            Logs.LogError(exception);
        }
        NotifyClientError(exception);
    }

    protected virtual void _client_Closed()
    {
        // The end is only worth a warning if the client hasn't closed the connection itself.
        if (LogEvent) Logs.AddLog(IsStarted ? LogMessageType.Warning : LogMessageType.Info, "TcpNetworkClient closed.");
        NotifyClientDisconnected();
    }
}
