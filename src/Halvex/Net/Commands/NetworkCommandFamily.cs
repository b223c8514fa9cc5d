using Halvex.NodeQuery;

namespace Halvex.Networking;

/// <summary>
/// The commands of a protocol, and the versions of the protocol that they support. Register all of them before the first request.
/// </summary>
public class NetworkCommandFamily : Object, IInfoNode
{
    readonly string _key;
    readonly string? _name;
    readonly OrderedDictionary<NetworkCommand, bool> _commands = [];
    readonly OrderedDictionary<string, bool> _versions = [];

    public NetworkCommandFamily(string? key = null, string? name = null)
    {
        _key = key ?? GetType().FullName!;
        _name = name ?? GetType().FullName;
    }

    public IEnumerable<NetworkCommand> Commands => _commands.Keys.Pass();
    public IEnumerable<string> Versions => _versions.Count == 0 ? ["0"] : _versions.Keys.Pass();

    public override string? GetName() => _name;

    public void RegisterCommand(NetworkCommand command)
    {
        ArgumentNullException.ThrowIfNull(command);
        _commands.TryAdd(command, true);
    }

    public void RegisterVersion(string? version) => _versions.TryAdd(string.IsNullOrEmpty(version) ? "0" : version, true);

    public void WriteInfo(INodeWriter writer) => writer.WriteInfo("NetworkCommandFamily", _key, icon: "*CoreIcon|Family", action: node =>
    {
        foreach (var command in _commands.Keys) command.WriteInfo(node);
    });
}
