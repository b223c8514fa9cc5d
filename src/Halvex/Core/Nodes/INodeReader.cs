namespace Halvex.NodeQuery;

/// <summary>A node of a tree that is being read, in any format. It has a name, a value, attributes and child nodes.</summary>
public interface INodeReader
{
    /// <summary>Whether the node exists. Only <see cref="EmptyNodeReader"/> returns false.</summary>
    bool Exist { get; }

    string? NodeName { get; }
    int ChildCount { get; }
    string? NodeValue { get; }
    INodeReader Node(int index);
    INodeReader Node(string name);
    IEnumerable<INodeReader> Nodes(string name);
    IEnumerable<INodeReader> Nodes();
    IEnumerable<string?> NodeNames { get; }
    IEnumerable<KeyValuePair<string, string?>> Attributes { get; }
    string? GetAttribute(string name);
}

/// <summary>Stands for a missing node. All nodes below it are missing, too.</summary>
public sealed class EmptyNodeReader : INodeReader
{
    public static readonly EmptyNodeReader Empty = new();

    public bool Exist => false;
    public string NodeName => "";
    public int ChildCount => 0;
    public string NodeValue => "";
    public INodeReader Node(int index) => this;
    public INodeReader Node(string name) => this;
    public IEnumerable<INodeReader> Nodes(string name) => [];
    public IEnumerable<INodeReader> Nodes() => [];
    public IEnumerable<string?> NodeNames => [];
    public IEnumerable<KeyValuePair<string, string?>> Attributes => [];
    public string GetAttribute(string name) => "";
    public override string ToString() => "";
}
