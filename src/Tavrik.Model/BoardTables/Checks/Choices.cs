using System.Reflection;

namespace Tavrik.Data;

/// <summary>What a wrong name in the content is answered with: all that would be right, at the end of the message.</summary>
public static class Choices
{
    /// <summary>Begins the list.</summary>
    public const string Start = ". There are ";

    public static string Of(IEnumerable<string> names) => Start + string.Join(", ", names);

    public static string OfFields(Type record) =>
        Of(record.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(static field => field.Name));

    /// <summary>Nothing unless the values have names.</summary>
    public static string OfValues(Type type) => type.IsEnum ? Of(type.GetEnumNames()) : "";
}
