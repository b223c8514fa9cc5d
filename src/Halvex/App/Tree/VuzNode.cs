namespace Halvex.Vuz.VirtualDom;

/// <summary>A node of a tree. It has a value or a getter and setter, and can have child nodes.</summary>
public sealed partial class VuzNode
{
    static readonly ResettableValue<bool> _setNullWhenEmpty = new();

    OrderedDictionary<PathItem, VuzNode>? _childNodes;
    VuzTree? _model;
    VuzNode? _parent;
    VuzNodeListenerSet? _listener;
    object? _data;
    ComputedData? _computed;

    public VuzNode(PathItem localPath) => LocalPath = localPath;

    internal VuzNode(VuzTree model) : this(PathItem.Empty)
    {
        _model = model;
        Path = VuzPath.Empty;
    }

    /// <summary>
    /// Whether a node releases its table of child nodes when the table is empty. This saves memory in trees that grow
    /// and shrink a lot.
    /// </summary>
    public static bool SetNullWhenEmtpy { get => _setNullWhenEmpty.Value; set => _setNullWhenEmpty.Value = value; }

    /// <summary>The last part of the path.</summary>
    public PathItem LocalPath { get; }

    /// <summary>The full path, or null if the node doesn't belong to a tree.</summary>
    public VuzPath? Path { get; private set; }

    public IReadOnlyCollection<VuzNode> ChildNodes => _childNodes == null ? [] : _childNodes.Values;
    public bool IsTerminal => _childNodes is not { Count: > 0 };
    public bool IsAction => GetData() is Action or Action<ActionArguments>;
    public bool IsComputedData => _computed != null;

    /// <summary>How often a value was stored, or a getter and setter installed or removed.</summary>
    public int Counter { get; private set; }

    public int ListenerCount => _listener?.ListenerCount ?? 0;

    public VuzNode? GetNode(PathItem item) => _childNodes?.GetValueOrDefault(item);

    public VuzNode EnsureNode(PathItem item)
    {
        if (GetNode(item) is { } found) return found;
        var node = new VuzNode(item);
        AddChild(node);
        return node;
    }

    /// <summary>Adds a child node in place of any other with the same local path. The node is removed from its previous parent.</summary>
    public void AddChild(VuzNode node)
    {
        ArgumentNullException.ThrowIfNull(node);
        if (node == this) throw new InvalidOperationException("A node can't be its own child.");
        node._parent?.RemoveChild(node);

        _childNodes ??= [];
        if (_childNodes.TryGetValue(node.LocalPath, out var replaced)) replaced._parent = null;
        _childNodes[node.LocalPath] = node;
        node._parent = this;
        node._model = _model;
        node.Path = Path?.Append(node.LocalPath);
        node._listener = node.Path == null ? null : _model?.GetListener(node.Path);
    }

    public bool RemoveChild(VuzNode? node)
    {
        if (node == null || GetNode(node.LocalPath) != node) return false;
        _childNodes!.Remove(node.LocalPath);
        if (_childNodes.Count == 0 && SetNullWhenEmtpy) _childNodes = null;
        node._parent = null;
        node._model = null;
        node.Path = null;
        node._listener = null;
        return true;
    }

    internal void Attach(VuzNodeListenerSet listener) => _listener = listener;

    internal int RemoveListenersByTagDeep(string? tag)
    {
        var count = _listener?.RemoveByTag(tag) ?? 0;
        foreach (var child in ChildNodes) count += child.RemoveListenersByTagDeep(tag);
        return count;
    }

    public override string ToString() => _parent == null ? LocalPath.ToString() : _parent + "." + LocalPath;
}
