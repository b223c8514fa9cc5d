/*
 * Converts records to compressed BSON and back with one shared formatter, so that changing its
 * format would make existing rows unreadable.
 */
namespace Tavrik.Server;

/// <summary>Reads and writes the records that the database contains.</summary>
static class StoredRecords
{
    static readonly PacketFormatter _formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: true);

    public static byte[] Write(object record)
    {
        var buffer = new BinaryDataWriter();
        _formatter.Encode(buffer, record);
        return buffer.ToBytes();
    }

    /// <summary>
    /// Data that decodes to a record of another type fails as well.
    /// </summary>
    public static T Read<T>(byte[] data) => _formatter.Decode(data, 0, data.Length, out _, out var record) && record is T result
        ? result : throw new DataException($"This is no {typeof(T).Name}.");

    /// <summary>Returns null if the record is damaged.</summary>
    public static T? TryRead<T>(object data) where T : class
    {
        // The cast is inside the try, so a value that isn't a byte array also counts as damaged.
        try
        {
            return Read<T>((byte[])data);
        }
        catch (Exception e)
        {
            e.LogError($"A {typeof(T).Name} in the database is damaged.");
            return null;
        }
    }
}
