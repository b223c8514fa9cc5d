/*
 * Wraps another formatter, so that its messages are compressed after encoding and unpacked before
 * decoding. Encode lets the inner formatter write first and then replaces those bytes with the
 * packed body, while Decode unpacks into a pooled buffer and passes that on. Pickle and Unpickle
 * offer the same body format for plain arrays. Both unpacking paths check the claimed length with
 * UnpackedLength before they get memory and call Unpack.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using K4os.Compression.LZ4;

namespace Halvex;

/// <summary>
/// Compresses the messages of another formatter. A body contains the uncompressed length in four bytes, followed by an LZ4 block.
/// </summary>
public sealed class LZ4PacketFormatter : PacketFormatter
{
    const int HeaderLength = 4;

    readonly PacketFormatter _inner;

    public LZ4PacketFormatter(PacketFormatter formatter)
    {
        ArgumentNullException.ThrowIfNull(formatter);
        _inner = formatter;
    }

    public override bool Decode(byte[] data, int offset, int length, out string? typeName, out object? obj)
    {
        var packed = data.AsSpan(offset, length);
        var unpacked = UnpackedLength(packed, MaxReadLength);
        var buffer = ArrayPool<byte>.Shared.Rent(unpacked);
        try
        {
            // A rented array can be longer than requested, so the slice gives Unpack exactly the
            // claimed length to compare with.
            Unpack(packed, buffer.AsSpan(0, unpacked));
            return _inner.Decode(buffer, 0, unpacked, out typeName, out obj);
        }
        finally
        {
            // The pool may hand this array out again, so a decoded object must not keep a
            // reference to it.
            ArrayPool<byte>.Shared.Return(buffer);
        }
    }

    public override void Encode(BinaryDataWriter writer, object? obj)
    {
        var start = writer.Offset;
        _inner.Encode(writer, obj);
        var length = writer.Offset - start;
        // Moves back to where the message began, so that the packed body overwrites the plain one.
        writer.Offset = start;

        byte[]? packed = ArrayPool<byte>.Shared.Rent(MaxPackedLength(length));
        try
        {
            // The rented array already has the maximum length, so Pickle keeps it, and the same
            // array goes back to the pool.
            Pickle(writer.Buffer, start, length, ref packed, out var packedLength);
            CheckLength(packedLength);
            writer.WriteRawBytes(packed, 0, packedLength);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(packed);
        }
    }

    /// <summary>Compresses a part of an array. <paramref name="output"/> is replaced if it is null or too short.</summary>
    public static void Pickle(byte[] input, int inputOffset, int inputLength, [NotNull] ref byte[]? output, out int outputLength)
    {
        var maximum = MaxPackedLength(inputLength);
        if (output == null || output.Length < maximum) output = new byte[maximum];
        BinaryPrimitives.WriteInt32LittleEndian(output, inputLength);
        // An empty input has no block, so its body is just the four length bytes.
        var block = inputLength == 0 ? 0 : LZ4Codec.Encode(input.AsSpan(inputOffset, inputLength), output.AsSpan(HeaderLength));
        if (block < 0) throw new InvalidOperationException("LZ4 found no room for its block.");
        outputLength = HeaderLength + block;
    }

    /// <summary>Decompresses a part of an array. The length is checked before any memory is allocated.</summary>
    public static byte[] Unpickle(byte[] input, int inputOffset, int inputLength, int maximum = MaxLength)
    {
        var packed = input.AsSpan(inputOffset, inputLength);
        var output = new byte[UnpackedLength(packed, maximum)];
        Unpack(packed, output);
        return output;
    }

    /// <summary>
    /// Leaves room for data that doesn't shrink: 1000 bytes need at most 1000 + 3 + 16 + 4 = 1023.
    /// An overflow throws instead of giving a negative length.
    /// </summary>
    static int MaxPackedLength(int length) => checked(length + length / 255 + 16 + HeaderLength);

    static int UnpackedLength(ReadOnlySpan<byte> packed, int maximum)
    {
        // Throws if there are fewer than four bytes. With 14 bytes, the block has 10, so a claim
        // above 2550 is rejected below; the long factor keeps that product from overflowing.
        var length = BinaryPrimitives.ReadInt32LittleEndian(packed);
        // An LZ4 block can grow to at most 255 times its size.
        if (length < 0 || length > maximum || length > 255L * (packed.Length - HeaderLength))
            throw new DataException($"A packed body of {packed.Length} bytes claims to hold {length}.");
        return length;
    }

    static void Unpack(ReadOnlySpan<byte> packed, Span<byte> output)
    {
        // Decode returns the number of bytes it wrote, or a negative number on failure, so one
        // comparison catches both a broken block and a wrong length.
        if (output.Length > 0 && LZ4Codec.Decode(packed[HeaderLength..], output) != output.Length)
            throw new DataException("A packed body is damaged.");
    }
}
