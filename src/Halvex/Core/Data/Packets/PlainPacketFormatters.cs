/*
 * Turns messages into frame bodies in binary, BSON or JSON and back, leaving types and fields to
 * ObjectType. Decoding checks the length, wraps the bytes in a reader for the format and hands it
 * to the inherited Read. Encoding checks the size only after ObjectType has written the message:
 * the binary format writes straight into the caller's writer, while BSON and JSON build the whole
 * body apart and append it once it has passed.
 */
using System.Text;
using Halvex.Json;

namespace Halvex;

/// <summary>Messages in the binary format.</summary>
public sealed class BinaryPacketFormatter : PacketFormatter
{
    public override bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj)
    {
        CheckLength(length);
        return Read(new BinaryDataReader(data, offset, length), out typeName, out obj);
    }

    public override void Encode(BinaryDataWriter writer, object? obj)
    {
        var start = writer.Offset;
        try
        {
            ObjectType.WriteObject(writer, obj);
            // If the writer stood at 100 before the body and stands at 350 now, the body has 250
            // bytes.
            CheckLength(writer.Offset - start);
        }
        catch
        {
            writer.Offset = start;
            throw;
        }
    }
}

/// <summary>Messages as BSON documents. The element "@type" contains the name of the message's type.</summary>
public sealed class BsonPacketFormatter : PacketFormatter
{
    readonly BsonDataWriter _bsonWriter = new();

    public override bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj)
    {
        CheckLength(length);
        return Read(new BsonDataReader(data, offset, length), out typeName, out obj);
    }

    public override void Encode(BinaryDataWriter writer, object? obj)
    {
        // All calls share _bsonWriter, so the lock is held from Reset until the document's bytes
        // are handed over.
        lock (_bsonWriter)
        {
            _bsonWriter.Reset();
            ObjectType.WriteObject(_bsonWriter, obj);
            var document = _bsonWriter.Complete();
            CheckLength(document.Count);
            writer.WriteRawBytes(document.Array!, document.Offset, document.Count);
        }
    }
}

/// <summary>Messages as JSON texts in UTF-8.</summary>
public sealed class JsonPacketFormatter : PacketFormatter
{
    public override bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj)
    {
        CheckLength(length);
        return Read(JsonDataReader.Create(Encoding.UTF8.GetString(data, offset, length)), out typeName, out obj);
    }

    public override void Encode(BinaryDataWriter writer, object? obj)
    {
        var json = new JsonDataWriter();
        ObjectType.WriteObject(json, obj);
        var text = Encoding.UTF8.GetBytes(json.ToString()!);
        // The limit counts UTF-8 bytes, not characters: "é" counts as two.
        CheckLength(text.Length);
        writer.WriteRawBytes(text, 0, text.Length);
    }
}
