using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Halvex.Json;

namespace Tavrik.Data;

/// <summary>The content to check: the store's documents, each language's texts, and the board.</summary>
/// <param name="HasDrawing">Returns whether there is a drawing for a key such as "Pets/Cat".</param>
/// <param name="FindScriptType">Returns the type that scripts get for a name, or null.</param>
/// <param name="Places">The names of all places on the map.</param>
/// <param name="MaxLevels">The number of levels for which the map of a series has room.</param>
public sealed partial record ContentDocuments(JsonObject Tables, Dictionary<string, JsonObject> Texts, XElement Board,
    Func<string, bool> HasDrawing, Func<string, Type?> FindScriptType, IReadOnlyCollection<string> Places, int MaxLevels)
{
    /// <summary>The names of all sounds.</summary>
    public IReadOnlyCollection<string> Sounds { get; private init; } = [];

    /// <summary>Everything that couldn't be read and was left out.</summary>
    public SourceProblems Problems { get; private init; } = new();

    public static ContentDocuments Read(string content, Func<string, Type?> findScriptType,
        IReadOnlyCollection<string> places, int maxLevels)
    {
        var problems = new SourceProblems();
        var board = BoardSources.ReadFolder(Path.Combine(content, "board"), problems.AddFile);
        var texts = ContentSources.Languages(content)
            .ToDictionary(static language => language, language => ContentSources.ReadTexts(content, language, problems));
        return new(ContentSources.ReadTables(content, board, problems), texts, board,
            key => File.Exists(Path.Combine(content, "art", key + ".svg")), findScriptType, places, maxLevels)
        {
            Sounds = [.. Directory.EnumerateFiles(Path.Combine(content, "sounds"), "*.txt").SelectMany(File.ReadLines)
                .Select(static line => SoundName().Match(line)).Where(static match => match.Success)
                .Select(static match => match.Groups[1].Value).Order(StringComparer.Ordinal)],
            Problems = problems,
        };
    }

    [GeneratedRegex(@"^sound (\w+)")]
    private static partial Regex SoundName();
}

/// <summary>
/// Finds mistakes in the content. Each message starts with the place of the mistake. The data store isn't changed.
/// </summary>
public sealed partial class ContentCheck
{
    readonly ContentDocuments _content;
    readonly List<string> _findings = [];
    readonly SortedSet<string> _warnings = new(StringComparer.Ordinal);
    readonly Dictionary<string, Entry> _entries = [];
    readonly HashSet<string> _textKeys, _talkKeys;
    readonly ILookup<string, string> _boardKeys;

    /// <summary>All records under one key.</summary>
    sealed record Entry(string Path, string Key, Dictionary<Type, JsonObject> Records)
    {
        public bool IsReferenced { get; set; }
    }

    ContentCheck(ContentDocuments content)
    {
        _content = content;
        var texts = content.Texts.Values.SelectMany(language => Records(language))
            .ToLookup(text => IsTalk(text.Records.First()), text => text.Key);
        (_textKeys, _talkKeys) = ([.. texts[false]], [.. texts[true]]);
        _boardKeys = content.Board.Elements().Elements()
            .ToLookup(static record => record.Name.LocalName, static record => (string?)record.Element("Key") ?? "");
    }

    /// <summary>
    /// Whether all files could be read. Otherwise, checks that need the whole content are skipped.
    /// </summary>
    bool IsComplete => !_content.Problems.LacksFiles;

    /// <summary>Returns the mistakes, and warnings about missing drawings.</summary>
    public static (IReadOnlyList<string> Findings, IReadOnlyCollection<string> Warnings) Run(ContentDocuments content)
    {
        var check = new ContentCheck(content);
        check._findings.AddRange(content.Problems.Messages);
        check.ReadEntries();
        check.CheckFields();
        if (check.IsComplete) check.CheckWorld();
        check.CheckGuildAdventures();
        check.CheckQuests();
        if (check.IsComplete) check.CheckTexts();
        check.CheckScripts();
        if (check.IsComplete) check._findings.AddRange(BoardCheck.Run(content.Board, content.HasDrawing, content.Sounds));
        return (check._findings, check._warnings);
    }

    void ReadEntries()
    {
        foreach (var (table, key, records) in Records(_content.Tables))
        {
            var entry = new Entry($"{table}.{key}", key, []);
            if (!_entries.TryAdd(key, entry)) Report(entry, $"the key is taken by {_entries[key].Path}");
            foreach (var record in records)
            {
                var name = (string?)record["@type"];
                if (ObjectType.GetTypeInfo(name)?.Type is { } type) entry.Records[type] = record;
                else Report(entry, $"there is no record type {name}");
            }
        }
    }

    void Report(Entry entry, string text) => _findings.Add($"{entry.Path}: {text}");

    /// <summary>Reads all records of a type in the same way as the game.</summary>
    IEnumerable<(Entry Entry, T Record)> All<T>() where T : class =>
        from entry in _entries.Values
        where entry.Records.ContainsKey(typeof(T))
        select (entry, ObjectType.Read<T>(new JsonDataReader(entry.Records[typeof(T)]))!);

    // Entries with RawData are scripts, not records.
    static IEnumerable<(string Table, string Key, IEnumerable<JsonObject> Records)> Records(JsonObject document) =>
        from table in document["DataCollection"]!.AsArray()
        from entry in table!["Data"]!.AsArray()
        where entry!["RawData"] == null
        select ((string)table["Key"]!, (string)entry!["Key"]!, entry["Component"]!.AsArray().Select(record => record!.AsObject()));
}
