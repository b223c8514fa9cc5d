using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>Reads one kind of record.</summary>
public delegate T? XmlReadDelegate<T>(XElement? element, T? defaultValue, string pathName) where T : class;

/// <summary>Reads and writes records whose type is in the attribute "type".</summary>
public static class ObjectFormatter
{
    static readonly Dictionary<string, XmlReadDelegate<object>> _readers = [];

    static ObjectFormatter() => CoreInfoFamily.Initialize();

    /// <summary>Registers the reader for a type name, in place of any earlier one.</summary>
    public static void RegisterXML<T>(string name, XmlReadDelegate<T> reader) where T : class
    {
        ArgumentNullException.ThrowIfNull(reader);
        _readers[name] = (element, defaultValue, pathName) => reader(element, (T?)defaultValue, pathName);
    }

    public static object? XmlReadObject(XElement? e, object? defaultValue, string pathName) =>
        _readers.TryGetValue((string?)e?.Attribute("type") ?? "", out var read) ? read(e, defaultValue, pathName) : defaultValue;

    /// <summary>Returns one item for each node. Nodes without a known type are null.</summary>
    public static object?[] XmlReadObjectArray(XElement? e, string pathName) =>
        [.. (e?.Nodes() ?? []).Select((node, i) => XmlReadObject(node as XElement, null, $"{pathName}.{i}"))];

    public static void XmlWriteObject(XElement xmlElement, ConfigRecord? value)
    {
        xmlElement.SetAttributeValue("type", value?.GetType().Name);
        ConfigFormatter.Write(xmlElement, value);
    }
}

/// <summary>The records of the board's configuration.</summary>
public static class CoreInfoFamily
{
    /// <summary>Registers the records. This happens automatically before the first one is read.</summary>
    public static void Initialize()
    {
        Register<PieceInfo>();
        Register<PieceGroup>();
        Register<PieceSetup>();
        Register<PieceUpgradeInfo>();
        Register<LevelInfo>();
        Register<LevelSeriesInfo>();
        Register<LevelWinCondition_PopPiece>();
        Register<LevelWinCondition_Battle>();
        Register<LevelWinCondition_DefeatBoss>();
        Register<LevelWinCondition_FreeBattle>();
        Register<PopPieceCondition>();
        Register<GameConfigInfo>();
        Register<AbilityLevelUpInfo>();
        Register<AbilityLevelUpItem>();
        Register<TextInfo>();
    }

    static void Register<T>() where T : ConfigRecord => ObjectFormatter.RegisterXML<T>(typeof(T).Name, ConfigFormatter.Read);
}
