using System.Buffers.Binary;

namespace Halvex.Networking.Client;

/// <summary>
/// Splits the received bytes into frames and decodes their messages. A frame consists of one byte for method and
/// channel (method * 32 + channel), four bytes for the length of the body, and the body.
/// </summary>
public class HalvexPackageFilter(PacketFormatter formatter)
{
    public const int HeaderLength = 5;

    byte[] _bytes = new byte[4096];
    int _start;
    int _end;

    public PacketFormatter Formatter { get; set; } = formatter;

    /// <summary>Free space for received bytes. Call <see cref="Add"/> after writing to it.</summary>
    public Memory<byte> Free
    {
        get
        {
            if (_start > 0)
            {
                _bytes.AsSpan(_start, _end - _start).CopyTo(_bytes);
                _end -= _start;
                _start = 0;
            }
            // The buffer only grows when data has arrived. If it relied on the length in the header, the other side could fill the memory.
            if (_end == _bytes.Length) Array.Resize(ref _bytes, _bytes.Length * 2);
            return _bytes.AsMemory(_end);
        }
    }

    public void Add(int count) => _end += count;

    /// <summary>Encodes a message as a frame.</summary>
    public static byte[] Write(
        BinaryDataWriter buffer, PacketFormatter formatter, object message, NetworkDeliveryMethods method, int channel)
    {
        buffer.Offset = HeaderLength;
        formatter.Encode(buffer, message);
        var end = buffer.Offset;
        buffer.Offset = 0;
        buffer.WriteByte((byte)((int)method * 32 + channel));
        buffer.WriteInt32(end - HeaderLength);
        buffer.Offset = end;
        return buffer.ToBytes();
    }

    /// <summary>Returns the next message, or null if it hasn't arrived completely.</summary>
    public ObjectPackageInfo? ReadPackage()
    {
        if (_end - _start < HeaderLength) return null;
        var length = BinaryPrimitives.ReadInt32LittleEndian(_bytes.AsSpan(_start + 1));
        if (length < 0 || length > Formatter.MaxReadLength)
            throw new DataException($"A frame claims a body of {length} bytes: {Formatter.MaxReadLength} is the maximum.");
        if (_end - _start < HeaderLength + length) return null;

        var (method, channel) = ((NetworkDeliveryMethods)(_bytes[_start] / 32), _bytes[_start] % 32);
        var (key, body) = NetworkClient.ReadBody(Formatter, _bytes, _start + HeaderLength, length, method, channel);
        _start += HeaderLength + length;
        return new(key, body, method, channel) { Length = HeaderLength + length };
    }
}
