/*
 * Builds the line in one StringBuilder that all steps share. Append chooses the format by the
 * value's run-time type. For a registered record it passes a Fields visitor to the record's
 * exchanger, and the visitor calls Append again for each field it prints.
 */
using System.Collections;
using System.Globalization;
using System.Text;

namespace Halvex;

/// <summary>
/// Prints a value in a short line for a log. Empty fields of records are left out, secret fields are replaced by "***",
/// and long texts and lists are cut.
/// </summary>
public static class RecordText
{
    const int MaxTextLength = 60;
    const int MaxItems = 5;
    /// <summary>
    /// Limits nested records only, as lists pass the depth on unchanged. Records at depths 0 to 3
    /// print their fields, and one at depth 4 prints just its name and "{…}".
    /// </summary>
    const int MaxDepth = 4;

    public static string Of(object? value)
    {
        var line = new StringBuilder();
        Append(line, value, 0);
        return line.ToString();
    }

    static void Append(StringBuilder line, object? value, int depth)
    {
        // The order of the cases matters. Primitives are registered with an exchanger that visits
        // nothing, so without the IsPrimitive check the number 5 would print as "Int32{}" instead
        // of reaching the cases below.
        switch (value)
        {
            case null:
                line.Append("null");
                break;
            case string text:
                line.Append('"').Append(Cut(text)).Append('"');
                break;
            case IList list:
                AppendList(line, list, depth);
                break;
            case var _ when ObjectType.GetClassTypeInfo(value.GetType()) is { Exchanger: { } visit } info && !info.IsPrimitive():
                line.Append(value.GetType().Name).Append('{');
                if (depth < MaxDepth) visit(value, new Fields(line, info, depth + 1));
                else line.Append('…');
                line.Append('}');
                break;
            case DateTime date:
                line.Append(date.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));
                break;
            case bool or IFormattable:
                line.Append(Convert.ToString(value, CultureInfo.InvariantCulture));
                break;
            // An unregistered object could print its secrets, so only the name of its type is used.
            default:
                line.Append(value.GetType().Name);
                break;
        }
    }

    static void AppendList(StringBuilder line, IList list, int depth)
    {
        line.Append('[');
        for (var i = 0; i < list.Count && i < MaxItems; i++)
        {
            if (i > 0) line.Append(", ");
            Append(line, list[i], depth);
        }
        // A list of 7 items prints the first 5, then ", … 7 in all".
        if (list.Count > MaxItems) line.Append(CultureInfo.InvariantCulture, $", … {list.Count} in all");
        line.Append(']');
    }

    static string Cut(string text)
    {
        // Cutting comes first, so at most 60 characters of the text are kept, plus the ellipsis.
        // Line breaks then become spaces, which keeps the log entry on one line.
        if (text.Length > MaxTextLength) text = text[..MaxTextLength] + "…";
        return text.ReplaceLineEndings(" ");
    }

    sealed class Fields(StringBuilder line, ClassTypeInfo info, int depth) : IExchange
    {
        bool _follows;

        public object? Exchange(string name, object? value)
        {
            var isSecret = info.SecretFields.Contains(name);
            // A secret field is printed as "***" even when it is empty, so the output doesn't tell
            // whether it is set.
            if (!isSecret && IsDefault(value)) return value;
            if (_follows) line.Append(", ");
            _follows = true;
            line.Append(name).Append('=');
            if (isSecret) line.Append("***");
            else Append(line, value, depth);
            return value;
        }

        /// <summary>
        /// A value type is compared with a new instance of its own type, so 0, an enumeration value
        /// of 0 and an unset DateTime are all left out.
        /// </summary>
        static bool IsDefault(object? value) => value switch
        {
            null or "" or false or ICollection { Count: 0 } => true,
            ValueType => value.Equals(Activator.CreateInstance(value.GetType())),
            _ => false,
        };
    }
}
