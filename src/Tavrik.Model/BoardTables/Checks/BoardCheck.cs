using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>
/// Finds mistakes in the board's configuration: unknown fields, dangling keys and levels that can't be won. It reads
/// the document itself and doesn't change the game's tables.
/// </summary>
public sealed partial class BoardCheck
{
    readonly List<string> _findings = [];
    readonly Dictionary<string, PieceInfo> _pieces;
    readonly Dictionary<string, PieceGroup> _groups;
    readonly Dictionary<string, PieceGroup> _groupOfPiece = [];

    /// <summary>The kinds that garbage bombs leave.</summary>
    string[] _garbage = [];

    BoardCheck(XElement data)
    {
        _pieces = Read<PieceInfo>(data, "Piece");
        _groups = Read<PieceGroup>(data, "PieceGroup");
        foreach (var group in _groups.Values)
            foreach (var piece in group.Pieces) _groupOfPiece[piece] = group;
    }

    /// <summary>Returns a line for each mistake, which starts with its place in the configuration.</summary>
    /// <param name="data">The whole configuration.</param>
    /// <param name="hasDrawing">
    /// Returns whether there is a drawing for a key such as "Pieces/Tomato". If it is null, drawings aren't checked.
    /// </param>
    /// <param name="sounds">The names of all sounds. If it is null, the sounds of pieces aren't checked.</param>
    public static IReadOnlyList<string> Run(XElement data, Func<string, bool>? hasDrawing = null,
        IReadOnlyCollection<string>? sounds = null)
    {
        var check = new BoardCheck(data);
        foreach (var piece in check._pieces.Values) check.CheckPiece(piece, hasDrawing, sounds);
        foreach (var group in check._groups.Values) check.CheckGroup(group);
        check.CheckRules(check.Read<GameConfigInfo>(data, "Config"));
        foreach (var level in check.Read<LevelInfo>(data, "Level").Values) check.CheckLevel(level);
        return check._findings;
    }

    void Report(ConfigRecord record, string text) => _findings.Add($"{record.PathName}: {text}");

    Dictionary<string, T> Read<T>(XElement data, string section) where T : ConfigRecord
    {
        var records = new Dictionary<string, T>();
        foreach (var element in data.Elements(section).Elements())
        {
            var key = element.Element("Key")?.Value ?? "";
            var record = ConfigFormatter.Read<T>(element, null, $"{typeof(T).Name}.{key}")!;
            if (key == "") Report(record, "has no key");
            else if (!records.TryAdd(key, record)) Report(record, "is defined twice");

            CheckFields(typeof(T), element, record.PathName!);
        }
        return records;
    }
}
