/*
 * Reads the content sources once, enlarges them in memory by copying their entries, packs them and
 * times only GameContent.Load. Reading, multiplying and packing stay outside the measured time.
 * The printed record counts come from DataStorage after the last load.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Halvex;
using Tavrik.Data;
using Tavrik.Model;

/// <summary>Measures how long the game takes to load its packed tables and texts, for the real content and for ten times as much.</summary>
static partial class WorldLoads
{
    const int Rounds = 15;

    public static void Print(string content)
    {
        var board = BoardSources.ReadFolder(Path.Combine(content, "board"));
        var (tables, texts) = (ContentSources.ReadTables(content, board), ContentSources.ReadTexts(content, "en_us"));
        foreach (var size in new[] { 1, 10 })
        {
            var (packedTables, packedTexts) = (GameContent.Pack(Multiply(tables, size)), GameContent.Pack(Multiply(texts, size)));
            // Sorted, so index 7 of the 15 is the median and index 0 the best.
            var times = Enumerable.Range(0, Rounds).Select(_ => Time(() => GameContent.Load(packedTables, packedTexts))).Order().ToList();
            Console.WriteLine(
                $"{size,2} x the world, {(packedTables.Length + packedTexts.Length) / 1024} KB, {DataStorage.GetKeys<PetInfo>().Count()} pets, "
                + $"{DataStorage.GetKeys<ClientTextInfo>().Count()} texts: {times[Rounds / 2]:N0} ms, {times[0]:N0} at best");
        }
    }

    static double Time(Action load)
    {
        var watch = Stopwatch.StartNew();
        load();
        return watch.Elapsed.TotalMilliseconds;
    }

    // Each copy has its own keys and refers to its own records.
    static JsonObject Multiply(JsonObject document, int size)
    {
        var tables = document["DataCollection"]!.AsArray().Select(table => table!.AsObject()).ToList();
        // Keys are collected from all tables of the document, so references from one table to
        // another are renamed, too.
        var keys = tables.SelectMany(table => table["Data"]!.AsArray()).Select(entry => (string)entry!["Key"]!).ToHashSet();
        // Entries are cloned because a JsonNode that still has a parent can't be added to another
        // array.
        return new()
        {
            ["DataCollection"] = new JsonArray([.. tables.Select(table => new JsonObject
            {
                ["Key"] = (string?)table["Key"],
                ["Data"] = new JsonArray([.. Enumerable.Range(0, size)
                    .SelectMany(copy => JsonNode.Parse(Renamed(table["Data"]!, keys, copy))!.AsArray())
                    .Select(static entry => entry!.DeepClone())]),
            })]),
        };
    }

    /// <summary>
    /// Copy 0 keeps its keys. In copy 3, a value "Cat" becomes "Cat_3" if Cat is a key; other
    /// strings stay as they are.
    /// </summary>
    static string Renamed(JsonNode entries, HashSet<string> keys, int copy) =>
        copy == 0 ? entries.ToJsonString() : Quoted().Replace(entries.ToJsonString(), text => keys.Contains(text.Groups[1].Value)
            ? $"\"{text.Groups[1].Value}_{copy}\"" : text.Value);

    /// <summary>
    /// Matches values but not property names, which a colon follows. The lookarounds don't consume
    /// the separators, so neighbours in an array both match. This needs JSON without spaces, as
    /// ToJsonString writes it by default.
    /// </summary>
    [GeneratedRegex("(?<=[:,\\[])\"([^\"]+)\"(?=[,}\\]])")]
    private static partial Regex Quoted();
}
