using System.Xml;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>Reads the board's rules, pieces and levels from an XML document.</summary>
public static class BoardConfiguration
{
    const int MaxDepth = 100;

    /// <summary>
    /// Fills all tables from a document. Throws an <see cref="InvalidDataException"/> if a record is defined twice or
    /// the default rules are missing.
    /// </summary>
    public static void Load(XElement data)
    {
        try
        {
            GameConfigInfoManager.Global.ReadXml(data.Element("Config"));
            LevelInfoManager.Global.ReadXml(data.Element("Level"));
            PieceInfoManager.Global.ReadXml(data.Element("Piece"));
            // Groups have to come after pieces, because they set values in their members.
            PieceGroupManager.Global.ReadXml(data.Element("PieceGroup"));
            _ = GameConfigInfo.Default;
        }
        catch (InvalidOperationException e)
        {
            throw new InvalidDataException($"board: {e.Message}", e);
        }
    }

    /// <summary>Parses a document. Entities and external references are forbidden, because the document may have been downloaded.</summary>
    public static XElement Parse(string text)
    {
        var settings = new XmlReaderSettings
        {
            DtdProcessing = DtdProcessing.Prohibit,
            XmlResolver = null,
            // White space and comments would count as items of lists.
            IgnoreWhitespace = true,
            IgnoreComments = true,
        };
        // With a depth of 50,000, creating the elements would take seconds.
        using (var levels = XmlReader.Create(new StringReader(text), settings))
            while (levels.Read())
                if (levels.Depth > MaxDepth) throw new XmlException($"Elements nest deeper than {MaxDepth} levels.");
        using var reader = XmlReader.Create(new StringReader(text), settings);
        return XElement.Load(reader);
    }
}
