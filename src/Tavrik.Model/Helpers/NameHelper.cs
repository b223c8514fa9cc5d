using System.Globalization;
using System.Text;

namespace Tavrik.Model;

/// <summary>Provides the displayed names of players, and checks the length of names.</summary>
public static class NameHelper
{
    /// <summary>Returns the name to display for a player. Players without a name are shown with their id.</summary>
    public static string GetDisplayName(string? name, long id) =>
        !string.IsNullOrEmpty(name) ? name : id != 0 ? string.Create(CultureInfo.InvariantCulture, $"ID:{id}") : "System";

    /// <summary>Returns the length of a text in bytes, because a Chinese character is wider than a letter.</summary>
    public static int GetWideStringLength(string? text) => Encoding.UTF8.GetByteCount(text ?? "");

    public static bool IsTextWidthValid(string? text, int minLen, int maxLen)
    {
        var length = GetWideStringLength(text);
        return length >= minLen && length <= maxLen;
    }
}
