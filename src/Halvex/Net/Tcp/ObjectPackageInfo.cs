namespace Halvex.Networking.Client;

/// <summary>A message as it was cut out of the stream.</summary>
public class ObjectPackageInfo(string? key, object? body, NetworkDeliveryMethods method, int channel) : INetworkInfo
{
    public string? Key { get; set; } = key;
    public object? Body { get; set; } = body;
    public NetworkDeliveryMethods Method { get; set; } = method;
    public int Channel { get; set; } = channel;

    /// <summary>How many bytes it took in the stream.</summary>
    public int Length { get; init; }
}
