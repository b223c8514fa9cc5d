/*
 * Derives a class from each of four networking classes and hands the constructor arguments on
 * unchanged, so that instances behave like their base classes.
 */
using Halvex.Networking.Client;

namespace Halvex.Networking.MyNet;

// Other names for the classes in Halvex.Networking.Client.

public class MyTcpNetworkClient(PacketFormats format, bool compressed, bool logEvent, bool queueAction)
    : TcpNetworkClient(format, compressed, logEvent, queueAction);

public class MyLongTermTcpNetworkClient(PacketFormats format, bool compressed, bool logEvent, bool queueAction)
    : LongTermTcpNetworkClient(format, compressed, logEvent, queueAction);

public class MyHalvexPackageFilter(PacketFormatter formatter) : HalvexPackageFilter(formatter)
{
    /// <summary>
    /// Without an argument, the filter reads the binary format.
    /// </summary>
    public MyHalvexPackageFilter() : this(PacketFormatter.CreatePacketFormatter(PacketFormats.Binary)) { }
}

public class MyObjectPackageInfo(string? key, object? body, NetworkDeliveryMethods method, int channel)
    : ObjectPackageInfo(key, body, method, channel)
{
    /// <summary>
    /// Starts without key and body on channel 0; the inherited setters can fill these in later.
    /// </summary>
    public MyObjectPackageInfo() : this(null, null, NetworkDeliveryMethods.Default, 0) { }
}
