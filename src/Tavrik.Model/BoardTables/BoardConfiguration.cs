using System.Xml;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>The documents that the board's rules, pieces and levels are written in.</summary>
public static class BoardConfiguration
{
    /// <summary>Fills every table anew.</summary>
    public static void Load(XElement data)
    {
        GameConfigInfoManager.Global.ReadXml(data.Element("Config"));
        LevelInfoManager.Global.ReadXml(data.Element("Level"));
        PieceInfoManager.Global.ReadXml(data.Element("Piece"));
        // Groups tell their pieces where they belong, so these come first.
        PieceGroupManager.Global.ReadXml(data.Element("PieceGroup"));
        _ = GameConfigInfo.Default;
    }

    /// <summary>A document may come from a download: it defines no entities and refers to nothing outside.</summary>
    public static XElement Parse(string text)
    {
        var settings = new XmlReaderSettings
        {
            DtdProcessing = DtdProcessing.Prohibit,
            XmlResolver = null,
            // Either would count as an item of a list.
            IgnoreWhitespace = true,
            IgnoreComments = true,
        };
        using var reader = XmlReader.Create(new StringReader(text), settings);
        return XElement.Load(reader);
    }
}
