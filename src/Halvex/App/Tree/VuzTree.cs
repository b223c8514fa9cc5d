namespace Halvex.Vuz.VirtualDom;

/// <summary>
/// State and messages at dotted paths: values, which are stored and sent to listeners, and actions, which are only sent.
/// Belongs to the main thread; other threads use the queued forms.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed partial class VuzTree : Object
{
    /// <summary>The application's shared state and message bus.</summary>
    public static readonly VuzTree Global = new(isGlobal: true);

    readonly bool _isGlobal;
    readonly Dictionary<VuzPath, VuzNodeListenerSet> _listeners = [];
    Action? _starts;

    public VuzTree() => RootNode = new(this);

    VuzTree(bool isGlobal) : this()
    {
        _isGlobal = isGlobal;
        ProcessState.OnReset(StartOver);
    }

    /// <summary>Before a value is written.</summary>
    public event EventHandler<VuzPathValueEventArgs>? PathSet;

    /// <summary>Before a getter and setter are installed or removed.</summary>
    public event EventHandler<VuzPathEventArgs>? PathSetComputed;

    /// <summary>Before a value is sent again.</summary>
    public event EventHandler<VuzPathEventArgs>? PathUpdate;

    /// <summary>Before a value is read.</summary>
    public event EventHandler<VuzPathEventArgs>? PathGet;

    /// <summary>Before an action is sent.</summary>
    public event EventHandler<VuzPathValueEventArgs>? PathDoAction;

    public VuzNode RootNode { get; private set; }

    public override string? GetName() => _isGlobal ? "Global VuzTree" : base.GetName();

    /// <summary>The node at a path, if there is one.</summary>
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

    /// <summary>Runs the first write of a property. Those of the global tree live in static fields, so a reset runs it again.</summary>
    internal void Start(Action start)
    {
        start();
        if (_isGlobal) _starts += start;
    }

    internal void Forget(Action start) => _starts -= start;

    void StartOver()
    {
        RootNode = new(this);
        _listeners.Clear();
        PathSet = null;
        PathSetComputed = null;
        PathUpdate = null;
        PathGet = null;
        PathDoAction = null;
        _starts?.Invoke();
    }
}
