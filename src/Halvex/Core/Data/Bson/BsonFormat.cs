using System.Buffers.Binary;
using System.Text;

namespace Halvex.Json;

/// <summary>
/// The types of BSON elements that messages use. <see cref="Missing"/> isn't part of BSON, and stands for elements that don't exist.
/// </summary>
enum BsonType : byte
{
    Missing = 0,
    Double = 1,
    String = 2,
    Document = 3,
    Array = 4,
    Binary = 5,
    Boolean = 8,
    DateTime = 9,
    Null = 10,
    Int32 = 16,
    Int64 = 18,
}

/// <summary>The layout of BSON documents.</summary>
static class BsonFormat
{
    public const long EpochMilliseconds = 62_135_596_800_000;

    /// <summary>Checks a complete document, so that readers can rely on all lengths and types in it.</summary>
    public static void Check(ReadOnlySpan<byte> document, BsonType kind = BsonType.Document, int level = 1)
    {
        if (level > Nesting.MaxLevels) throw new DataException($"A BSON document nests deeper than {Nesting.MaxLevels} levels.");
        if (document.Length < 5 || BinaryPrimitives.ReadInt32LittleEndian(document) != document.Length || document[^1] != 0)
            throw Damaged();

        var names = new BsonNameFilter();
        var rest = document[4..^1];
        while (rest.Length > 0)
        {
            var type = (BsonType)rest[0];
            var name = rest[1..].IndexOf((byte)0);
            if (name < 0) throw Damaged();
            if (kind == BsonType.Document) names.Add(rest.Slice(1, name));
            rest = rest[(name + 2)..];

            var size = SizeOf(type, rest);
            if (size < 0 || size > rest.Length) throw Damaged();
            if (type is BsonType.Document or BsonType.Array) Check(rest[..(int)size], type, level + 1);
            if (type == BsonType.String && (size < 5 || rest[(int)size - 1] != 0)) throw Damaged();
            rest = rest[(int)size..];
        }
        if (names.MayRepeat && FindRepeatedName(document) is { } repeated)
            throw new DataException($"A BSON document has two elements with the name \"{repeated}\".");
    }

    /// <summary>Returns a name that two elements of a complete document have, or null if there is none.</summary>
    public static string? FindRepeatedName(ReadOnlySpan<byte> document)
    {
        var names = new HashSet<string>(StringComparer.Ordinal);
        for (var rest = document[4..^1]; rest.Length > 0;)
        {
            var type = (BsonType)rest[0];
            var name = rest.Slice(1, rest[1..].IndexOf((byte)0));
            if (!names.Add(Encoding.UTF8.GetString(name))) return Encoding.UTF8.GetString(name);
            rest = rest[(name.Length + 2)..];
            rest = rest[(int)SizeOf(type, rest)..];
        }
        return null;
    }

    /// <summary>Returns the length of the value at the beginning of these bytes.</summary>
    public static long SizeOf(BsonType type, ReadOnlySpan<byte> value)
    {
        switch (type)
        {
            case BsonType.Null: return 0;
            case BsonType.Boolean: return 1;
            case BsonType.Int32: return 4;
            case BsonType.Double or BsonType.DateTime or BsonType.Int64: return 8;
        }
        if (value.Length < 4) throw Damaged();
        long length = BinaryPrimitives.ReadInt32LittleEndian(value);
        return type switch
        {
            BsonType.Document or BsonType.Array => length,
            BsonType.String => 4 + length,
            BsonType.Binary when length >= 0 => 5 + length,
            BsonType.Binary => throw Damaged(),
            _ => throw new DataException($"A BSON element has the unknown kind {(byte)type}."),
        };
    }

    static DataException Damaged() => new("These bytes are no complete BSON document.");
}
