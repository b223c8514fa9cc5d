using System.Globalization;
using System.Text.RegularExpressions;

namespace Tavrik.Model;

/// <summary>
/// Lets a text choose its words by a number, for example "{0} {0:dish|dishes}", and write names in small letters: "{0:small}".
/// Also writes numbers with commas.
/// </summary>
sealed partial class CountedWords : IFormatProvider, ICustomFormatter
{
    public static readonly CountedWords Instance = new();

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : CultureInfo.InvariantCulture.GetFormat(formatType!);

    public string Format(string? format, object? value, IFormatProvider? provider)
    {
        if (format?.Split('|') is [var one, var many])
            return Mark().Replace(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "", "") == "1" ? one : many;
        if (format == "small") return value?.ToString()?.ToLowerInvariant() ?? "";
        if (format == null && value is int) format = "#,0";
        return value is IFormattable number ? number.ToString(format, CultureInfo.InvariantCulture) : value?.ToString() ?? "";
    }

    // Tags around a number, for example for its colour.
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Mark();
}
