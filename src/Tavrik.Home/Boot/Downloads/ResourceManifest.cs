using System.Globalization;
using System.Xml;

namespace Tavrik;

/// <summary>Reads the two manifests that list all resource files: one contains their version numbers, the other their digests.</summary>
public static class ResourceManifest
{
    public const string Numbers = "VersionNum.xml", Digests = "VersionMD5.xml";

    public static Dictionary<string, int> ReadNumbers(string text) =>
        Read(text, "Num", number => int.Parse(number, NumberStyles.Integer, CultureInfo.InvariantCulture));

    public static Dictionary<string, string> ReadDigests(string text) => Read(text, "MD5", digest => digest);

    // If a name occurs twice, the first entry counts. An invalid name makes the whole manifest invalid.
    static Dictionary<string, T> Read<T>(string text, string attribute, Func<string, T> parse)
    {
        try
        {
            var files = new Dictionary<string, T>(StringComparer.Ordinal);
            foreach (var entry in BoardConfiguration.Parse(text).Elements())
            {
                var name = (string?)entry.Attribute("FileName") ?? "";
                if (!PathConfig.IsFileName(name))
                    throw new InvalidDataException($"Not the name of a downloaded file: \"{name}\"");
                files.TryAdd(name, parse((string?)entry.Attribute(attribute) ?? ""));
            }
            return files;
        }
        catch (Exception e) when (e is XmlException or FormatException or OverflowException)
        {
            throw new InvalidDataException($"The list of the resources can't be read: {e.Message}", e);
        }
    }
}
