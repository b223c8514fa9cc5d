using System.Globalization;
using System.Text;

namespace StateMonitoring;

/// <summary>Puts what games send into lines.</summary>
static class EntryText
{
    /// <summary>A value with all its fields in one line.</summary>
    public static string Of(StateNode node)
    {
        var line = new StringBuilder();
        // A record begins with its type anyway.
        Append(node, node.ChildNodes.Where(field => field.Text?.StartsWith("@type : ", StringComparison.Ordinal) != true));
        return line.ToString();

        void Append(StateNode node, IEnumerable<StateNode> children)
        {
            line.Append(node.Text);
            var separator = " (";
            foreach (var child in children)
            {
                line.Append(separator);
                Append(child, child.ChildNodes);
                separator = ", ";
            }
            if (separator == ", ") line.Append(')');
        }
    }

    /// <summary>A tree with a line for each node, which begins with its whole path.</summary>
    public static IEnumerable<string> Lines(StateNode node, string path = "")
    {
        path += node.Text;
        yield return string.Join("  ", new[] { path, node.Preview, node.Info, node.Status }.Where(text => !string.IsNullOrEmpty(text)));
        foreach (var child in node.ChildNodes)
            foreach (var line in Lines(child, path + ".")) yield return line;
    }

    /// <summary>Writes out what would move the cursor or hide text: other players' names come through here.</summary>
    public static string Printable(string text)
    {
        var line = new StringBuilder(text.Length);
        foreach (var c in text)
        {
            if (c == '\n') line.Append("\\n");
            else if (char.GetUnicodeCategory(c) is UnicodeCategory.Control or UnicodeCategory.Format
                or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)
                line.Append(CultureInfo.InvariantCulture, $"\\u{(int)c:x4}");
            else line.Append(c);
        }
        return line.ToString();
    }
}
