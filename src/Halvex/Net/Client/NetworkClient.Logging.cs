namespace Halvex.Networking;

partial class NetworkClient
{
    /// <summary>Whether traffic and connections are logged.</summary>
    public bool LogEvent { get; set; } = true;

    /// <summary>Whether errors are logged.</summary>
    public bool LogErrorEvent { get; set; } = true;

    public void AddLog(LogMessageType type, object? message)
    {
        Logs.AddLog(type, message);
        AddNetworkLog(type, NetworkDirection.None, null, message);
    }

    public void AddNetworkLog(LogMessageType type, NetworkDirection direction,
        NetworkDeliveryMethods method, int channel, object? message) =>
        AddNetworkLog(type, direction, $"{method}:{channel}", message);

    public void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? channelId, object? message) =>
        Logs.AddNetworkLog(type, direction, Name, channelId, message);

    void LogPackage(NetworkDirection direction, NetworkDeliveryMethods method, int channel, object package)
    {
        if (LogEvent && Environment.Device.IsNetworkLogUsed)
            AddNetworkLog(LogMessageType.Info, direction, method, channel, package);
    }
}
