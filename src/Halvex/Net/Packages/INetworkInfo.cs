namespace Halvex.Networking;

/// <summary>A received message, with its type name and how it was delivered.</summary>
public interface INetworkInfo
{
    NetworkDeliveryMethods Method { get; }
    int Channel { get; }
    string? Key { get; }
    object? Body { get; }

    /// <summary>Returns an additional value by name, if the transport has any.</summary>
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
