using System.Globalization;
using System.Text;

namespace StateMonitoring;

/// <summary>Converts the data of games to lines of text.</summary>
static class EntryText
{
    /// <summary>Returns a value and all its fields in one line.</summary>
    public static string Of(StateNode node)
    {
        var line = new StringBuilder();
        // The text of a record already begins with its type.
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

    /// <summary>Returns a line for each node of a tree. Each line begins with the full path of its node.</summary>
    public static IEnumerable<string> Lines(StateNode node, string path = "")
    {
        path += node.Text;
        yield return string.Join("  ", new[] { path, node.Preview, node.Info, node.Status }.Where(text => !string.IsNullOrEmpty(text)));
        foreach (var child in node.ChildNodes)
            foreach (var line in Lines(child, path + ".")) yield return line;
    }

    /// <summary>Escapes all characters that would move the cursor or hide text. They could come from the names of other players.</summary>
    public static string Printable(string text)
    {
        var line = new StringBuilder(text.Length);
        foreach (var c in text)
        {
            if (c == '\n') line.Append("\\n");
            else if (char.GetUnicodeCategory(c) is UnicodeCategory.Control or UnicodeCategory.Format
                or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)
                line.Append($"\\u{(int)c:x4}");
            else line.Append(c);
        }
        return line.ToString();
    }
}
