using System.Globalization;
using System.Text;
using Tavrik.GuildModel;

namespace Tavrik.Model;

/// <summary>Provides the displayed names of players and guilds, and cleans and checks the names that players choose.</summary>
public static class NameHelper
{
    /// <summary>
    /// Returns the name to display for a player. Neighbours have one in each language. Players without a name are shown with their id.
    /// </summary>
    public static string GetDisplayName(string? name, long id) => DataStorage.GetObject<ClientTextInfo>($"Neighbour_{id}")?.Text
        ?? (!string.IsNullOrEmpty(name) ? name : id != 0 ? $"ID:{id}" : "System");

    /// <summary>
    /// Returns the name to display for a guild. The neighbours' guilds have one in each language, until they get another name.
    /// </summary>
    public static string GetGuildName(string? id, string? name) =>
        DataStorage.GetObject<GuildData>(id) is { } neighbours && neighbours.Name == name ? ClientTextInfo.GetNameOf<GuildData>(id) : name ?? "";

    public static string GetGuildDescription(GuildData guild)
    {
        var isOriginal = DataStorage.GetObject<GuildData>(guild.Id)?.Description == guild.Description;
        return (isOriginal ? DataStorage.GetObject<ClientTextInfo>(guild.Id)?.Description : null) ?? guild.Description ?? "";
    }

    /// <summary>Returns the length of a text in bytes, because a Chinese character is wider than a letter.</summary>
    public static int GetWideStringLength(string? text) => Encoding.UTF8.GetByteCount(text ?? "");

    public static bool IsTextWidthValid(string? text, int minLen, int maxLen)
    {
        var length = GetWideStringLength(text);
        return length >= minLen && length <= maxLen;
    }

    /// <summary>
    /// Removes invisible characters from a text that a player has typed, and replaces line breaks and rows of spaces by a
    /// space. Otherwise, two names could look the same, and a text could disturb the window that shows it.
    /// </summary>
    public static string Clean(string? text)
    {
        var runes = (text ?? "").EnumerateRunes().Where(static rune => Rune.IsWhiteSpace(rune) || !IsInvisible(rune));
        return string.Join(' ', string.Concat(runes).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>Whether a cleaned text can be the name of a player or of a guild. Both have the same limits.</summary>
    public static bool IsNameValid(string name) =>
        GuildConfig.Default is { } limits && IsTextWidthValid(name, limits.GuildNameLengthMin, limits.GuildNameLengthMax)
            // Marks such as accents are only visible together with a letter.
            && name.EnumerateRunes().Any(static rune => Rune.IsLetterOrDigit(rune) || Rune.IsPunctuation(rune) || Rune.IsSymbol(rune));

    // Format characters include those that change the direction of the text.
    static bool IsInvisible(Rune rune) => Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format
        or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned
        // These letters, marks and symbols have no shape: joiners, fillers, selectors of variants and the empty Braille cell.
        || rune.Value is 0x034F or 0x115F or 0x1160 or 0x17B4 or 0x17B5 or (>= 0x180B and <= 0x180F) or 0x2800 or 0x3164
            or (>= 0xFE00 and <= 0xFE0F) or 0xFFA0 or (>= 0xE0100 and <= 0xE01EF);
}
