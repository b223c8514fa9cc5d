using Halvex;
using Halvex.Helpers;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace StateMonitoring;

// Adds changes of the state and the use of services to the network log.
partial class StateMonitor
{
    // Logins write passwords and tickets to this part of the tree. They are plain texts, so no record marks them as secret.
    const string SecretBranch = "Account";

    readonly HashSet<VuzPath> _disabledPaths = [];

    public void AddDisabledPath(VuzPath path) => _disabledPaths.Add(path);

    IDisposable Watch(VuzTree tree)
    {
        tree.PathSet += OnSet;
        tree.PathUpdate += OnUpdate;
        tree.PathDoAction += OnDoAction;
        return new DisposableAction(() =>
        {
            tree.PathSet -= OnSet;
            tree.PathUpdate -= OnUpdate;
            tree.PathDoAction -= OnDoAction;
        });

        void OnSet(object? sender, VuzPathValueEventArgs e) => LogPath("Vuz.Set", e.Path, e.Value);
        void OnUpdate(object? sender, VuzPathEventArgs e) => LogPath("Vuz.Update", e.Path, null);
        void OnDoAction(object? sender, VuzPathValueEventArgs e) => LogPath("Vuz.DoAction", e.Path, e.Value);
    }

    IDisposable Watch(VuzMapper mapper)
    {
        mapper.HandlerResolved += OnHandler;
        mapper.ProducerResolved += OnProducer;
        mapper.AssemblerResolved += OnAssembler;
        return new DisposableAction(() =>
        {
            mapper.HandlerResolved -= OnHandler;
            mapper.ProducerResolved -= OnProducer;
            mapper.AssemblerResolved -= OnAssembler;
        });

        void OnHandler(object? sender, VuzMapperEventArgs e) => LogService("Mapper.Handler", e);
        void OnProducer(object? sender, VuzMapperEventArgs e) => LogService("Mapper.Producer", e);
        void OnAssembler(object? sender, VuzMapperEventArgs e) => LogService("Mapper.Assembler", e);
    }

    void LogPath(string what, VuzPath path, object? value)
    {
        if (LogVuzEnabled && !_disabledPaths.Contains(path)) LogChange(what, path.ToString(), IsSecret(path) ? "***" : value);
    }

    void LogService(string what, VuzMapperEventArgs e)
    {
        if (LogVuzEnabled)
            LogChange(what, TypeDescribeHelper.GetTypeCSCodeName(e.RequestType), TypeDescribeHelper.GetTypeCSCodeName(e.ResolvedType));
    }

    void LogChange(string what, string where, object? value) =>
        AddNetworkLog(LogMessageType.Debug, NetworkDirection.None, what, where, value);

    /// <summary>Whether a path is in the secret branch or belongs to a secret field of a record.</summary>
    bool IsSecret(VuzPath path)
    {
        if (path.Count == 0) return false;
        if (path[0].Key == SecretBranch) return true;
        var node = Tree?.RootNode;
        for (var i = 0; i < path.Count && node != null; i++)
        {
            if (IsSecretField(node, path[i])) return true;
            node = node.GetNode(path[i]);
        }
        return false;
    }

    static bool IsSecretField(VuzNode node, PathItem child) =>
        !node.IsComputedData && node.GetData() is { } record && child.Key is { } name
        && ObjectType.GetClassTypeInfo(record.GetType())?.SecretFields.Contains(name) == true;
}
