using System.Text;

namespace Stage;

/// <summary>
/// Reads colour marks: <c>&lt;color=#RRGGBB&gt;…&lt;/color&gt;</c>. The colour can include alpha, and marks can be nested.
/// </summary>
public static class TextMarks
{
    const string Open = "<color=";
    const string Close = "</color>";

    // An invisible character without a width. After a "<", it prevents the text from being read as a mark.
    const char Joiner = '\u2060';

    /// <summary>
    /// Prepares a text that somebody has written, so that it can be part of a text with marks. Its own marks have no
    /// effect and stay visible.
    /// </summary>
    public static string Plain(string? text) => text?.Replace("<", "<" + Joiner) ?? "";

    /// <summary>Adds the letters of a text to the list. Invalid marks stay visible.</summary>
    internal static void Read(ReadOnlySpan<char> text, bool marks, List<Letter> letters)
    {
        // Only created when it is needed, because most texts have no marks, and some change in every step.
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
            return colors != null && colors.TryPop(out _) ? Close.Length : 0;
        var end = text.IndexOf('>');
        if (end < 0 || !text.StartsWith(Open, StringComparison.OrdinalIgnoreCase)
            || !Color.TryParse(text[Open.Length..end].Trim('"'), out var color))
            return 0;
        (colors ??= new()).Push(color);
        return end + 1;
    }
}
