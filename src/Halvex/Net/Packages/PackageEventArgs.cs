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
