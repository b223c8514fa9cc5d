namespace Halvex.Vuz.VirtualDom;

/// <summary>
/// A tree for state and messages at dotted paths. Values are stored and sent to listeners, actions are only sent. Can
/// only be used on the main thread; other threads call the methods that end with "Queued".
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed partial class VuzTree : Object
{
    /// <summary>The tree that the whole application shares.</summary>
    public static readonly VuzTree Global = new(isGlobal: true);

    readonly bool _isGlobal;
    readonly Dictionary<VuzPath, VuzNodeListenerSet> _listeners = [];
    Action? _firstWrites;

    public VuzTree() => RootNode = new(this);

    VuzTree(bool isGlobal) : this()
    {
        _isGlobal = isGlobal;
        ProcessState.OnReset(ResetGlobalTree);
    }

    /// <summary>Raised before a value is written.</summary>
    public event EventHandler<VuzPathValueEventArgs>? PathSet;

    /// <summary>Raised before a getter and setter are installed or removed.</summary>
    public event EventHandler<VuzPathEventArgs>? PathSetComputed;

    /// <summary>Raised before a value is sent to the listeners again.</summary>
    public event EventHandler<VuzPathEventArgs>? PathUpdate;

    /// <summary>Raised before a value is read.</summary>
    public event EventHandler<VuzPathEventArgs>? PathGet;

    /// <summary>Raised before an action is invoked.</summary>
    public event EventHandler<VuzPathValueEventArgs>? PathDoAction;

    public VuzNode RootNode { get; private set; }

    public override string? GetName() => _isGlobal ? "Global VuzTree" : base.GetName();

    /// <summary>Returns the node at a path, or null if there is none.</summary>
    public VuzNode? GetNode(VuzPath path)
    {
        ArgumentNullException.ThrowIfNull(path);
        var node = RootNode;
        for (var i = 0; i < path.Count && node != null; i++) node = node.GetNode(path[i]);
        return node;
    }

    VuzNode EnsureNode(VuzPath path)
    {
        var node = RootNode;
        for (var i = 0; i < path.Count; i++) node = node.EnsureNode(path[i]);
        return node;
    }

    /// <summary>
    /// Runs the first write of a property. Properties of the global tree are stored in static fields, so a reset has to
    /// run these writes again.
    /// </summary>
    internal void AddFirstWrite(Action start)
    {
        start();
        if (_isGlobal) _firstWrites += start;
    }

    internal void RemoveFirstWrite(Action start) => _firstWrites -= start;

    void ResetGlobalTree()
    {
        RootNode = new(this);
        _listeners.Clear();
        PathSet = null;
        PathSetComputed = null;
        PathUpdate = null;
        PathGet = null;
        PathDoAction = null;
        _firstWrites?.Invoke();
    }
}
