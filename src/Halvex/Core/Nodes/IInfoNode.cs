using Halvex.NodeQuery;

namespace Halvex;

/// <summary>Something that describes itself to an inspection tree.</summary>
public interface IInfoNode
{
    void WriteInfo(INodeWriter writer);
}

/// <summary>How an inspection tree shows a node.</summary>
public enum TextStatus
{
    Normal, Reference, FileReference, EnumReference, Disabled, Anonymous, Import, Tag, UserCode, ResourceUse, Comment, Info, Warning, Error
}

/// <summary>Writes the nodes of an inspection tree.</summary>
public static class InfoNodeExtensions
{
    /// <summary>One node, with the attributes that have content; the action writes its children.</summary>
    public static void WriteInfo(this INodeWriter writer, string name, string? text, string? preview = null, string? info = null,
        TextStatus status = TextStatus.Normal, string? icon = null, Action<INodeWriter>? action = null)
    {
        ArgumentNullException.ThrowIfNull(writer);
        ArgumentNullException.ThrowIfNull(name);
        writer.AddElement(name, node =>
        {
            Set("text", text);
            Set("preview", preview);
            Set("info", info);
            Set("status", status == TextStatus.Normal ? null : status.ToString());
            Set("icon", icon);
            action?.Invoke(node);

            void Set(string attribute, string? value)
            {
                if (!string.IsNullOrEmpty(value)) node.SetAttribute(attribute, value);
            }
        });
    }

    public static void WriteInfo(this INodeWriter writer, string name, string? text, Action<INodeWriter> action) =>
        writer.WriteInfo(name, text, null, action: action);
}
