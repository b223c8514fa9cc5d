using System.Collections.Concurrent;

namespace Halvex;

// Messages and files contain the names of enumeration members.
partial class ObjectType
{
    static readonly ConcurrentDictionary<(Type, string), byte> _unknownEnumNames = [];

    /// <summary>Reads the name of a member. For an unknown or empty name, returns the first member.</summary>
    public static T ReadEnum<T>(IDataReader? reader) where T : struct, Enum => EnumNames<T>.Parse(reader?.ReadString());

    public static void WriteEnum<T>(IDataWriter writer, T value) where T : struct, Enum => writer.WriteString(EnumNames<T>.Name(value));

    public static object? ReadEnum(IDataReader? reader, Type enumType) => ParseEnumString(enumType, reader?.ReadString());

    public static object? ParseEnum(Type enumType, object? obj) =>
        obj?.GetType() == enumType ? obj : ParseEnumString(enumType, obj?.ToString());

    /// <summary>
    /// Accepts a name, several names with commas between them, or a number. For any other text, returns the first member.
    /// </summary>
    public static object? ParseEnumString(Type enumType, string? str)
    {
        if (!string.IsNullOrEmpty(str))
        {
            if (Enum.TryParse(enumType, str, out var value)) return value;
            // Logs each name only once. Otherwise, a server with newer data could fill the log.
            if (_unknownEnumNames.Count < 1000 && _unknownEnumNames.TryAdd((enumType, str), 0))
                Logs.LogWarning($"{enumType.FullName} has no member {(str.Length <= 100 ? str : str[..100] + "…")}.");
        }
        // The members are sorted by their values, as if these were unsigned.
        var values = Enum.GetValues(enumType);
        return values.Length > 0 ? values.GetValue(0) : null;
    }

    static class EnumNames<T> where T : struct, Enum
    {
        static readonly Dictionary<string, T> _values = Enum.GetNames<T>().ToDictionary(name => name, Enum.Parse<T>);
        static readonly Dictionary<T, string> _names = Enum.GetValues<T>().Distinct()
            .ToDictionary(value => value, value => value.ToString());

        public static T Parse(string? text)
        {
            if (text != null && _values.TryGetValue(text, out var value)) return value;
            return ParseEnumString(typeof(T), text) is T parsed ? parsed : default;
        }

        public static string Name(T value) => _names.TryGetValue(value, out var name) ? name : value.ToString();
    }
}
