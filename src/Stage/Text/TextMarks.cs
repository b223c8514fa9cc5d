using System.Text;

namespace Stage;

/// <summary>Reads colour marks: <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c>, also with alpha, and one within the other.</summary>
public static class TextMarks
{
    const string Open = "<color=";
    const string Close = "</color>";

    // Behind "<" it keeps a mark from being one. It has no width, and isn't drawn.
    const char Joiner = '\u2060';

    /// <summary>What somebody wrote, to be put into a text with marks: its own show as they were typed.</summary>
    public static string Plain(string? text) => text?.Replace("<", "<" + Joiner) ?? "";

    /// <summary>Adds the text's letters. Marks that say nothing sensible stay visible.</summary>
    internal static void Read(ReadOnlySpan<char> text, bool marks, List<Letter> letters)
    {
        // Most texts have no marks, and some change in every step.
        Stack<Color>? colors = null;
        while (text.Length > 0)
        {
            if (marks && text[0] == '<' && ReadMark(text, ref colors) is > 0 and var length)
            {
                text = text[length..];
                continue;
            }
            Rune.DecodeFromUtf16(text, out var rune, out var used);
            text = text[used..];
            if (rune.Value is not ('\r' or Joiner))
                letters.Add(new(rune, colors is { Count: > 0 } ? colors.Peek() : null, 0, 0, 0));
        }
    }

    static int ReadMark(ReadOnlySpan<char> text, ref Stack<Color>? colors)
    {
        if (text.StartsWith(Close, StringComparison.OrdinalIgnoreCase))
            return colors is not null && colors.TryPop(out _) ? Close.Length : 0;
        var end = text.IndexOf('>');
        if (end < 0 || !text.StartsWith(Open, StringComparison.OrdinalIgnoreCase)
            || !Color.TryParse(text[Open.Length..end].Trim('"'), out var color))
            return 0;
        (colors ??= new()).Push(color);
        return end + 1;
    }
}
