namespace Halvex.NodeQuery;

/// <summary>Builds a tree of nodes in memory.</summary>
public sealed class RawNodeWriter : INodeWriter
{
    public RawNodeWriter(string rootName) : this(new RawNode(rootName)) { }

    public RawNodeWriter(RawNode rootNode)
    {
        ArgumentNullException.ThrowIfNull(rootNode);
        Result = rootNode;
    }

    /// <summary>The node that is being written. After all elements are written, this is the root.</summary>
    public RawNode Result { get; private set; }

    public void AddElement(string name, Action<INodeWriter> action)
    {
        var parent = Result;
        Result = parent.AddNode(name);
        try
        {
            action(this);
        }
        finally
        {
            Result = parent;
        }
    }

    public void SetValue(string? value) => Result.NodeValue = value;
    public void SetAttribute(string name, object? valueToString) => Result.SetAttribute(name, valueToString);
}
