using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Halvex.Json;

/// <summary>Takes texts, numbers and truth values out of JSON nodes, parsed ones and those built in memory.</summary>
static class JsonScalars
{
    /// <summary>The value as a plain object; a parsed number takes the smallest of int, long, ulong and double.</summary>
    public static object Plain(JsonNode node)
    {
        if (node is not JsonValue value) return node;
        if (!value.TryGetValue<JsonElement>(out var element)) return value.GetValue<object>();
        return element.ValueKind switch
        {
            JsonValueKind.String => element.GetString()!,
            JsonValueKind.True => true,
            JsonValueKind.False => false,
            _ when element.TryGetInt32(out var i) => i,
            _ when element.TryGetInt64(out var l) => l,
            _ when element.TryGetUInt64(out var u) => u,
            _ => element.GetDouble(),
        };
    }

    public static string Text(JsonNode node) =>
        Plain(node) is var plain and not JsonNode ? Convert.ToString(plain, CultureInfo.InvariantCulture)! : node.ToJsonString();
}
