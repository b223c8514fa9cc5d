/*
 * Turns one section of a language's texts into a collection, with each text as a ClientTextInfo
 * record under the key built by TextKey; talks go to TalkSection instead.
 */
using System.Text.Json.Nodes;

namespace Tavrik.Data;

partial class ContentSources
{
    /// <summary>
    /// The order is part of the content format, because TextRecord pairs these names with a text's
    /// array by position.
    /// </summary>
    static readonly string[] _textFields = [nameof(ClientTextInfo.Text), nameof(ClientTextInfo.Description), nameof(ClientTextInfo.Brief),
        nameof(ClientTextInfo.FontSizeRate)];

    // Sections have the names of tables, so "Text" is added to tell them apart.
    static JsonObject TextSection(string name, JsonObject texts) => name == Talks ? TalkSection(texts)
        : Collection(name.EndsWith("Text")
            ? name : name + "Text", texts.Select(text => Entry(TextKey(name, text.Key), TextRecord(text.Value))));

    /// <summary>Returns the key that the game uses for a text.</summary>
    static string TextKey(string section, string name) =>
        section is nameof(ClientText) or QuorlHelper.PieceNames ? $"{section}.{name}"
        : ContentTypes.Find(section) is { IsEnum: true } enumeration ? $"{enumeration.FullName}.{name}"
        : ContentTypes.Find(name) is { } type ? ObjectType.GetTypeInfo(type)!.Key!
        : name;

    static JsonObject TextRecord(JsonNode? text)
    {
        // The full name is written here because this record doesn't pass through Typed, which
        // would resolve a short one.
        var record = new JsonObject { [TypeName] = typeof(ClientTextInfo).FullName };
        // Zip stops at the shorter side: ["Hi", "Greeting"] sets only Text and Description, and a
        // fifth part is ignored. Parts are cloned because a JsonNode can have only one parent.
        if (text is JsonArray parts)
            foreach (var (field, part) in _textFields.Zip(parts)) record[field] = part?.DeepClone();
        else record[_textFields[0]] = text?.DeepClone();
        return record;
    }
}
