/*
 * Renders a value as JSON-like text by recursion: ToString formats scalars itself and passes each
 * element of a document or array to ShowElement, which calls ToString again. The static methods
 * let BsonDataWriter show bytes at a given position.
 */
using System.Text;

namespace Halvex.Json;

partial class BsonDataReader
{
    /// <summary>Returns the value as text, for logs and the debugger.</summary>
    public override string ToString()
    {
        switch (_type)
        {
            case BsonType.Missing or BsonType.Null: return "null";
            case BsonType.Boolean: return ReadBoolean() ? "true" : "false";
            case BsonType.DateTime: return $"{ReadDateTime():O}";
            case BsonType.String: return $"\"{ReadString()}\"";
            case BsonType.Binary: return Convert.ToHexString(ReadBytes());
            case not (BsonType.Document or BsonType.Array): return ReadString() ?? "";
        }
        var isArray = _type == BsonType.Array;
        var elements = new List<string>();
        // Skips the four length bytes and stops before the closing zero. An empty document has
        // five bytes, so 4 < 4 fails at once and the result is {}.
        for (var at = _start + 4; at < _end - 1;) elements.Add(ShowElement(ref at, isNamed: !isArray));
        return isArray ? $"[{string.Join(", ", elements)}]" : $"{{{string.Join(", ", elements)}}}";
    }

    internal static string Show(byte[] data, BsonType type, int start)
    {
        var reader = new BsonDataReader(data, type);
        reader.MoveTo(type, start, start + (int)BsonFormat.SizeOf(type, data.AsSpan(start)));
        return reader.ToString();
    }

    internal static string ShowElement(byte[] data, int start) => new BsonDataReader(data, default).ShowElement(ref start, isNamed: false);

    string ShowElement(ref int at, bool isNamed)
    {
        var name = _data.AsSpan(at + 1);
        name = name[..name.IndexOf((byte)0)];
        // A new reader, not the shared child, keeps a debugger's ToString from moving a read in
        // progress.
        var element = new BsonDataReader(this);
        Step(ref at, name.Length, element);
        return isNamed ? $"\"{Encoding.UTF8.GetString(name)}\": {element}" : element.ToString();
    }
}
