using System.Globalization;
using System.Text;

namespace Tavrik.Model;

/// <summary>How players are named, and how long names may be.</summary>
public static class NameHelper
{
    /// <summary>What to call a player or an opponent who may have no name.</summary>
    public static string GetDisplayName(string? name, long id) =>
        !string.IsNullOrEmpty(name) ? name : id != 0 ? string.Create(CultureInfo.InvariantCulture, $"ID:{id}") : "System";

    /// <summary>In bytes, so that a Chinese character takes more room than a letter.</summary>
    public static int GetWideStringLength(string? text) => Encoding.UTF8.GetByteCount(text ?? "");

    public static bool IsTextWidthValid(string? text, int minLen, int maxLen)
    {
        var length = GetWideStringLength(text);
        return length >= minLen && length <= maxLen;
    }
}
