namespace Tavrik;

/// <summary>Where a server listens, and the address of the resources that belong to it.</summary>
/// <param name="IP">An address in numbers: names aren't looked up.</param>
public sealed record ServerEndPoint(string IP, int Port, string DefaultResourceUrl = "")
{
    public override string ToString() => FormattableString.Invariant($"{IP}:{Port} {DefaultResourceUrl}");
}
