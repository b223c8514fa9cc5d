using System.Text.Json.Nodes;

namespace Tavrik.Data;

partial class ContentSources
{
    /// <summary>Returns the source code of all scripts by their names.</summary>
    public static Dictionary<string, string> ReadScripts(string content)
    {
        var folder = Path.Combine(content, "scripts");
        return !Directory.Exists(folder) ? [] : Directory.EnumerateFiles(folder, "*.js").Order(StringComparer.Ordinal)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file)!, File.ReadAllText);
    }

    // The game takes a script from the first entry of the collection with its name.
    static JsonObject Script(string name, string text) =>
        Collection(name, [new() { ["Key"] = name, ["RawData"] = text, ["Component"] = new JsonArray() }]);
}
