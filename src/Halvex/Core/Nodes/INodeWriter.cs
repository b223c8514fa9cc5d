namespace Halvex.NodeQuery;

/// <summary>Writes a tree of named nodes, in any format. Each node has a text as its value, attributes and child nodes.</summary>
public interface INodeWriter
{
    /// <summary>Adds a child node, which is then written by the action.</summary>
    void AddElement(string name, Action<INodeWriter> action);

    void SetValue(string? value);
    void SetAttribute(string name, object? valueToString);
}

/// <summary>A writer that discards everything.</summary>
public sealed class EmptyNodeWriter : INodeWriter
{
    public static readonly EmptyNodeWriter Empty = new();

    public void AddElement(string name, Action<INodeWriter> action) { }
    public void SetValue(string? value) { }
    public void SetAttribute(string name, object? valueToString) { }
}
