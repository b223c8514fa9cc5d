using Halvex;

namespace StateMonitoring;

[Record("e96a1b2e-c6e8-4394-9f14-0800975bc2a7")]
public enum MonitorLogMessageType { Debug, Info, Warning, Error }

[Record("fcecfdd4-3857-4165-bf58-f7ee18584a10")]
public enum MonitorNetworkDirection { None, Upload, Download }

[Record("6dfe7650-0fd0-42eb-b7e7-63d17e94ef9b")]
public partial class LogItem
{
    public MonitorLogMessageType Priority;
    public StateNode Value;
}

/// <summary>A message that was sent or received, or a change of the state.</summary>
[Record("ac7d6d26-e458-4ef9-8691-9400d9fba3f2")]
public partial class NetworkLogItem
{
    public MonitorLogMessageType Priority;
    public MonitorNetworkDirection Direction;
    public string? SessionId;
    public string? ChannelId;
    public StateNode Value;
}

/// <summary>The use of a resource or of an object from the data store.</summary>
[Record("657bd694-0c8f-4b62-bed3-63a2719e3446")]
public partial class ResourceLogItem
{
    public string? Key;
    public string? Path;
}

// Each kind of entry has its own channel, so that a long batch doesn't hold up the others.

[Record("d91a7879-dd63-4fe8-828c-166a389cabe9"), Request<EmptyResult>(channel: 2)]
public partial class AddLog
{
    public List<LogItem> Items = [];
}

[Record("ec4873e1-6fab-4658-a61a-d2fc9f5c6e24"), Request<EmptyResult>(channel: 3)]
public partial class AddNetworkLog
{
    public List<NetworkLogItem> Items = [];
}

[Record("87e74220-a8c6-42ad-a30b-eb512e12754c"), Request<EmptyResult>(channel: 4)]
public partial class AddResourceLog
{
    public List<ResourceLogItem> Items = [];
}
