/*
 * Moves single values and arrays between the game's types and a packet. The methods for single
 * values forward to the packet, while those for arrays share ReadItems and WriteItems, which put a
 * 16-bit count before the items. Neither types nor names are passed to the packet, so a reader
 * must ask for the same types in the same order in which they were written.
 */
namespace Tavrik.Data;

/// <summary>Reads and writes the values of packets. An array consists of its length in 16 bits, followed by its items.</summary>
public static class ValueFormatter
{
    /// <summary>
    /// These methods aren't extensions, so they are called through the class. A call such as
    /// reader.ReadInt32() goes straight to the interface.
    /// </summary>
    public static bool ReadBoolean(IPacketReader reader) => reader.ReadBoolean();
    public static byte ReadByte(IPacketReader reader) => reader.ReadByte();
    public static short ReadInt16(IPacketReader reader) => reader.ReadInt16();
    public static int ReadInt32(IPacketReader reader) => reader.ReadInt32();
    public static long ReadInt64(IPacketReader reader) => reader.ReadInt64();
    public static ushort ReadUInt16(IPacketReader reader) => reader.ReadUInt16();
    public static uint ReadUInt32(IPacketReader reader) => reader.ReadUInt32();
    public static ulong ReadUInt64(IPacketReader reader) => reader.ReadUInt64();
    public static float ReadSingle(IPacketReader reader) => reader.ReadSingle();
    public static double ReadDouble(IPacketReader reader) => reader.ReadDouble();
    public static string ReadString(IPacketReader reader) => reader.ReadString();

    public static void WriteBoolean(IPacketWriter writer, bool value) => writer.WriteBoolean(value);
    public static void WriteByte(IPacketWriter writer, byte value) => writer.WriteByte(value);
    public static void WriteInt16(IPacketWriter writer, short value) => writer.WriteInt16(value);
    public static void WriteInt32(IPacketWriter writer, int value) => writer.WriteInt32(value);
    public static void WriteInt64(IPacketWriter writer, long value) => writer.WriteInt64(value);
    public static void WriteUInt16(IPacketWriter writer, ushort value) => writer.WriteUInt16(value);
    public static void WriteUInt32(IPacketWriter writer, uint value) => writer.WriteUInt32(value);
    public static void WriteUInt64(IPacketWriter writer, ulong value) => writer.WriteUInt64(value);
    public static void WriteSingle(IPacketWriter writer, float value) => writer.WriteSingle(value);
    public static void WriteDouble(IPacketWriter writer, double value) => writer.WriteDouble(value);
    public static void WriteString(IPacketWriter writer, string value) => writer.WriteString(value);

    /// <summary>
    /// The method group is bound to this reader, and ReadItems calls it once per item. Since the
    /// count is read first, the packet must stand at the start of an array, not at its first item.
    /// </summary>
    public static bool[] ReadBooleanArray(this IPacketReader reader) => ReadItems(reader, reader.ReadBoolean);
    public static byte[] ReadByteArray(this IPacketReader reader) => ReadItems(reader, reader.ReadByte);
    public static sbyte[] ReadSByteArray(this IPacketReader reader) => ReadItems(reader, reader.ReadSByte);
    public static short[] ReadInt16Array(this IPacketReader reader) => ReadItems(reader, reader.ReadInt16);
    public static int[] ReadInt32Array(this IPacketReader reader) => ReadItems(reader, reader.ReadInt32);
    public static long[] ReadInt64Array(this IPacketReader reader) => ReadItems(reader, reader.ReadInt64);
    public static ushort[] ReadUInt16Array(this IPacketReader reader) => ReadItems(reader, reader.ReadUInt16);
    public static uint[] ReadUInt32Array(this IPacketReader reader) => ReadItems(reader, reader.ReadUInt32);
    public static ulong[] ReadUInt64Array(this IPacketReader reader) => ReadItems(reader, reader.ReadUInt64);
    public static float[] ReadSingleArray(this IPacketReader reader) => ReadItems(reader, reader.ReadSingle);
    public static double[] ReadDoubleArray(this IPacketReader reader) => ReadItems(reader, reader.ReadDouble);
    public static string[] ReadStringArray(this IPacketReader reader) => ReadItems(reader, reader.ReadString);
    /// <summary>
    /// This has the same format as ReadByteArray, so arrays written under either name can be read
    /// under the other.
    /// </summary>
    public static byte[] ReadUInt8Array(this IPacketReader reader) => reader.ReadByteArray();

    /// <summary>
    /// Each of these methods must use the same item type as its reading counterpart. The array { 5,
    /// 7 } in WriteInt32Array becomes the count 2, then 5, then 7.
    /// </summary>
    public static void WriteBooleanArray(this IPacketWriter writer, bool[] values) => WriteItems(writer, values, writer.WriteBoolean);
    public static void WriteByteArray(this IPacketWriter writer, byte[] values) => WriteItems(writer, values, writer.WriteByte);
    public static void WriteSByteArray(this IPacketWriter writer, sbyte[] values) => WriteItems(writer, values, writer.WriteSByte);
    public static void WriteInt16Array(this IPacketWriter writer, short[] values) => WriteItems(writer, values, writer.WriteInt16);
    public static void WriteInt32Array(this IPacketWriter writer, int[] values) => WriteItems(writer, values, writer.WriteInt32);
    public static void WriteInt64Array(this IPacketWriter writer, long[] values) => WriteItems(writer, values, writer.WriteInt64);
    public static void WriteUInt16Array(this IPacketWriter writer, ushort[] values) => WriteItems(writer, values, writer.WriteUInt16);
    public static void WriteUInt32Array(this IPacketWriter writer, uint[] values) => WriteItems(writer, values, writer.WriteUInt32);
    public static void WriteUInt64Array(this IPacketWriter writer, ulong[] values) => WriteItems(writer, values, writer.WriteUInt64);
    public static void WriteSingleArray(this IPacketWriter writer, float[] values) => WriteItems(writer, values, writer.WriteSingle);
    public static void WriteDoubleArray(this IPacketWriter writer, double[] values) => WriteItems(writer, values, writer.WriteDouble);
    public static void WriteStringArray(this IPacketWriter writer, string[] values) => WriteItems(writer, values, writer.WriteString);
    public static void WriteUInt8Array(this IPacketWriter writer, byte[] values) => writer.WriteByteArray(values);

    /// <summary>
    /// Reads the count, then calls the delegate that many times. An exception from the packet
    /// passes through, and the caller gets no partial array.
    /// </summary>
    static T[] ReadItems<T>(IPacketReader reader, Func<T> read)
    {
        // The count is unsigned, so the length lies between 0 and 65,535. A count of 0 gives an
        // empty array, not null, and no item is read.
        var items = new T[reader.ReadUInt16()];
        for (var i = 0; i < items.Length; i++) items[i] = read();
        return items;
    }

    /// <summary>
    /// Both checks come before the first write, so a rejected array leaves nothing in the packet.
    /// </summary>
    static void WriteItems<T>(IPacketWriter writer, T[] values, Action<T> write)
    {
        // The format has no mark for a null array, so null is refused instead of being written as
        // an empty one.
        ArgumentNullException.ThrowIfNull(values);
        // Without this limit the cast below would drop the upper bits: 65,536 items would be
        // announced as 0, and the reader would take the items for the values that follow the
        // array.
        ArgumentOutOfRangeException.ThrowIfGreaterThan(values.Length, ushort.MaxValue);
        writer.WriteUInt16((ushort)values.Length);
        foreach (var value in values) write(value);
    }
}
