using System.Text;

namespace Stage;

/// <summary>
/// Decides where a line can end: after spaces and hyphens, and before or after any Chinese or Japanese character. Also knows
/// the kinds of Chinese punctuation marks.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "，。！？；：、）》」』】”’…·,.!?;:)]}%";
    const string NeverLast = "（《「『【“‘([{";
    const string Pauses = "，。！？；：、）》」』】”’…-";

    public static bool IsAllowed(Rune before, Rune after)
    {
        if (Rune.IsWhiteSpace(after) || Has(NeverFirst, after) || Has(NeverLast, before)) return false;
        return Rune.IsWhiteSpace(before) || before.Value == '-' || IsIdeograph(before) || IsIdeograph(after);
    }

    /// <summary>Whether a reader pauses after this character. Line breaks in other places can split a Chinese word.</summary>
    public static bool IsPause(Rune before) => Rune.IsWhiteSpace(before) || Has(Pauses, before);

    /// <summary>Whether the right half of this character is blank.</summary>
    public static bool IsStop(Rune rune) => Has("，。！？；：、", rune);

    public static bool IsOpening(Rune rune) => Has("「『（《【", rune);

    public static bool IsClosing(Rune rune) => Has("”’」』）》】", rune);

    static bool IsIdeograph(Rune rune) =>
        rune.Value is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    static bool Has(string set, Rune rune) => rune.IsBmp && set.Contains((char)rune.Value);
}
