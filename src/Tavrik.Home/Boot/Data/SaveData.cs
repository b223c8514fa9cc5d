using System.Text.Json;
using System.Xml;
using System.Xml.Linq;
using Halvex.Json;

namespace Tavrik;

/// <summary>Values with keys that are stored together in one document, either in the preferences or in a file.</summary>
public sealed class SaveData(string fileName = "SavedData")
{
    public const string PrefsKey = "level", Extension = ".uml";
    const string Char = "char";

    readonly Dictionary<string, object?> _data = new(StringComparer.Ordinal);

    public string FileName => fileName;

    /// <summary>A registered record, a text, a letter or a number. Null values aren't stored.</summary>
    public object? this[string key]
    {
        get => _data.GetValueOrDefault(key);
        set => _data[key] = value is Component
            ? throw new InvalidOperationException("Cannot serialize classes derived from Component!") : value;
    }

    public bool HasKey(string key) => _data.ContainsKey(key);
    public bool TryGetValue(string key, out object? value) => _data.TryGetValue(key, out value);
    public T GetValue<T>(string key) => (T)_data[key]!;

    /// <summary>Returns false if the value has any other type, even a derived one.</summary>
    public bool TryGetValue<T>(string key, out T? value)
    {
        var found = _data.GetValueOrDefault(key);
        value = found?.GetType() == typeof(T) ? (T)found : default;
        return found?.GetType() == typeof(T);
    }

    static string Folder => Path.Combine(PathConfig.LocalFilePath, "StreamingAssets");

    /// <summary>Writes the file that <see cref="LoadFromStreamingAssets"/> reads.</summary>
    public void Save() => Save(Path.Combine(Directory.CreateDirectory(Folder).FullName, fileName + Extension));

    public void Save(string path) => File.WriteAllText(path, Write());
    public void SavePrefs() => Theatre.Current.Preferences.Set(PrefsKey, Write());

    /// <summary>Reads a file. Returns null if it doesn't exist or has another extension than <see cref="Extension"/>.</summary>
    public static SaveData? Load(string path) =>
        Path.GetExtension(path) == Extension && File.Exists(path) ? Read(File.ReadAllText(path)) : null;

    /// <param name="fileName">The name with its extension.</param>
    public static SaveData? LoadFromStreamingAssets(string fileName) => Load(Path.Combine(Folder, fileName));

    public static SaveData LoadPrefs(string key) => Theatre.Current.Preferences.GetText(key) is { Length: > 0 } text ? Read(text) : new();

    string Write()
    {
        var values = _data.Where(entry => entry.Value != null).ToList();
        var document = new XElement(nameof(SaveData),
            new XElement("fileName", fileName),
            new XElement("serializedTypes", values.Select(entry => entry.Value!.GetType()).Where(type => !type.IsPrimitive).Distinct()
                .Select(type => new XElement("string", type.FullName))),
            new XElement("serializedData", values.Select(entry => new XElement("DataContainer",
                new XElement("key", entry.Key), WriteValue(entry.Value)))));
        return $"{new XDeclaration("1.0", "utf-8", null)}\n{document}";
    }

    // A document that can't be read, or that contains a type that no longer exists, counts as empty.
    static SaveData Read(string text)
    {
        try
        {
            var document = BoardConfiguration.Parse(text);
            var saved = new SaveData((string?)document.Element("fileName") ?? "");
            foreach (var entry in document.Elements("serializedData").Elements())
                saved[(string)entry.Element("key")!] = ReadValue(entry.Element("value")!);
            return saved;
        }
        catch (Exception e) when (e is XmlException or JsonException or InvalidOperationException or DataException or ArgumentException
            or FormatException or OverflowException)
        {
            e.LogError("What was saved can't be read.");
            return new();
        }
    }

    // The text contains the name of the value's type. Only registered types can be written and read.
    static XElement WriteValue(object? value)
    {
        // Letters have no registered type, and XML doesn't allow all of them.
        if (value is char letter) return new("value", new XAttribute("type", Char), (int)letter);
        var writer = new JsonDataWriter();
        ObjectType.WriteObject(writer, value);
        return new("value", writer.ToString());
    }

    static object? ReadValue(XElement value) => (string?)value.Attribute("type") == Char
        ? (char)(int)value : ObjectType.ReadObject(JsonDataReader.Create(value.Value));
}
