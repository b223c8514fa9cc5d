namespace Halvex;

public enum PacketFormats { Binary, Bson, Json }

/// <summary>Converts a message to the body of a network frame and back.</summary>
public abstract class PacketFormatter
{
    /// <summary>The maximum length of a body in bytes, whether it is compressed or not.</summary>
    public const int MaxLength = 16 * 1024 * 1024;

    /// <summary>The maximum length of the bodies that can be read. A server can set a lower one for strangers.</summary>
    public int MaxReadLength { get; init; } = MaxLength;

    /// <summary>
    /// Reads a body. Returns true and a null object for an empty message, and false if the type is unknown or the
    /// message can't be read. Throws an exception if the body is too damaged to contain a type. Can be called while
    /// another thread encodes.
    /// </summary>
    [MultiThreadSecurity(MultiThreadSecurityMethods.ReadonlySecure)]
    public abstract bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj);

    /// <summary>Appends the body of a message to the writer. After an exception, the writer's content is the same as before.</summary>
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

    // Lists aren't valid messages.
    private protected static bool Read(IDataReader reader, out string? typeName, out object? obj) =>
        ObjectType.TryReadObject(reader, out typeName, out obj, out var isArray) && !isArray;

    private protected static void CheckLength(long length)
    {
        if (length is < 0 or > MaxLength) throw new DataException($"A packet of {length} bytes: {MaxLength} is the maximum.");
    }
}
