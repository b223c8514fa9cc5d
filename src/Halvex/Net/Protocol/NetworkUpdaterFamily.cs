/*
 * Collects updaters by name and passes each received message to the one whose name equals the
 * message's key. Updaters are registered first, as objects or as plain callbacks that get wrapped
 * in one. ExecuteUpdater then does a single lookup per message.
 */
using Halvex.NodeQuery;

namespace Halvex.Networking;

/// <summary>The updaters of a protocol, which a client registers together.</summary>
public class NetworkUpdaterFamily : Object, IInfoNode, IExchangableObject
{
    readonly string _key;
    readonly string _name;
    /// <summary>
    /// NetworkUpdater&lt;T&gt; uses the full name of T as its name by default, so keys must be full
    /// type names to match. Enumeration follows the order of registration.
    /// </summary>
    readonly OrderedDictionary<string, NetworkUpdater> _updaters = [];

    public NetworkUpdaterFamily(string? key = null, string? name = null, string version = "0")
    {
        // GetType is the derived class, so each subclass gets its own default.
        _key = key ?? GetType().FullName!;
        _name = name ?? GetType().FullName!;
        Version = version;
    }

    public string Version { get; }
    public IEnumerable<NetworkUpdater> Updaters => _updaters.Values.Pass();

    public override string GetName() => _name;

    /// <summary>Adds an updater. Each type of message can only have one.</summary>
    public void RegisterUpdater(NetworkUpdater updater)
    {
        ArgumentNullException.ThrowIfNull(updater);
        // Throws if the name is already taken.
        _updaters.Add(updater.GetName()!, updater);
    }

    /// <summary>Adds an updater that only needs the message.</summary>
    protected void RegisterUpdater<T>(Action<T> update) where T : class => RegisterUpdater(new MessageUpdater<T>(update));

    public void ExecuteUpdater(NetworkClient client, object? request, INetworkInfo resultInfo)
    {
        // Messages without a key or a matching updater are skipped silently.
        if (resultInfo.Key != null && _updaters.TryGetValue(resultInfo.Key, out var updater))
            updater.ExecuteUpdater(client, request, resultInfo);
    }

    public virtual void ExchangeProperty(IExchange exchange)
    {
        foreach (var (name, updater) in _updaters) exchange.Exchange(name, updater);
    }

    public virtual void WriteInfo(INodeWriter writer) => writer.WriteInfo("NetworkUpdaterFamily", _key, icon: "*CoreIcon|Family");

    sealed class MessageUpdater<T>(Action<T> update) : NetworkUpdater<T> where T : class
    {
        public override void Execute(NetworkClient client, object? request, T result, INetworkInfo info) => update(result);
    }
}
