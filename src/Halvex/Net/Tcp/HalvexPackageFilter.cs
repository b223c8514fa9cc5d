using System.Buffers.Binary;

namespace Halvex.Networking.Client;

/// <summary>
/// Cuts received bytes into frames and reads the message in each. A frame is one byte (the delivery method times 32 plus
/// the channel), the body's length in four, and the body.
/// </summary>
public class HalvexPackageFilter(PacketFormatter formatter)
{
    public const int HeaderLength = 5;

    byte[] _bytes = new byte[4096];
    int _start;
    int _end;

    public PacketFormatter Formatter { get; set; } = formatter;

    /// <summary>Room for the next bytes, which are then <see cref="Add">added</see>.</summary>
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
            // Grows with what has arrived, never by what a header promises.
            if (_end == _bytes.Length) Array.Resize(ref _bytes, _bytes.Length * 2);
            return _bytes.AsMemory(_end);
        }
    }

    public void Add(int count) => _end += count;

    /// <summary>Writes a message as a frame at the start of the buffer.</summary>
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

    /// <summary>The next message, as soon as all of it is there.</summary>
    public ObjectPackageInfo? ReadPackage()
    {
        if (_end - _start < HeaderLength) return null;
        var length = BinaryPrimitives.ReadInt32LittleEndian(_bytes.AsSpan(_start + 1));
        if (length is < 0 or > PacketFormatter.MaxLength)
            throw new DataException($"A frame claims a body of {length} bytes: {PacketFormatter.MaxLength} is the maximum.");
        if (_end - _start < HeaderLength + length) return null;

        var (method, channel) = ((NetworkDeliveryMethods)(_bytes[_start] / 32), _bytes[_start] % 32);
        var (key, body) = NetworkClient.ReadBody(Formatter, _bytes, _start + HeaderLength, length, method, channel);
        _start += HeaderLength + length;
        return new(key, body, method, channel) { Length = HeaderLength + length };
    }
}
