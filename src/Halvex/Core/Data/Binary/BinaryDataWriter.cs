using System.Buffers.Binary;
using System.Text;

namespace Halvex;

/// <summary>
/// Writes the binary format. It contains values without names, in little-endian order, so they must be read in the
/// order in which they were written. The network also uses this class as a buffer for its frames.
/// </summary>
[MultiThreadSecurity(MultiThreadSecurityMethods.Insecure)]
public sealed class BinaryDataWriter(int initialCapacity = 256) : IDataWriter, IDataArrayWriter
{
    byte[] _buffer = new byte[initialCapacity];

    /// <summary>The position of the next byte, and so the number of bytes written. It can be changed freely.</summary>
    public int Offset { get; set; }

    /// <summary>The current buffer, which is replaced when it has to grow. Only the bytes before <see cref="Offset"/> are valid.</summary>
    public byte[] Buffer => _buffer;

    public byte[] ToBytes()
    {
        EnsureTotalLength(Offset);
        return _buffer.AsSpan(0, Offset).ToArray();
    }

    public void Reset() => Offset = 0;

    public void EnsureSize(int size) => EnsureTotalLength(checked(Offset + size));

    public void EnsureTotalLength(int length)
    {
        if (length <= _buffer.Length) return;
        var capacity = Math.Max(_buffer.Length, 1L);
        while (capacity < length) capacity *= 2;
        Array.Resize(ref _buffer, (int)Math.Min(capacity, Array.MaxLength));
    }

    /// <summary>Appends bytes without their length.</summary>
    public void WriteRawBytes(byte[] b, int offset, int length) => b.AsSpan(offset, length).CopyTo(Take(length));

    public IDataWriter Node(string name) => this;

    public IDataArrayWriter Nodes(string name, int count)
    {
        if (count is < 0 or > ushort.MaxValue)
            throw new InvalidOperationException($"The list {name} has {count} items; the binary format holds {ushort.MaxValue}.");
        WriteUInt16((ushort)count);
        return this;
    }

    public IDataWriter Item() => this;
    public void Finish() { }

    public void WriteTypeName(string typeName)
    {
        ObjectType.ThrowIfEmpty(typeName, nameof(typeName));
        var length = Encoding.UTF8.GetByteCount(typeName);
        if (length > byte.MaxValue) throw new InvalidOperationException("The type name is too long: " + typeName);
        WriteByte((byte)length);
        Encoding.UTF8.GetBytes(typeName, Take(length));
    }

    public void WriteEmpty(bool empty) => WriteByte(empty ? (byte)0 : (byte)1);
    public void WriteBoolean(bool value) => WriteByte(value ? (byte)1 : (byte)0);
    public void WriteByte(byte value) => Take(1)[0] = value;
    public void WriteSByte(sbyte value) => throw new NotImplementedException("The binary format has no signed byte.");
    public void WriteInt16(short value) => BinaryPrimitives.WriteInt16LittleEndian(Take(2), value);
    public void WriteUInt16(ushort value) => BinaryPrimitives.WriteUInt16LittleEndian(Take(2), value);
    public void WriteInt32(int value) => BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);
    public void WriteUInt32(uint value) => BinaryPrimitives.WriteUInt32LittleEndian(Take(4), value);
    public void WriteInt64(long value) => BinaryPrimitives.WriteInt64LittleEndian(Take(8), value);
    public void WriteUInt64(ulong value) => BinaryPrimitives.WriteUInt64LittleEndian(Take(8), value);
    public void WriteSingle(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);
    public void WriteDouble(double value) => BinaryPrimitives.WriteDoubleLittleEndian(Take(8), value);

    /// <summary>
    /// Writes a text after its length, which takes two bytes, or six bytes that start with FF FF. Null is written as an empty text.
    /// </summary>
    public void WriteString(string? value)
    {
        var length = Encoding.UTF8.GetByteCount(value ?? "");
        WriteUInt16((ushort)Math.Min(length, ushort.MaxValue));
        if (length >= ushort.MaxValue) WriteInt32(length);
        Encoding.UTF8.GetBytes(value ?? "", Take(length));
    }

    /// <summary>Writes the ticks. The date's kind is lost.</summary>
    public void WriteDateTime(DateTime value) => WriteInt64(value.Ticks);

    public void WriteBytes(byte[] b, int offset, int length)
    {
        var bytes = b.AsSpan(offset, length);
        WriteInt32(length);
        bytes.CopyTo(Take(length));
    }

    /// <summary>Reserves bytes at the offset and moves the offset behind them.</summary>
    internal Span<byte> Take(int size)
    {
        EnsureSize(size);
        var span = _buffer.AsSpan(Offset, size);
        Offset += size;
        return span;
    }
}
