using System.Globalization;

namespace Halvex.NodeQuery;

/// <summary>
/// Copies trees of nodes, and converts values and attributes. If they are missing or invalid, the default value is returned.
/// </summary>
public static class NodeReaderExtensions
{
    /// <summary>Copies a node with its value, attributes and child nodes to the writer's current node.</summary>
    /// <param name="maxDepth">The number of levels to copy, or a negative number for all of them.</param>
    public static void WriteTo(this INodeReader reader, INodeWriter writer, int maxDepth = -1)
    {
        if (maxDepth == 0) return;
        writer.SetValue(reader.NodeValue);
        foreach (var (name, value) in reader.Attributes) writer.SetAttribute(name, value);
        foreach (var child in reader.Nodes()) writer.AddElement(child.NodeName!, node => child.WriteTo(node, maxDepth - 1));
    }

    public static bool GetBooleanValue(this INodeReader reader, bool defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static byte GetByteValue(this INodeReader reader, byte defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static sbyte GetSByteValue(this INodeReader reader, sbyte defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static short GetInt16Value(this INodeReader reader, short defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static int GetInt32Value(this INodeReader reader, int defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static long GetInt64Value(this INodeReader reader, long defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static ushort GetUInt16Value(this INodeReader reader, ushort defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static uint GetUInt32Value(this INodeReader reader, uint defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static ulong GetUInt64Value(this INodeReader reader, ulong defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static float GetSingleValue(this INodeReader reader, float defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static double GetDoubleValue(this INodeReader reader, double defaultValue = default) => Parse(reader.NodeValue, defaultValue);
    public static decimal GetDecimalValue(this INodeReader reader, decimal defaultValue = default) => Parse(reader.NodeValue, defaultValue);

    public static bool GetBooleanAttribute(this INodeReader reader, string name, bool defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static byte GetByteAttribute(this INodeReader reader, string name, byte defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static sbyte GetSByteAttribute(this INodeReader reader, string name, sbyte defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static short GetInt16Attribute(this INodeReader reader, string name, short defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static int GetInt32Attribute(this INodeReader reader, string name, int defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static long GetInt64Attribute(this INodeReader reader, string name, long defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static ushort GetUInt16Attribute(this INodeReader reader, string name, ushort defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static uint GetUInt32Attribute(this INodeReader reader, string name, uint defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static ulong GetUInt64Attribute(this INodeReader reader, string name, ulong defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static float GetSingleAttribute(this INodeReader reader, string name, float defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static double GetDoubleAttribute(this INodeReader reader, string name, double defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    public static decimal GetDecimalAttribute(this INodeReader reader, string name, decimal defaultValue = default) =>
        Parse(reader.GetAttribute(name), defaultValue);

    static T Parse<T>(string? text, T defaultValue) where T : IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
}
