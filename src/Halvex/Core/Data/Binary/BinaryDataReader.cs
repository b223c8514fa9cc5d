/*
 * Decodes little-endian values from a range of a byte array. The fixed-size reads, texts and
 * blocks all go through Take, which has Require check the remaining bytes before it advances
 * Offset. The data holds no names, so Node and Nodes ignore theirs and hand out this same reader
 * with its shared position. A nested record that is read too far or not far enough therefore
 * shifts everything after it.
 */
using System.Buffers.Binary;
using System.Text;

namespace Halvex;

/// <summary>Reads the data of a <see cref="BinaryDataWriter"/>. The values must be read in the order in which they were written.</summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed class BinaryDataReader(byte[] buffer, int offset, int length) : IDataReader
{
    /// <summary>
    /// AsSpan throws if the range leaves the buffer, so the end is always inside it.
    /// </summary>
    readonly int _end = offset + buffer.AsSpan(offset, length).Length;

    public BinaryDataReader(byte[] buffer, int offset = 0) : this(buffer, offset, buffer.Length - offset) { }

    public int Offset { get; private set; } = offset;

    public IDataReader Node(string name) => this;

    /// <summary>
    /// Being an iterator, this reads the count only when the enumeration starts, and reads another
    /// one if it is enumerated again.
    /// </summary>
    public IEnumerable<IDataReader> Nodes(string name)
    {
        var count = ReadUInt16();
        // Each item takes at least one byte, so a higher count means that the data is damaged.
        Require(count);
        for (var i = 0; i < count; i++) yield return this;
    }

    public bool ReadIsEmpty() => ReadByte() == 0;
    public string ReadTypeName() => ReadText(ReadByte());
    public bool ReadBoolean() => ReadByte() != 0;
    public byte ReadByte() => Take(1)[0];
    public sbyte ReadSByte() => throw new NotImplementedException("The binary format has no signed byte.");
    public short ReadInt16() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));
    public ushort ReadUInt16() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));
    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
    public uint ReadUInt32() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));
    public long ReadInt64() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));
    public ulong ReadUInt64() => BinaryPrimitives.ReadUInt64LittleEndian(Take(8));
    public float ReadSingle() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Take(8));

    public string ReadString()
    {
        // FF FF announces a four-byte length, so 65,534 bytes still use the short form and 65,535
        // the long one.
        var length = ReadUInt16();
        return ReadText(length == ushort.MaxValue ? ReadInt32() : length);
    }

    public DateTime ReadDateTime() => new(ReadInt64());

    public byte[] ReadBytes()
    {
        var length = ReadInt32();
        if (length < 0) throw new OverflowException("A block of bytes has a negative length.");
        return Take(length).ToArray();
    }

    string ReadText(int length) => Encoding.UTF8.GetString(Take(length));

    ReadOnlySpan<byte> Take(int size)
    {
        Require(size);
        var span = buffer.AsSpan(Offset, size);
        Offset += size;
        return span;
    }

    void Require(int size)
    {
        // Comparing with the remaining bytes avoids the sum Offset + size, which could overflow
        // for a huge size and pass the check.
        if (size < 0 || size > _end - Offset)
            throw new ArgumentOutOfRangeException(nameof(size), size, $"Only {_end - Offset} bytes are left.");
    }
}
