using System.Text;
using System.Text.Json.Nodes;

namespace Tavrik.Data;

/// <summary>The game's tables and texts: packs the sources, and fills the data store with what was packed.</summary>
public static class GameContent
{
    /// <summary>The names of the packed files; each language's is its code.</summary>
    public const string Tables = "data", Board = "Pellidor";

    /// <summary>Packs the sources into the files that the game loads.</summary>
    public static void Pack(string content, string output)
    {
        Directory.CreateDirectory(output);
        var board = BoardSources.ReadFolder(Path.Combine(content, "board"));
        File.WriteAllBytes(Path.Combine(output, Tables), Pack(ContentSources.ReadTables(content, board)));
        foreach (var language in ContentSources.Languages(content))
            File.WriteAllBytes(Path.Combine(output, language), Pack(ContentSources.ReadTexts(content, language)));
        board.Save(Path.Combine(output, Board));
    }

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
        try
        {
            BoardConfiguration.Load(board);
        }
        catch (InvalidOperationException e)
        {
            throw new InvalidDataException($"board: {e.Message}", e);
        }
    }
}
