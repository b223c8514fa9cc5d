namespace Halvex.Networking.Client;

/// <summary>A message that was read from the stream.</summary>
public class ObjectPackageInfo(string? key, object? body, NetworkDeliveryMethods method, int channel) : INetworkInfo
{
    public string? Key { get; set; } = key;
    public object? Body { get; set; } = body;
    public NetworkDeliveryMethods Method { get; set; } = method;
    public int Channel { get; set; } = channel;

    /// <summary>The length of the frame in bytes.</summary>
    public int Length { get; init; }
}
