using System.Text;

namespace Tavrik.Model;

/// <summary>The length of names, in bytes, so that a Chinese character takes more room than a letter.</summary>
public static class NameHelper
{
    public static int GetWideStringLength(string? text) => Encoding.UTF8.GetByteCount(text ?? "");

    public static bool IsTextWidthValid(string? text, int minLen, int maxLen)
    {
        var length = GetWideStringLength(text);
        return length >= minLen && length <= maxLen;
    }
}
