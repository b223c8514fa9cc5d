using System.Buffers.Binary;
using System.Globalization;
using System.Text;

namespace Halvex.Json;

// These methods never throw an exception. They convert other types of elements if possible, and otherwise return a default value.
partial class BsonDataReader
{
    /// <summary>
    /// Whether the element is null. This is false for missing elements, so that their records are created with default values.
    /// </summary>
    public bool ReadIsEmpty() => _type == BsonType.Null;

    public string? ReadTypeName() => _type == BsonType.Document ? Node("@type").ReadString() : null;

    public bool ReadBoolean() => _type == BsonType.Boolean && _data[_start] != 0;
    public byte ReadByte() => (byte)ReadInt32();
    public sbyte ReadSByte() => (sbyte)ReadInt32();
    public short ReadInt16() => (short)ReadInt32();
    public ushort ReadUInt16() => (ushort)ReadInt32();

    public int ReadInt32() => _type switch
    {
        BsonType.Int32 => BinaryPrimitives.ReadInt32LittleEndian(Value),
        BsonType.Int64 => (int)BinaryPrimitives.ReadInt64LittleEndian(Value),
        BsonType.Double => int.CreateSaturating(BinaryPrimitives.ReadDoubleLittleEndian(Value)),
        _ => 0,
    };

    public uint ReadUInt32() => (uint)ReadInt64();

    public long ReadInt64() => _type switch
    {
        BsonType.Int32 => BinaryPrimitives.ReadInt32LittleEndian(Value),
        BsonType.Int64 => BinaryPrimitives.ReadInt64LittleEndian(Value),
        BsonType.Double => long.CreateSaturating(BinaryPrimitives.ReadDoubleLittleEndian(Value)),
        _ => 0,
    };

    public ulong ReadUInt64() => ulong.TryParse(ReadString(), CultureInfo.InvariantCulture, out var value) ? value : 0;

    public float ReadSingle() => (float)ReadDouble();

    public double ReadDouble() => _type switch
    {
        BsonType.Double => BinaryPrimitives.ReadDoubleLittleEndian(Value),
        BsonType.Int32 or BsonType.Int64 => ReadInt64(),
        BsonType.Null => double.NaN,
        _ => 0,
    };

    public string? ReadString() => _type switch
    {
        BsonType.String => Text(Value[4..]),
        BsonType.Binary => Text(Value[5..]),
        BsonType.Int32 or BsonType.Int64 => ReadInt64().ToString(CultureInfo.InvariantCulture),
        BsonType.Double => ReadDouble().ToString(CultureInfo.InvariantCulture),
        _ => null,
    };

    /// <summary>Reads a date in UTC. Returns the default date if there is none or if it is out of range.</summary>
    public DateTime ReadDateTime()
    {
        if (_type != BsonType.DateTime) return default;
        var milliseconds = BinaryPrimitives.ReadInt64LittleEndian(Value);
        return milliseconds >= -BsonFormat.EpochMilliseconds
            && milliseconds <= DateTime.MaxValue.Ticks / TimeSpan.TicksPerMillisecond - BsonFormat.EpochMilliseconds
            ? new((milliseconds + BsonFormat.EpochMilliseconds) * TimeSpan.TicksPerMillisecond, DateTimeKind.Utc)
            : default;
    }

    public byte[] ReadBytes() => _type == BsonType.Binary ? Value[5..].ToArray() : [];

    static string Text(ReadOnlySpan<byte> bytes) => Encoding.UTF8.GetString(bytes.TrimEnd((byte)0));
}
