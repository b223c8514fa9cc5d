/*
 * Renders values as nodes with a text, a preview and other attributes. WriteObjectInfo turns a
 * registered record into JSON and passes it to WriteJsonInfo, which picks the method for an
 * object, an array or a single value. Objects and arrays send their children through WriteEntry
 * back to WriteJsonInfo, so the recursion follows the depth of the JSON.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Halvex.Json;
using Halvex.NodeQuery;

namespace Halvex;

/// <summary>Writes the nodes of a tree for inspection.</summary>
public static class InfoNodeExtensions
{
    /// <summary>Writes a node without its empty attributes. The action writes the child nodes.</summary>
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
            // Normal is left out like an empty attribute, so a node without a status is a normal
            // one.
            Set("status", status == TextStatus.Normal ? null : status.ToString());
            Set("icon", icon);
            action?.Invoke(node);

            void Set(string attribute, string? value)
            {
                if (!string.IsNullOrEmpty(value)) node.SetAttribute(attribute, value);
            }
        });
    }

    /// <summary>
    /// The explicit null for the preview selects the longer overload. Without it, this method would
    /// call itself endlessly.
    /// </summary>
    public static void WriteInfo(this INodeWriter writer, string name, string? text, Action<INodeWriter> action) =>
        writer.WriteInfo(name, text, null, action: action);

    /// <summary>Describes a value. The description of a registered record contains all fields, but shows secret ones as "***".</summary>
    public static void WriteObjectInfo(this INodeWriter writer, object? value, string name)
    {
        // Null, strings and values of unregistered types have no fields to list, so they become a
        // single node with a preview.
        if (value is null or string || ObjectType.GetClassTypeInfo(value.GetType()) == null)
        {
            writer.WriteInfo(name, name, PreviewOf(value));
            return;
        }
        // HidesSecrets has to be set before the record is written, because the nodes are built
        // from the finished JSON.
        var json = new JsonDataWriter { HidesSecrets = true };
        ObjectType.WriteObject(json, value);
        writer.WriteJsonInfo(json.Value, name);
    }

    public static void WriteJsonInfo(this INodeWriter writer, JsonNode? value, string? name)
    {
        name = NameOf(name);
        // A JSON null arrives here as a null reference and takes the last branch, with the preview
        // "null".
        if (value is JsonObject obj) writer.WriteJsonObject(obj, name);
        else if (value is JsonArray array) writer.WriteJsonArray(array, name);
        else writer.WriteInfo(name, name, PreviewOf(value), icon: "*CoreIcon|Value");
    }

    /// <summary>Describes an object by its "@text", or else by its "@type". Records within other records have neither.</summary>
    public static void WriteJsonObject(this INodeWriter writer, JsonObject obj, string? name)
    {
        name = NameOf(name);
        writer.WriteInfo(name, name, (obj["@text"] ?? obj["@type"])?.ToString(), icon: "*CoreIcon|Structure", action: node =>
        {
            // Both keys describe the record itself and aren't fields. A key can be an empty text,
            // which NameOf replaces.
            foreach (var (key, value) in obj)
                if (key is not ("@type" or "@text")) node.WriteEntry(value, NameOf(key));
        });
    }

    public static void WriteJsonArray(this INodeWriter writer, JsonArray array, string? name)
    {
        name = NameOf(name);
        writer.WriteInfo(name, name, $"[{array.Count} items]", icon: "*CoreIcon|Array", action: node =>
        {
            for (var i = 0; i < array.Count; i++) node.WriteEntry(array[i], $"[{i}]");
        });
    }

    // If an entry fails, the remaining entries are still written.
    static void WriteEntry(this INodeWriter writer, JsonNode? value, string name)
    {
        // Each level has its own handler, so a failure deep in the tree is caught at the innermost
        // entry and its siblings and parents go on.
        try
        {
            writer.WriteJsonInfo(value, name);
        }
        catch (Exception)
        {
            writer.WriteInfo(name, name, "Error", status: TextStatus.Error, icon: "*CoreIcon|Value");
        }
    }

    static string NameOf(string? name) => string.IsNullOrEmpty(name) ? "node" : name;

    /// <summary>
    /// Quotes tell texts from other values: the text 5 gives "5" with quotes, the number 5 gives it
    /// without, and a null differs from the text "null" in the same way.
    /// </summary>
    static string PreviewOf(object? value) => value switch
    {
        null => "null",
        string text => $"\"{text}\"",
        JsonValue json when json.TryGetValue(out string? text) => $"\"{text}\"",
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };
}
