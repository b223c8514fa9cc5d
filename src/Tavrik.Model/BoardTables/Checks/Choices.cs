using System.Reflection;

namespace Tavrik.Data;

/// <summary>Lists all valid names at the end of a message about a wrong name in the content.</summary>
public static class Choices
{
    /// <summary>The words before the list.</summary>
    public const string Start = ". There are ";

    public static string Of(IEnumerable<string> names) => Start + string.Join(", ", names);

    public static string OfFields(Type record) =>
        Of(record.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(static field => field.Name));

    /// <summary>Returns the list of an enumeration's values, or an empty text for any other type.</summary>
    public static string OfValues(Type type) => type.IsEnum ? Of(type.GetEnumNames()) : "";
}
