namespace Halvex.NodeQuery;

/// <summary>Builds a tree of named nodes, each with a text value and text attributes.</summary>
public interface INodeWriter
{
    /// <summary>Appends a child, in which the action writes.</summary>
    void AddElement(string name, Action<INodeWriter> action);

    void SetValue(string? value);
    void SetAttribute(string name, object? valueToString);
}

/// <summary>Writes nothing.</summary>
public sealed class EmptyNodeWriter : INodeWriter
{
    public static readonly EmptyNodeWriter Empty = new();

    public void AddElement(string name, Action<INodeWriter> action) { }
    public void SetValue(string? value) { }
    public void SetAttribute(string name, object? valueToString) { }
}
