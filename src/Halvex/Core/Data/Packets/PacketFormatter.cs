namespace Halvex;

public enum PacketFormats { Binary, Bson, Json }

/// <summary>Turns one message into the body of a network frame and back.</summary>
public abstract class PacketFormatter
{
    /// <summary>No body, packed or unpacked, is longer.</summary>
    public const int MaxLength = 16 * 1024 * 1024;

    /// <summary>
    /// Reads a body. True with an absent object is the empty message; false means that the body names no usable type.
    /// A body too damaged to tell its type raises an error. Safe to call while another thread encodes.
    /// </summary>
    [MultiThreadSecurity(MultiThreadSecurityMethods.ReadonlySecure)]
    public abstract bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj);

    /// <summary>Appends the body of a message at the writer's offset; after an error nothing is appended.</summary>
    [MultiThreadSecurity(MultiThreadSecurityMethods.LockedSecure)]
    public abstract void Encode(BinaryDataWriter writer, object? obj);

    public static PacketFormatter CreatePacketFormatter(PacketFormats packetFormat) => packetFormat switch
    {
        PacketFormats.Json => new JsonPacketFormatter(),
        PacketFormats.Bson => new BsonPacketFormatter(),
        _ => new BinaryPacketFormatter(),
    };

    public static PacketFormatter CreatePacketFormatter(PacketFormats packetFormat, bool compressed)
    {
        var formatter = CreatePacketFormatter(packetFormat);
        return compressed ? new LZ4PacketFormatter(formatter) : formatter;
    }

    public static PacketFormatter CreateCompressedPacketFormatter(PacketFormatter inner)
    {
        ArgumentNullException.ThrowIfNull(inner);
        return new LZ4PacketFormatter(inner);
    }

    // A list is no message.
    private protected static bool Read(IDataReader reader, out string? typeName, out object? obj) =>
        ObjectType.TryReadObject(reader, out typeName, out obj, out var isArray) && !isArray;

    private protected static void CheckLength(long length)
    {
        if (length is < 0 or > MaxLength) throw new DataException($"A packet of {length} bytes: {MaxLength} is the maximum.");
    }
}
