/*
 * Wraps the UTF-8 encoding for strings and byte arrays, and reads streams from their current
 * position to the end.
 */
using System.Text;

namespace Halvex.Helpers;

/// <summary>Converts texts to UTF-8 bytes and back.</summary>
public static class ByteHelpers
{
    /// <summary>
    /// Returns the number of bytes written. The array needs room for GetUTF8Length(s) bytes from
    /// the index on, or an exception is thrown.
    /// </summary>
    public static int ToUTF8Bytes(string s, byte[] bytes, int index) => Encoding.UTF8.GetBytes(s, 0, s.Length, bytes, index);
    public static int GetUTF8Length(string s) => Encoding.UTF8.GetByteCount(s);
    public static string GetUTF8String(byte[] bytes, int index, int count) => Encoding.UTF8.GetString(bytes, index, count);
}

/// <summary>Reads the rest of a stream without closing it.</summary>
public static class StreamHelper
{
    public static string ReadAllText(this Stream input)
    {
        // UTF-8 is only the default: a byte order mark at the start selects another encoding, such
        // as UTF-16.
        using var reader = new StreamReader(input, Encoding.UTF8, detectEncodingFromByteOrderMarks: true, leaveOpen: true);
        return reader.ReadToEnd();
    }

    public static byte[] ReadAllBytes(this Stream input)
    {
        using var memory = new MemoryStream();
        input.CopyTo(memory);
        return memory.ToArray();
    }
}
