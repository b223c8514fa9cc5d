using Halvex;

namespace StateMonitoring;

// Queues log entries for the monitor. If no monitor is connected, the entries are lost.
partial class StateMonitor
{
    readonly EntryQueue<LogItem> _logItems = new();
    readonly EntryQueue<NetworkLogItem> _networkLogItems = new();
    readonly EntryQueue<ResourceLogItem> _resourceLogItems = new();

    bool CanLog => LogEnabled && _client is { IsConnected: true };

    public void AddLog(LogMessageType messageType, object? message)
    {
        if (!CanLog) return;
        var item = new LogItem { Priority = GetMessageType(messageType), Value = StateNode.FromObject(message) };
        _logItems.Add(item, LengthOf(item.Value));
    }

    public void AddNetworkLog(LogMessageType messageType, NetworkDirection direction,
        string? sessionId, string? channelId, object? message)
    {
        if (!CanLog) return;
        var item = new NetworkLogItem
        {
            Priority = GetMessageType(messageType),
            Direction = GetDirection(direction),
            SessionId = sessionId,
            ChannelId = channelId,
            Value = StateNode.FromObject(message),
        };
        _networkLogItems.Add(item, LengthOf(item.Value));
    }

    public void AddResourceLog(string? key, string? path)
    {
        if (!CanLog) return;
        var item = new ResourceLogItem { Key = key, Path = path };
        _resourceLogItems.Add(item, LengthOf(key, path));
    }

    /// <summary>Sends the waiting entries of each kind, unless the previous batch of this kind is still on its way.</summary>
    public void Update()
    {
        if (Sender is not { } sender || !IsLoggedIn || !CanLog) return;
        if (!_client!.IsChannelBusy(2)) _logItems.Send(items => sender.SendAddLog(new() { Items = items }));
        if (!_client.IsChannelBusy(3)) _networkLogItems.Send(items => sender.SendAddNetworkLog(new() { Items = items }));
        if (!_client.IsChannelBusy(4)) _resourceLogItems.Send(items => sender.SendAddResourceLog(new() { Items = items }));
    }

    static int LengthOf(StateNode node) => LengthOf(node.Text, node.Icon) + node.ChildNodes.Sum(LengthOf);

    // Returns the approximate number of bytes that a record with these texts takes in a packet.
    static int LengthOf(string? text1, string? text2) => 140 + 2 * ((text1?.Length ?? 0) + (text2?.Length ?? 0));

    static MonitorLogMessageType GetMessageType(LogMessageType type) => type switch
    {
        LogMessageType.Info => MonitorLogMessageType.Info,
        LogMessageType.Warning => MonitorLogMessageType.Warning,
        LogMessageType.Error => MonitorLogMessageType.Error,
        _ => MonitorLogMessageType.Debug,
    };

    static MonitorNetworkDirection GetDirection(NetworkDirection direction) => direction switch
    {
        NetworkDirection.Upload => MonitorNetworkDirection.Upload,
        NetworkDirection.Download => MonitorNetworkDirection.Download,
        _ => MonitorNetworkDirection.None,
    };
}
