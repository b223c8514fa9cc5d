using System.Text;
using System.Text.Json.Nodes;

namespace Tavrik.Data;

/// <summary>Packs the game's tables and texts, and loads them into the data store.</summary>
public static class GameContent
{
    /// <summary>The names of the packed files. Those with texts are named after their languages.</summary>
    public const string Tables = "data", Board = "Pellidor", Names = "Text";

    /// <summary>Packs the sources into the files that the game loads.</summary>
    public static void Pack(string content, string output)
    {
        Directory.CreateDirectory(output);
        foreach (var name in ContentSources.Languages(content).Prepend(Names).Prepend(Board).Prepend(Tables))
            File.WriteAllBytes(Path.Combine(output, name), PackFile(content, name)!);
    }

    /// <summary>Returns the content of a packed file, or null if there is none with this name.</summary>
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

    /// <summary>Loads packed tables and the texts of one language. Everything that was loaded before is removed.</summary>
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
    /// Loads tables, texts and the board's configuration directly from their sources, for tests and development. Throws
    /// an <see cref="InvalidDataException"/> with the file's name if one can't be read.
    /// </summary>
    public static void LoadSources(string content, string language)
    {
        var board = BoardSources.ReadFolder(Path.Combine(content, "board"));
        Load(Pack(ContentSources.ReadTables(content, board)), Pack(ContentSources.ReadTexts(content, language)));
        BoardConfiguration.Load(board);
    }
}
