using System.Xml;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>
/// Merges the files in content/board into the board's configuration. The files may use a short form: a field as an
/// attribute, <c>like="KEY"</c> to inherit the fields of another record, and maps as rows of words.
/// </summary>
public static class BoardSources
{
    static readonly string[] _sections = ["Config", "Level", "Piece", "PieceGroup"];

    /// <summary>
    /// Reads and merges all XML files in a folder. Throws an <see cref="InvalidDataException"/> that names the file if
    /// one can't be read.
    /// </summary>
    /// <param name="report">Receives the paths and messages instead, and the files are left out.</param>
    public static XElement ReadFolder(string folder, Action<string, string>? report = null)
    {
        var documents = Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal).Select(file => ReadFile(file, report)).OfType<XElement>().ToArray();
        try
        {
            var data = Combine(documents);
            return _sections.FirstOrDefault(section => data.Element(section) == null) is { } missing
                ? throw new InvalidDataException($"None of the files has a section {missing}.") : data;
        }
        catch (InvalidDataException e)
        {
            var message = $"{Path.GetFileName(folder)}: {e.Message}";
            if (report == null) throw new InvalidDataException(message, e);
            report(folder, message);
            return new("data", _sections.Select(static section => new XElement(section)));
        }
    }

    /// <summary>Merges documents and writes out their short forms. Sections with the same name become one.</summary>
    public static XElement Combine(params IEnumerable<string> documents) => Combine(documents.Select(BoardConfiguration.Parse));

    /// <summary>Returns the name of a file together with its folder, for messages.</summary>
    public static string NameOf(string file) => $"{Path.GetFileName(Path.GetDirectoryName(file))}/{Path.GetFileName(file)}";

    static XElement? ReadFile(string file, Action<string, string>? report)
    {
        try
        {
            var document = BoardConfiguration.Parse(File.ReadAllText(file));
            if (document.Elements().Elements().FirstOrDefault(record => KeyOf(record) is null or "") is { } nameless)
                throw new InvalidDataException($"A {nameless.Name} has no Key.");
            return document;
        }
        catch (Exception e) when (e is XmlException or InvalidDataException)
        {
            var message = $"{NameOf(file)}: {e.Message.ReplaceLineEndings(" ")}";
            if (report == null) throw new InvalidDataException(message, e);
            report(file, message);
            return null;
        }
    }

    static XElement Combine(IEnumerable<XElement> documents)
    {
        var data = new XElement("data",
            from document in documents
            from section in document.Elements()
            group section by section.Name into parts
            select new XElement(parts.Key, parts.Elements()));
        foreach (var element in data.Descendants().ToArray()) ExpandFields(element);
        foreach (var map in data.Elements("Level").Elements().Elements().Where(field => field.Name.LocalName.StartsWith("Layer")))
            ExpandMap(map);
        foreach (var section in data.Elements()) ExpandLike(section);
        return data;
    }

    // Replaces attributes by fields. Fields begin with a capital letter, unlike attributes such as "type" and "like".
    static void ExpandFields(XElement element)
    {
        foreach (var field in element.Attributes().Where(a => char.IsUpper(a.Name.LocalName[0])).ToArray())
        {
            element.Add(new XElement(field.Name, field.Value));
            field.Remove();
        }
    }

    static void ExpandMap(XElement map) =>
        map.Value = string.Join(',',
            map.Value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(code => code == "." ? "E" : code));

    static string? KeyOf(XElement record) => (string?)record.Attribute("Key") ?? record.Element("Key")?.Value;

    static void ExpandLike(XElement section)
    {
        var records = section.Elements().ToLookup(record => record.Element("Key")?.Value);
        foreach (var record in records.SelectMany(record => record)) Complete(record);

        void Complete(XElement record)
        {
            if (record.Attribute("like") is not { } like) return;
            like.Remove();
            var model = records[like.Value].FirstOrDefault()
                ?? throw new InvalidDataException($"{record.Element("Key")?.Value} is like {like.Value}, which doesn't exist.");
            Complete(model);
            record.Add(model.Elements().Where(field => record.Element(field.Name) == null).ToArray());
        }
    }
}
