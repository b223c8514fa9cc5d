/*
 * Small helpers that format, cut and join texts without depending on the machine's culture in
 * formatting or comparing.
 */
using System.Globalization;

namespace Halvex.Helpers;

/// <summary>Methods that format or shorten texts.</summary>
public static class StringExtensions
{
    public static string Fmt(this string format, params object?[] args) => string.Format(CultureInfo.InvariantCulture, format, args);

    /// <summary>
    /// The count must lie between 0 and the length of the text, otherwise the range throws.
    /// </summary>
    public static string RemoveFromFirst(this string str, int count) => str[count..];
    public static string RemoveFromLast(this string str, int count) => str[..^count];

    /// <summary>
    /// Removes one occurrence at most: "aab" without "a" becomes "ab". A text that doesn't start
    /// with it is returned as it is.
    /// </summary>
    public static string RemoveFromFirst(this string str, string remove) =>
        str.StartsWith(remove, StringComparison.Ordinal) ? str[remove.Length..] : str;

    public static string RemoveFromLast(this string str, string remove) =>
        str.EndsWith(remove, StringComparison.Ordinal) ? str[..^remove.Length] : str;

    /// <summary>Returns the first <paramref name="count"/> characters, or the whole text if it is shorter.</summary>
    public static string? Limit(this string? str, int count) => str?.Length > count ? str[..count] : str;
}

/// <summary>Joins the texts of a sequence.</summary>
public static class ToStringHelper
{
    /// <summary>
    /// Null items show up as "null": 1, null and 3 with "," give "1,null,3". In the overload below,
    /// a null from the function leaves an empty place instead.
    /// </summary>
    public static string ToString<T>(IEnumerable<T> collection, string separator) =>
        ToString(collection, item => item?.ToString() ?? "null", separator);

    public static string ToString<T>(IEnumerable<T> collection, Func<T, string?> toString, string separator) =>
        string.Join(separator, collection.Select(toString));
}
