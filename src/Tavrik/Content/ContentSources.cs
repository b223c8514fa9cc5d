using System.Text.Json;
using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>
/// Converts the source files in content/tables, content/scripts and content/texts to documents for the data store. content/README.md
/// explains their format.
/// </summary>
public static partial class ContentSources
{
    static readonly JsonDocumentOptions _written =
        new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, AllowDuplicateProperties = false };

    public static IEnumerable<string> TableFiles(string content) =>
        Directory.EnumerateFiles(Path.Combine(content, "tables"), "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    /// <summary>Returns the codes of all languages with texts.</summary>
    public static IEnumerable<string> Languages(string content) =>
        Directory.EnumerateFiles(Path.Combine(content, "texts"), "*.json")
            .Select(file => Path.GetFileNameWithoutExtension(file)!).Order(StringComparer.Ordinal);

    /// <param name="board">The document from <see cref="BoardSources"/>, which contains the scores for the stars.</param>
    /// <param name="problems">Receives all mistakes. Without it, the first one is thrown.</param>
    public static JsonObject ReadTables(string content, XElement board, SourceProblems? problems = null)
    {
        var tables = Document(TableFiles(content)
            .Select(file => Read(file, source => Table(Path.GetFileNameWithoutExtension(file), source), problems)).OfType<JsonObject>()
            .Concat(ReadScripts(content).Select(script => Script(script.Key, script.Value))));
        FillStarScores(tables, board);
        return tables;
    }

    /// <param name="problems">Receives all mistakes. Without it, the first one is thrown.</param>
    public static JsonObject ReadTexts(string content, string language, SourceProblems? problems = null) =>
        Read(Path.Combine(content, "texts", language + ".json"),
            source => Document(source.Select(section => TextSection(section.Key, Fields(section.Key, section.Value)))), problems)
        ?? Document([]);

    /// <summary>Returns null if the file can't be read and there is a list for its problem.</summary>
    static JsonObject? Read(string file, Func<JsonObject, JsonObject> make, SourceProblems? problems)
    {
        try
        {
            return Read(file, source =>
            {
                if (problems != null)
                    RemoveUnknownTypes(source, type => problems.AddValue($"{BoardSources.NameOf(file)}: {type}"));
                return make(source);
            });
        }
        catch (InvalidDataException e) when (problems != null)
        {
            problems.AddFile(file, e.Message);
            return null;
        }
    }

    // Adds the file's name to all errors, so that its author knows where the mistake is.
    static JsonObject Read(string file, Func<JsonObject, JsonObject> make)
    {
        try
        {
            var source = Fields("The file", JsonNode.Parse(File.ReadAllText(file), null, _written));
            return source.Count > 0 ? make(source) : throw new InvalidDataException("The file is empty.");
        }
        catch (JsonException e)
        {
            // The message can quote the rest of the file, so only its beginning is used.
            var reason = e.Message.Split(" LineNumber:")[0].Split('\n')[0];
            var line = (e.LineNumber ?? FindDuplicate(File.ReadAllBytes(file))) is { } number ? $", line {number + 1}" : "";
            throw new InvalidDataException($"{BoardSources.NameOf(file)}{line}: {reason}", e);
        }
        catch (Exception e) when (e is InvalidDataException or InvalidOperationException or ArgumentException or FormatException)
        {
            throw new InvalidDataException($"{BoardSources.NameOf(file)}: {e.Message}", e);
        }
    }

    /// <summary>
    /// Returns the index of the line with the first property that its object already has, or null. The parser doesn't name it.
    /// </summary>
    static long? FindDuplicate(ReadOnlySpan<byte> text)
    {
        var reader = new Utf8JsonReader(text, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
        var objects = new Stack<HashSet<string>>();
        while (reader.Read())
            switch (reader.TokenType)
            {
                case JsonTokenType.StartObject: objects.Push([]); break;
                case JsonTokenType.EndObject: objects.Pop(); break;
                case JsonTokenType.PropertyName when !objects.Peek().Add(reader.GetString()!):
                    return text[..(int)reader.TokenStartIndex].Count((byte)'\n');
            }
        return null;
    }

    static JsonObject Fields(string name, JsonNode? node) =>
        node as JsonObject ?? throw new InvalidDataException($"{name} has no fields: {{ ... }} is missing.");

    static JsonObject Document(IEnumerable<JsonObject> collections) => new() { ["DataCollection"] = new JsonArray([.. collections]) };

    static JsonObject Collection(string key, IEnumerable<JsonObject> records) =>
        new() { ["Key"] = key, ["Data"] = new JsonArray([.. records]) };

    // The same spelling for keys and data ids, so that they can be compared.
    static JsonObject Entry(string key, params IEnumerable<JsonObject> records) =>
        new() { ["Key"] = key, ["LocalId"] = key, ["Component"] = new JsonArray([.. records]) };
}
