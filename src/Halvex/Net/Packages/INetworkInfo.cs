namespace Halvex.Networking;

/// <summary>One received message: its full type name, the message itself and how it came.</summary>
public interface INetworkInfo
{
    NetworkDeliveryMethods Method { get; }
    int Channel { get; }
    string? Key { get; }
    object? Body { get; }

    /// <summary>Further values by name, of transports that have any.</summary>
    object? GetArgs(string name) => null;
}

/// <summary>A received message as the client hands it on.</summary>
public sealed class NetworkInfo(string? key, object? body, NetworkDeliveryMethods method, int channel) : INetworkInfo
{
    public NetworkDeliveryMethods Method { get; } = method;
    public int Channel { get; } = channel;
    public string? Key { get; } = key;
    public object? Body { get; } = body;
}
