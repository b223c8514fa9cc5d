using System.Globalization;
using System.Text.Json.Nodes;
using Halvex;
using Halvex.Helpers;
using Halvex.Json;

namespace StateMonitoring;

/// <summary>A node of a tree in the monitor. It describes a value with all of its fields, or a part of the application's state.</summary>
[Record("1bdabf36-497e-474c-905b-6311cb211258")]
public partial class StateNode
{
    internal const int MaxTextLength = 300;

    /// <summary>The maximum depth of a tree. Deeper nodes are left out, because a packet can contain at most 100 nested records.</summary>
    internal const int MaxDepth = 90;

    /// <summary>The kind of node, such as "Type".</summary>
    public string? Name;

    public string? Text;

    /// <summary>A short value or count.</summary>
    public string? Preview;

    /// <summary>Counters, such as the number of changes.</summary>
    public string? Info;

    public string? Status;
    public string? Icon;
    public List<StateNode> ChildNodes = [];

    /// <summary>
    /// Describes the current content of a value. The description of a record contains all fields, but shows secret ones as "***".
    /// </summary>
    public static StateNode FromObject(object? value) => value switch
    {
        null or JsonNode => OfJson((JsonNode?)value, 0),
        string text => OfText(text),
        _ when value.GetType().IsPrimitive || ObjectType.GetTypeInfo(value.GetType()) == null => OfValue(TextOf(value)),
        _ => OfRecord(value),
    };

    static StateNode OfRecord(object record)
    {
        var text = TextOf(record);
        try
        {
            var writer = new JsonDataWriter { HidesSecrets = true };
            ObjectType.WriteObject(writer, record);
            var node = OfJson(writer.Value, 0);
            node.Text = "{" + text + "}";
            return node;
        }
        catch (Exception)
        {
            // Types that are only registered by name can't be written.
            return OfValue(text);
        }
    }

    static StateNode OfJson(JsonNode? json, int depth) => json switch
    {
        null => OfValue("null"),
        JsonObject fields => new()
        {
            Text = "{...}", Icon = "*CoreIcon|Object", ChildNodes = Below(depth, fields, field => OfField(field, depth + 1)),
        },
        JsonArray items => new()
        {
            Text = $"[{items.Count}]", Icon = "*CoreIcon|Array", ChildNodes = Below(depth, items, item => OfJson(item, depth + 1)),
        },
        JsonValue value when value.TryGetValue(out string? text) => OfText(text),
        _ => OfValue(json.ToString()),
    };

    static StateNode OfField(KeyValuePair<string, JsonNode?> field, int depth)
    {
        var node = OfJson(field.Value, depth);
        node.Text = $"{field.Key} : {node.Text}";
        return node;
    }

    static List<StateNode> Below<T>(int depth, IEnumerable<T> values, Func<T, StateNode> show) =>
        depth < MaxDepth ? [.. values.Select(show)] : [];

    static StateNode OfText(string text) => OfValue($"\"{text}\"");
    static StateNode OfValue(string text) => new() { Text = text.Limit(MaxTextLength), Icon = "*CoreIcon|Value" };

    static string TextOf(object value)
    {
        try
        {
            return Convert.ToString(value, CultureInfo.InvariantCulture).Limit(MaxTextLength) ?? "";
        }
        catch (Exception e)
        {
            // Logging a value must not fail, even if the value can't be converted to a text.
            return $"({e.GetType().Name})";
        }
    }
}
