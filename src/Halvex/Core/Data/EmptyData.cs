/*
 * Stands in for real readers and writers where there is nothing to read or keep, so that callers
 * can run their usual sequence of calls without checking for null. The classes hold no state, so
 * one shared instance of each serves any number of callers. Nested calls stay within these
 * classes: a child node is again an empty reader or writer, and an array writer hands out the
 * empty writer for its items.
 */
namespace Halvex;

/// <summary>A reader without data, which returns default values.</summary>
public sealed class EmptyDataReader : IDataReader
{
    public static readonly EmptyDataReader Empty = new();

    /// <summary>
    /// Returning the same reader lets a path of any depth be followed, for example when
    /// JsonDataReader finds no object to descend into.
    /// </summary>
    public IDataReader Node(string name) => this;
    public IEnumerable<IDataReader> Nodes(string name) => [];
    public bool ReadIsEmpty() => true;
    public string? ReadTypeName() => null;
    public bool ReadBoolean() => false;
    public byte ReadByte() => 0;
    public sbyte ReadSByte() => 0;
    public short ReadInt16() => 0;
    public ushort ReadUInt16() => 0;
    public int ReadInt32() => 0;
    public uint ReadUInt32() => 0;
    public long ReadInt64() => 0;
    public ulong ReadUInt64() => 0;
    public float ReadSingle() => 0;
    public double ReadDouble() => 0;
    public string? ReadString() => null;
    public DateTime ReadDateTime() => default;
    /// <summary>
    /// Gives an empty array, not null, whereas texts and type names are null here.
    /// </summary>
    public byte[] ReadBytes() => [];
}

/// <summary>A writer that discards everything.</summary>
public sealed class EmptyDataWriter : IDataWriter
{
    public static readonly EmptyDataWriter Empty = new();

    public IDataWriter Node(string name) => Empty;
    /// <summary>
    /// The count is ignored, so callers may still ask for each item and finish the array as usual.
    /// </summary>
    public IDataArrayWriter Nodes(string name, int count) => EmptyDataArrayWriter.Empty;
    public void WriteEmpty(bool empty) { }
    public void WriteTypeName(string typeName) { }
    public void WriteBoolean(bool value) { }
    public void WriteByte(byte value) { }
    public void WriteSByte(sbyte value) { }
    public void WriteInt16(short value) { }
    public void WriteUInt16(ushort value) { }
    public void WriteInt32(int value) { }
    public void WriteUInt32(uint value) { }
    public void WriteInt64(long value) { }
    public void WriteUInt64(ulong value) { }
    public void WriteSingle(float value) { }
    public void WriteDouble(double value) { }
    public void WriteString(string? value) { }
    public void WriteDateTime(DateTime value) { }
    public void WriteBytes(byte[] b, int offset, int length) { }
}

/// <summary>A writer that discards all items of an array.</summary>
public sealed class EmptyDataArrayWriter : IDataArrayWriter
{
    public static readonly EmptyDataArrayWriter Empty = new();

    public IDataWriter Item() => EmptyDataWriter.Empty;
    public void Finish() { }
}
