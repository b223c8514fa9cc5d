using System.Xml.Linq;
using System.Xml.Serialization;

namespace Tavrik;

/// <summary>Reads and writes objects as XML files. They need a public type with public fields or properties.</summary>
public static class XmlHelper
{
    public static XElement ReadXmlFromText(string xmlText) => BoardConfiguration.Parse(xmlText);

    /// <summary>Reads an object. Returns null if the file doesn't exist.</summary>
    public static T? ReadXml<T>(string fullFileName) where T : class
    {
        if (!File.Exists(fullFileName))
        {
            Log.Warning(" File Not Exists: " + fullFileName);
            return null;
        }
        using var file = File.OpenRead(fullFileName);
        return (T?)new XmlSerializer(typeof(T)).Deserialize(file);
    }

    /// <summary>Writes an object, and creates the folder if it is missing.</summary>
    public static void WriteXml<T>(T obj, string fullFileName) where T : class
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(fullFileName))!);
        using var file = File.Create(fullFileName);
        new XmlSerializer(typeof(T)).Serialize(file, obj);
    }
}
