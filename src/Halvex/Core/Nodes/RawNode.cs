namespace Halvex.NodeQuery;

/// <summary>A tree of nodes in memory.</summary>
public sealed partial class RawNode : INodeReader, IEquatable<RawNode>
{
    readonly List<RawNode> _childNodes = [];
    readonly OrderedDictionary<string, string?> _attributes = [];

    public RawNode() { }

    public RawNode(string? nodeName, string? nodeValue = null)
    {
        NodeName = nodeName;
        NodeValue = nodeValue;
    }

    /// <summary>The node to which this one was added, or null. The child nodes of a copy have no parent.</summary>
    public RawNode? Parent { get; private set; }

    public string? NodeName { get; set; }
    public string? NodeValue { get; set; }

    public bool Exist => true;
    public int ChildCount => _childNodes.Count;
    public int AttributeCount => _attributes.Count;

    public INodeReader Node(int index) => (INodeReader?)this[index] ?? EmptyNodeReader.Empty;
    public INodeReader Node(string name) => Nodes(name).FirstOrDefault(EmptyNodeReader.Empty);
    public IEnumerable<INodeReader> Nodes(string name) => _childNodes.Where(node => node.NodeName == name);
    public IEnumerable<INodeReader> Nodes() => _childNodes.Pass();
    public IEnumerable<string?> NodeNames => _childNodes.Select(node => node.NodeName);
    public IEnumerable<KeyValuePair<string, string?>> Attributes => _attributes.Pass();
    public string? GetAttribute(string name) => _attributes.GetValueOrDefault(name);

    /// <summary>
    /// Returns the child node at a position, or null. Setting it replaces the old node, and fills missing positions in
    /// front of it with nodes that are named "Item".
    /// </summary>
    public RawNode? this[int index]
    {
        get => index >= 0 && index < _childNodes.Count ? _childNodes[index] : null;
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            ArgumentOutOfRangeException.ThrowIfNegative(index);
            value.Parent?.RemoveNode(value);
            while (_childNodes.Count <= index) AddNode("Item");
            _childNodes[index].Parent = null;
            _childNodes[index] = value;
            value.Parent = this;
        }
    }

    /// <summary>Appends a node and removes it from its previous parent. If it already is a child of this node, nothing happens.</summary>
    public void AddNode(RawNode node)
    {
        ArgumentNullException.ThrowIfNull(node);
        if (node.Parent == this) return;
        node.Parent?.RemoveNode(node);
        node.Parent = this;
        _childNodes.Add(node);
    }

    public RawNode AddNode(string? nodeName)
    {
        var node = new RawNode(nodeName);
        AddNode(node);
        return node;
    }

    public bool RemoveNode(RawNode node)
    {
        var index = _childNodes.FindIndex(child => ReferenceEquals(child, node));
        if (index < 0) return false;
        _childNodes.RemoveAt(index);
        node.Parent = null;
        return true;
    }

    public int RemoveAll(string nodeName) => _childNodes.RemoveAll(node =>
    {
        if (node.NodeName != nodeName) return false;
        node.Parent = null;
        return true;
    });

    public void SetAttribute(string? name, string? value)
    {
        if (!string.IsNullOrEmpty(name)) _attributes[name] = value;
    }

    /// <summary>Sets an attribute to the value as a text. Null removes the attribute.</summary>
    public void SetAttribute(string? name, object? objectToString)
    {
        if (objectToString == null) UnsetAttribute(name);
        else SetAttribute(name, Convert.ToString(objectToString, System.Globalization.CultureInfo.InvariantCulture));
    }

    public void UnsetAttribute(string? name)
    {
        if (!string.IsNullOrEmpty(name)) _attributes.Remove(name);
    }

    /// <summary>Removes all attributes and child nodes, and also clears the removed nodes. The name and the value are kept.</summary>
    public void Clear()
    {
        foreach (var node in _childNodes)
        {
            node.Parent = null;
            node.Clear();
        }
        _childNodes.Clear();
        _attributes.Clear();
    }

    /// <summary>Replaces this node's content by a copy of the reader's node.</summary>
    public void Read(INodeReader reader)
    {
        ArgumentNullException.ThrowIfNull(reader);
        Clear();
        CopyFrom(reader);
    }

    public static RawNode FromReader(INodeReader? reader)
    {
        var node = new RawNode();
        if (reader != null) node.Read(reader);
        return node;
    }

    public void ClonePropertyFrom(RawNode? other)
    {
        if (other == null || Equals(other)) return;
        _childNodes.Clear();
        _attributes.Clear();
        CopyFrom(other);
    }

    public RawNode Clone()
    {
        var node = new RawNode();
        node.ClonePropertyFrom(this);
        return node;
    }

    /// <summary>
    /// Whether both nodes have the same content. The order of attributes doesn't matter.
    /// <see cref="object.Equals(object)"/> compares references instead.
    /// </summary>
    public bool Equals(RawNode? other)
    {
        if (other == null) return false;
        if (ReferenceEquals(this, other)) return true;
        return NodeName == other.NodeName && NodeValue == other.NodeValue
            && _childNodes.Count == other._childNodes.Count && _attributes.Count == other._attributes.Count
            && _childNodes.Zip(other._childNodes).All(pair => pair.First.Equals(pair.Second))
            && _attributes.All(attribute => other._attributes.TryGetValue(attribute.Key, out var value) && value == attribute.Value);
    }

    public override bool Equals(object? obj) => ReferenceEquals(this, obj);
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
    public override string ToString() => string.IsNullOrEmpty(NodeName) ? typeof(RawNode).FullName! : NodeName;

    void CopyFrom(INodeReader reader)
    {
        NodeName = reader.NodeName;
        NodeValue = reader.NodeValue;
        foreach (var (name, value) in reader.Attributes) _attributes[name] = value;
        foreach (var child in reader.Nodes())
        {
            var copy = new RawNode();
            copy.CopyFrom(child);
            _childNodes.Add(copy);
        }
    }
}
