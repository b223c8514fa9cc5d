namespace Tavrik;

/// <summary>The address of a server, and the address from which its resources are downloaded.</summary>
/// <param name="IP">A numeric address. Host names aren't resolved.</param>
public sealed record ServerEndPoint(string IP, int Port, string DefaultResourceUrl = "")
{
    public override string ToString() => $"{IP}:{Port} {DefaultResourceUrl}";
}
