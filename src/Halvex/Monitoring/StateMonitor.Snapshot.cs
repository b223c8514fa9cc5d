using Halvex.Helpers;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace StateMonitoring;

// Describes the whole state in two trees. One contains the values, the other the services and how often they were used.
partial class StateMonitor
{
    /// <summary>Sends a snapshot of the state, unless the login or another snapshot is still on its way.</summary>
    public void SendState()
    {
        if (_client == null || Sender == null || Tree == null || Mapper == null || _client.IsChannelBusy(Channel)) return;
        Sender.SendFullStateUpdate(new() { Nodes = [CreateVuzTreeNode(), CreateVuzMappingNode()] });
    }

    public StateNode CreateVuzTreeNode()
    {
        var root = new StateNode { Name = "VuzTree", Text = "VuzTree", Icon = "*CoreIcon|Node" };
        if (Tree != null) CollectChildren(Tree.RootNode, root, isSecret: false, depth: 1);
        return root;
    }

    /// <summary>Describes a node of the tree and everything below it.</summary>
    public void CollectVuzTreeNode(VuzNode node, StateNode target) =>
        Collect(node, target, isSecret: node.Path is { } path && IsSecret(path), depth: 1);

    static void Collect(VuzNode node, StateNode target, bool isSecret, int depth)
    {
        target.Name = "Vuz";
        target.Text = node.LocalPath.ToString();
        target.Info = $"@{node.ListenerCount} #{node.Counter}";
        target.Icon = node.IsTerminal ? "*CoreIcon|Value" : "*CoreIcon|Folder";
        try
        {
            target.Preview = isSecret ? "***" : node.GetBreifString().Limit(StateNode.MaxTextLength);
            if (node is { IsTerminal: true, IsAction: true }) target.Icon = "*CoreIcon|Action";
        }
        catch (Exception e)
        {
            target.Preview = $"({e.GetType().Name}: {e.Message})".Limit(StateNode.MaxTextLength);
            target.Status = "Error";
        }
        if (depth < StateNode.MaxDepth) CollectChildren(node, target, isSecret, depth + 1);
    }

    static void CollectChildren(VuzNode node, StateNode target, bool isSecret, int depth)
    {
        // This needs a copy, because a getter can change the tree.
        foreach (var child in node.ChildNodes.ToArray())
        {
            var item = new StateNode();
            var hides = isSecret || IsSecretField(node, child.LocalPath) || (depth == 1 && child.LocalPath.Key == SecretBranch);
            Collect(child, item, hides, depth);
            target.ChildNodes.Add(item);
        }
        Sort(target);
    }

    public StateNode CreateVuzMappingNode()
    {
        var root = new StateNode { Name = "VuzMapping", Text = "VuzMapping", Icon = "*CoreIcon|Mapping" };
        if (Mapper == null) return root;
        Add("Object", "*CoreIcon|Object", Mapper.ObjectTypes);
        Add("Handler", "*CoreIcon|Command", Mapper.HandlerTypes);
        Add("Producer", "*CoreIcon|Produce", Mapper.ProducerTypes);
        Add("Assembler", "*CoreIcon|Produce", Mapper.AssemblerTypes);
        Add("Mediator", "*CoreIcon|Mediator", Mapper.MediatorTypes);
        var disabled = Add("Disabled", "*CoreIcon|Remove", []);
        disabled.ChildNodes.AddRange(Mapper.DisabledTypes.Select(type => new StateNode { Text = ShortName(type) }));
        Sort(disabled);
        return root;

        StateNode Add(string label, string icon, IEnumerable<VuzMappingCollection> collections)
        {
            var group = new StateNode { Name = label, Text = label, Icon = icon };
            CollectMapping(group, collections, icon);
            root.ChildNodes.Add(group);
            return group;
        }
    }

    /// <summary>Describes the registrations of all types that have any.</summary>
    public static void CollectMapping(StateNode group, IEnumerable<VuzMappingCollection> collections, string icon)
    {
        foreach (var collection in collections)
        {
            VuzMappingInfo[] infos = [.. collection.Infos];
            if (infos.Length == 0) continue;
            var type = new StateNode
            {
                Name = "Type",
                Text = ShortName(collection.RequestType),
                Preview = $"[{infos.Length} items]",
                Info = $"#{infos.Sum(info => info.Counter)}({infos.Sum(info => info.NewCounter)})",
                Icon = icon,
                ChildNodes = [.. infos.Select(OfMapping)],
            };
            Sort(type);
            group.ChildNodes.Add(type);
        }
        Sort(group);
    }

    static StateNode OfMapping(VuzMappingInfo info) => new()
    {
        Name = "Info",
        Text = info.ToString(),
        Preview = info.MappingMode.ToString(),
        Info = $"#{info.Counter}({info.NewCounter})",
        ChildNodes = [.. info.ResolvedNames.OrderBy(record => record.Name, StringComparer.CurrentCulture).Select(OfName)],
    };

    static StateNode OfName(VuzNameRecord record) => new()
    {
        Name = "Name",
        Text = record.Name,
        Preview = record.CounterFailed == 0 ? $"{record.CounterSuccess}" : $"{record.CounterSuccess} (failed:{record.CounterFailed})",
        Icon = "*CoreIcon|Input",
        Status = record.CounterFailed == 0 ? "Normal" : "Error",
    };

    static void Sort(StateNode node) =>
        node.ChildNodes = [.. node.ChildNodes.OrderBy(child => child.Text, StringComparer.CurrentCulture)];

    static string ShortName(Type type) => TypeDescribeHelper.GetTypeCSCodeName(type, shortName: true);
}
