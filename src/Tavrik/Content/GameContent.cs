using System.Text;
using System.Text.Json.Nodes;

namespace Tavrik.Data;

/// <summary>The game's tables and texts: packs the sources, and fills the data store with what was packed.</summary>
public static class GameContent
{
    /// <summary>The names of the packed files; each language's is its code.</summary>
    public const string Tables = "data", Board = "Pellidor", Names = "Text";

    /// <summary>Packs the sources into the files that the game loads.</summary>
    public static void Pack(string content, string output)
    {
        Directory.CreateDirectory(output);
        foreach (var name in ContentSources.Languages(content).Prepend(Names).Prepend(Board).Prepend(Tables))
            File.WriteAllBytes(Path.Combine(output, name), PackFile(content, name)!);
    }

    /// <summary>What the file of that name holds; null if there is none.</summary>
    public static byte[]? PackFile(string content, string name) => name switch
    {
        Tables => Pack(ContentSources.ReadTables(content, BoardSources.ReadFolder(Path.Combine(content, "board")))),
        Board => Encoding.UTF8.GetBytes(BoardSources.ReadFolder(Path.Combine(content, "board")).ToString()),
        Names => Encoding.UTF8.GetBytes(BoardSources.Combine(File.ReadAllText(Path.Combine(content, "texts", "names.xml"))).ToString()),
        _ => ContentSources.Languages(content).Contains(name) ? Pack(ContentSources.ReadTexts(content, name)) : null,
    };

    public static byte[] Pack(JsonObject document)
    {
        var text = Encoding.UTF8.GetBytes(document.ToJsonString());
        byte[]? packed = null;
        LZ4PacketFormatter.Pickle(text, 0, text.Length, ref packed, out var length);
        return packed[..length];
    }

    /// <summary>Loads packed tables and one language over them. Nothing of an earlier load stays.</summary>
    public static void Load(byte[] tables, byte[] texts)
    {
        ContentTypes.Register();
        DataStorage.Clear(true);
        DataExtensions.LoadCompressed(tables, DataConflictMode.Override);
        DataStorage.PushDataLayer();
        DataExtensions.LoadCompressed(texts, DataConflictMode.Override);
        Tavrik.Model.Model.CreateCache();
    }

    /// <summary>
    /// Loads the sources as they are, for tests and for whoever works on them: tables, texts and the board's configuration.
    /// Throws an <see cref="InvalidDataException"/> that names the file if one can't be read.
    /// </summary>
    public static void LoadSources(string content, string language)
    {
        var board = BoardSources.ReadFolder(Path.Combine(content, "board"));
        Load(Pack(ContentSources.ReadTables(content, board)), Pack(ContentSources.ReadTexts(content, language)));
        BoardConfiguration.Load(board);
    }
}
