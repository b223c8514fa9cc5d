using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tavrik.Data;

/// <summary>
/// Converts the source files in content/tables and content/texts to documents for the data store. content/README.md
/// explains their format.
/// </summary>
public static partial class ContentSources
{
    static readonly JsonDocumentOptions Written =
        new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    public static IEnumerable<string> TableFiles(string content) =>
        Directory.EnumerateFiles(Path.Combine(content, "tables"), "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    /// <summary>The codes of all languages with texts.</summary>
    public static IEnumerable<string> Languages(string content) =>
        Directory.EnumerateFiles(Path.Combine(content, "texts"), "*.json")
            .Select(file => Path.GetFileNameWithoutExtension(file)!).Order(StringComparer.Ordinal);

    public static JsonObject ReadTables(string content)
    {
        var tables = Document(TableFiles(content).Select(file => Table(Path.GetFileNameWithoutExtension(file), Read(file))));
        FillStarScores(tables, BoardSources.ReadFolder(Path.Combine(content, "board")));
        return tables;
    }

    public static JsonObject ReadTexts(string content, string language) =>
        Document(Read(Path.Combine(content, "texts", language + ".json"))
            .Select(section => TextSection(section.Key, (JsonObject)section.Value!)));

    static JsonObject Read(string file)
    {
        try
        {
            return (JsonObject)JsonNode.Parse(File.ReadAllText(file), null, Written)!;
        }
        catch (Exception e) when (e is JsonException or InvalidCastException)
        {
            throw new InvalidDataException($"{file}: {e.Message}", e);
        }
    }

    static JsonObject Document(IEnumerable<JsonObject> collections) => new() { ["DataCollection"] = new JsonArray([.. collections]) };

    static JsonObject Collection(string key, IEnumerable<JsonObject> records) =>
        new() { ["Key"] = key, ["Data"] = new JsonArray([.. records]) };

    // The same spelling for keys and data ids, so that they can be compared.
    static JsonObject Entry(string key, params IEnumerable<JsonObject> records) =>
        new() { ["Key"] = key, ["LocalId"] = key, ["Component"] = new JsonArray([.. records]) };
}
