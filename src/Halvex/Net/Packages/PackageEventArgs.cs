namespace Halvex.Networking;

/// <summary>A message that was received.</summary>
public class PackageEventArgs(object? package) : EventArgs
{
    public object? Package { get; } = package;
}

/// <summary>A message that was sent or received on a channel.</summary>
public sealed class ChannelPackageEventArgs(object? package, int channel) : PackageEventArgs(package)
{
    public int Channel { get; } = channel;
}

/// <summary>An entry of the network log.</summary>
public sealed class NetworkLogEventArgs(LogMessageType type, NetworkDirection direction,
    string? sessionId, string? channelId, object? message) : EventArgs
{
    public LogMessageType Type { get; } = type;
    public NetworkDirection Direction { get; } = direction;
    public string? SessionId { get; } = sessionId;
    public string? ChannelId { get; } = channelId;
    public object? Message { get; } = message;
}
