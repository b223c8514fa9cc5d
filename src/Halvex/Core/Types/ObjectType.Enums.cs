using System.Collections.Concurrent;

namespace Halvex;

// Enumerations travel as the names of their members.
public static partial class ObjectType
{
    static readonly ConcurrentDictionary<(Type, string), byte> _unknownEnumNames = [];

    /// <summary>A member's value by its name; an unknown or empty text gives the first member.</summary>
    public static T ReadEnum<T>(IDataReader? reader) where T : struct, Enum => EnumNames<T>.Parse(reader?.ReadString());

    public static void WriteEnum<T>(IDataWriter writer, T value) where T : struct, Enum => writer.WriteString(EnumNames<T>.Name(value));

    public static object? ReadEnum(IDataReader? reader, Type enumType) => ParseEnumString(enumType, reader?.ReadString());

    public static object? ParseEnum(Type enumType, object? obj) =>
        obj?.GetType() == enumType ? obj : ParseEnumString(enumType, obj?.ToString());

    /// <summary>Accepts a name, names joined by commas, or a number; anything else gives the first member.</summary>
    public static object? ParseEnumString(Type enumType, string? str)
    {
        if (!string.IsNullOrEmpty(str))
        {
            if (Enum.TryParse(enumType, str, out var value)) return value;
            // Once a name, so that a peer with newer data doesn't fill the log.
            if (_unknownEnumNames.Count < 1000 && _unknownEnumNames.TryAdd((enumType, str), 0))
                Logs.LogWarning($"{enumType.FullName} has no member {(str.Length <= 100 ? str : str[..100] + "…")}.");
        }
        // Values come sorted by their unsigned magnitude.
        var values = Enum.GetValues(enumType);
        return values.Length > 0 ? values.GetValue(0) : null;
    }

    static class EnumNames<T> where T : struct, Enum
    {
        static readonly Dictionary<string, T> Values = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>);
        static readonly Dictionary<T, string> Names = Enum.GetValues<T>().Distinct()
            .ToDictionary(value => value, value => value.ToString());

        public static T Parse(string? text)
        {
            if (text != null && Values.TryGetValue(text, out var value)) return value;
            return ParseEnumString(typeof(T), text) is T parsed ? parsed : default;
        }

        public static string Name(T value) => Names.TryGetValue(value, out var name) ? name : value.ToString();
    }
}
