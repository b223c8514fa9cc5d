using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tavrik.Tests;

/// <summary>A copy of the game's content that a test can change. Drawings aren't copied.</summary>
sealed class ContentCopy : IDisposable
{
    static readonly JsonDocumentOptions _written = new() { CommentHandling = JsonCommentHandling.Skip };

    public string Folder { get; } = Directory.CreateTempSubdirectory("quorl-content-").FullName;

    public ContentCopy()
    {
        foreach (var part in new[] { "tables", "texts", "board", "scripts", "sounds" })
        {
            Directory.CreateDirectory(PathOf(part));
            foreach (var file in Directory.GetFiles(Content.Folder("content/" + part)))
                File.Copy(file, Path.Combine(Folder, part, Path.GetFileName(file)));
        }
    }

    public string PathOf(string file) => Path.Combine(Folder, file);

    /// <summary>Adds members to a JSON file. If a section already exists, its entries are added to it.</summary>
    public void Add(string file, string members)
    {
        var content = JsonNode.Parse(File.ReadAllText(PathOf(file)), null, _written)!.AsObject();
        foreach (var (name, value) in JsonNode.Parse($"{{{members}}}")!.AsObject().ToArray())
        {
            if (content[name] is not JsonObject section) content[name] = value!.DeepClone();
            else foreach (var (key, entry) in value!.AsObject()) section[key] = entry?.DeepClone();
        }
        File.WriteAllText(PathOf(file), content.ToJsonString());
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
