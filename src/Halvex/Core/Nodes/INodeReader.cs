namespace Halvex.NodeQuery;

/// <summary>Reads a tree of named nodes, whatever its format: each has a value, attributes and children.</summary>
public interface INodeReader
{
    /// <summary>False only for the reader that stands for a missing node.</summary>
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

/// <summary>Stands for a missing node: whatever is looked up below it is missing too.</summary>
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
