using System.Xml;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>The documents that the board's rules, pieces and levels are written in.</summary>
public static class BoardConfiguration
{
    /// <summary>Refills every table. Throws an <see cref="InvalidDataException"/> if they can't be used.</summary>
    public static void Load(XElement data)
    {
        try
        {
            GameConfigInfoManager.Global.ReadXml(data.Element("Config"));
            LevelInfoManager.Global.ReadXml(data.Element("Level"));
            PieceInfoManager.Global.ReadXml(data.Element("Piece"));
            // Pieces first, since groups set values in their members.
            PieceGroupManager.Global.ReadXml(data.Element("PieceGroup"));
            _ = GameConfigInfo.Default;
        }
        catch (InvalidOperationException e)
        {
            throw new InvalidDataException($"board: {e.Message}", e);
        }
    }

    /// <summary>The document may be downloaded, so entities and external references are forbidden.</summary>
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
