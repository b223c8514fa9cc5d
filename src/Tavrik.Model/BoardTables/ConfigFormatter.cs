/*
 * Converts configuration records to and from XML by reflection over their public fields. Reading
 * goes from ReadRecord through ReadValue, which handles nested records and arrays by recursion and
 * passes simple values to Parse. Each step takes a fallback, and null from a parser means that the
 * fallback stays. Writing mirrors this through Write and WriteValue, and CloneValue walks the same
 * fields without XML. The field lists are cached per type and shared by all calls.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Xml.Linq;

namespace Tavrik.Data;

/// <summary>
/// Reads, writes and copies configuration records. A record is an element with one child for each field. Reading never
/// fails, because missing and invalid fields keep their default values.
/// </summary>
public static class ConfigFormatter
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> _fields = new();

    /// <summary>
    /// A parser returns null for text it can't use, and the caller then keeps the fallback. Empty
    /// text counts as unusable for strings too, so an empty element doesn't clear a default that
    /// isn't empty.
    /// </summary>
    static readonly Dictionary<Type, Func<string, object?>> _parsers = new()
    {
        [typeof(string)] = static text => text == "" ? null : text,
        [typeof(bool)] = static text => bool.TryParse(text, out var flag) ? flag : null,
        [typeof(byte)] = ParseWhole<byte>, [typeof(short)] = ParseWhole<short>,
        [typeof(int)] = ParseWhole<int>, [typeof(long)] = ParseWhole<long>,
        [typeof(sbyte)] = ParseWhole<sbyte>, [typeof(ushort)] = ParseWhole<ushort>,
        [typeof(uint)] = ParseWhole<uint>, [typeof(ulong)] = ParseWhole<ulong>,
        [typeof(float)] = ParseFraction<float>, [typeof(double)] = ParseFraction<double>,
    };

    /// <summary>The only classes that a document may choose by name.</summary>
    internal static readonly Dictionary<string, Type> WinConditions = new[]
    {
        typeof(LevelWinCondition_PopPiece), typeof(LevelWinCondition_Battle), typeof(LevelWinCondition_DefeatBoss),
        typeof(LevelWinCondition_FreeBattle),
    }.ToDictionary(type => type.Name);

    public static T? Read<T>(XElement? element, T? fallback = null, string path = "") where T : ConfigRecord =>
        (T?)ReadRecord(typeof(T), element, fallback, path);

    /// <summary>Returns one item for each node, including comments. An element with the name "e" stands for null.</summary>
    public static T?[] ReadArray<T>(XElement? element, string path = "") where T : ConfigRecord =>
        (T?[])ReadItems(typeof(T), element, path);

    /// <summary>Writes a record into an element. For null, the element gets the attribute "n" with the value "e".</summary>
    public static void Write(XElement element, ConfigRecord? record)
    {
        // ReadRecord recognises this mark and returns its fallback, so null comes back only if the
        // fallback is null.
        if (record == null)
        {
            element.SetAttributeValue("n", "e");
            return;
        }
        foreach (var field in FieldsOf(record.GetType()))
        {
            var child = new XElement(field.Name);
            element.Add(child);
            WriteValue(child, field.GetValue(record));
        }
    }

    /// <summary>
    /// Names each element after the item's runtime type, such as PieceSetup or Int32, and null
    /// items "e". A null array adds nothing, just like an empty one.
    /// </summary>
    public static void WriteArray(XElement element, Array? items)
    {
        foreach (var item in items ?? Array.Empty<object>())
        {
            var child = new XElement(item?.GetType().Name ?? "e");
            element.Add(child);
            if (item != null) WriteValue(child, item);
        }
    }

    /// <summary>Returns a deep copy of a record, without its <see cref="ConfigRecord.PathName"/>.</summary>
    public static T? Clone<T>(T? record) where T : ConfigRecord => (T?)CloneValue(record);

    public static T[]? CloneArray<T>(T[]? items) => (T[]?)CloneValue(items);

    /// <summary>
    /// Reflection doesn't promise an order, so the fields are sorted by metadata token, which
    /// follows their declaration within a class. Write creates the child elements in this order.
    /// </summary>
    static FieldInfo[] FieldsOf(Type type) =>
        _fields.GetOrAdd(type,
            static type => [.. type.GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(f => f.MetadataToken)]);

    static object? ReadRecord(Type type, XElement? element, object? fallback, string path)
    {
        if (element == null || (string?)element.Attribute("n") == "e") return fallback;
        var record = (ConfigRecord)Activator.CreateInstance(type)!;
        record.PathName = path;
        // The new record already holds its declared defaults, and each field's current value is
        // passed as the fallback. Fields are found by name, so the order in the document doesn't
        // matter, and the first of several children with one name counts.
        foreach (var field in FieldsOf(type))
            if (element.Element(field.Name) is { } child)
                field.SetValue(record, ReadValue(field.FieldType, child, field.GetValue(record), path + "." + field.Name));
        return record;
    }

    static Array ReadItems(Type type, XElement? element, string path)
    {
        var nodes = element?.Nodes().ToArray() ?? [];
        var items = Array.CreateInstance(type, nodes.Length);
        var isRecord = typeof(ConfigRecord).IsAssignableFrom(type);
        // This is the value for nodes that aren't elements and for invalid items: "" for strings,
        // null for records, and zero or false for simple values. An int array with the items 5, a
        // comment and "x" becomes 5, 0, 0, so later items keep their positions.
        var zero = type == typeof(string) ? "" : items.Length > 0 ? items.GetValue(0) : null;
        for (var i = 0; i < nodes.Length; i++)
        {
            var item = nodes[i] as XElement;
            if (isRecord && item?.Name.LocalName == "e") continue;
            items.SetValue(item == null ? zero : ReadValue(type, item, zero, $"{path}.{i}"), i);
        }
        return items;
    }

    static object? ReadValue(Type type, XElement element, object? fallback, string path)
    {
        if (type.IsArray) return ReadItems(type.GetElementType()!, element, path);
        if (typeof(ConfigRecord).IsAssignableFrom(type)) return ReadRecord(type, element, fallback, path);
        // ObjectFormatter also knows types such as PieceInfo, so the name is checked against
        // WinConditions first. An unknown or missing name keeps the fallback.
        if (type == typeof(LevelWinCondition))
            return WinConditions.ContainsKey((string?)element.Attribute("type") ?? "")
                ? ObjectFormatter.XmlReadObject(element, fallback, path) : fallback;
        return Parse(type, element.Value) ?? fallback;
    }

    /// <summary>Returns the value of a text, or null if the text isn't valid for the type.</summary>
    internal static object? Parse(Type type, string text)
    {
        // Only the exact name is valid. Enum.Parse alone would also accept numbers and lists of names.
        if (type.IsEnum) return Enum.IsDefined(type, text) ? Enum.Parse(type, text) : null;
        // This exception concerns the declaration of a record, not its document: a new field type
        // needs an entry in _parsers before a document can contain it.
        return _parsers.TryGetValue(type, out var parse)
            ? parse(text) : throw new NotSupportedException($"A configuration record can't have a field of type {type}.");
    }

    /// <summary>
    /// Spaces around the number and a leading sign are accepted. Values outside the type's range
    /// give null, so "300" for a byte keeps the default.
    /// </summary>
    static object? ParseWhole<T>(string text) where T : struct, INumberBase<T> =>
        T.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>
    /// Commas separate thousands and the point marks decimals, whatever the system's language. NaN
    /// and infinite values are refused.
    /// </summary>
    static object? ParseFraction<T>(string text) where T : struct, INumberBase<T> =>
        T.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number)
            && T.IsFinite(number) ? number : null;

    static void WriteValue(XElement element, object? value)
    {
        switch (value)
        {
            case Array items:
                WriteArray(element, items);
                break;
            // This case must come before ConfigRecord, which would match as well but write no
            // type, and ReadValue needs the type to choose the class.
            case LevelWinConditionBase condition:
                element.SetAttributeValue("type", condition.GetType().Name);
                Write(element, condition);
                break;
            case ConfigRecord record:
                Write(element, record);
                break;
            // A value without a name leaves the element empty, so reading it later gives the
            // field's default.
            case Enum name when !Enum.IsDefined(name.GetType(), name):
                break;
            default:
                element.Value = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
                break;
        }
    }

    /// <summary>
    /// Arrays and records are copied at every depth, using their runtime types. Anything else is
    /// returned as it is, so a field of another mutable class would be shared with the copy.
    /// </summary>
    static object? CloneValue(object? value)
    {
        switch (value)
        {
            case Array items:
                var copies = Array.CreateInstance(items.GetType().GetElementType()!, items.Length);
                for (var i = 0; i < items.Length; i++) copies.SetValue(CloneValue(items.GetValue(i)), i);
                return copies;
            case ConfigRecord record:
                var copy = Activator.CreateInstance(record.GetType())!;
                foreach (var field in FieldsOf(record.GetType())) field.SetValue(copy, CloneValue(field.GetValue(record)));
                return copy;
            default:
                return value;
        }
    }
}
