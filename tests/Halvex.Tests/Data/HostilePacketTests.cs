/*
 * Feeds the packet formatters broken, deeply nested and oversized bodies, and checks both
 * directions: decoding has to refuse them with an expected exception, and encoding must not
 * produce what a receiver would refuse. One group of helpers damages valid bodies at random.
 * Another builds nested nodes byte by byte for each format, because the formatters themselves
 * refuse to encode more than 100 levels. Encode, Decode and IsAccepted wrap the formatter calls
 * that the tests share.
 */
using System.Buffers.Binary;
using System.Text;
using System.Text.Json;
using Halvex.NodeQuery;
using Halvex.Tests.Menu;

namespace Halvex.Tests.Data;

/// <summary>
/// Tests that damaged or malicious data is either decoded or rejected with an ordinary exception. It must never end the
/// process or use up its memory.
/// </summary>
public class HostilePacketTests
{
    const int Bodies = 50_000;

    public HostilePacketTests() => new MenuFormatter();

    [Fact]
    public void RandomAndMutatedBodiesEndCleanly()
    {
        // The fixed seed repeats the same bodies on each run, so the index in a failure message is
        // enough to find the body again.
        var random = new Random(1);
        // Holds each format plain and compressed. The bodies below have the same order, so that
        // bodies[k] was encoded by formatters[k].
        var formatters = Enum.GetValues<PacketFormats>().SelectMany(static format => new[] { false, true }.Select(compressed =>
            PacketFormatter.CreatePacketFormatter(format, compressed))).ToArray();
        var bodies = formatters.Select(formatter => Encode(formatter, Message())).ToArray();

        for (var i = 0; i < Bodies; i++)
        {
            var kind = i % formatters.Length;
            // One body in five, 10,000 in all, is pure noise. The others start from a valid
            // message and so get further into the decoder before they fail.
            var body = i % 5 == 0 ? RandomBody(random) : Mutate(bodies[kind], random);
            var error = Record.Exception(() => formatters[kind].Decode(body, 0, body.Length, out _, out _));
            // Derived exceptions pass too, such as ArgumentOutOfRangeException. Others, such as
            // IndexOutOfRangeException or OutOfMemoryException, fail the test.
            Assert.True(error is null or DataException or ArgumentException or JsonException, $"Body {i}: {error}");
        }
    }

    [Theory]
    [InlineData(50, true)]
    [InlineData(100_000, false)]
    public void EndlessNestingIsRefused(int depth, bool accepted)
    {
        // The nesting of 50 shows that the handmade bodies are well formed, so that the refusal at
        // 100,000 is due to their depth.
        Assert.Equal(accepted, IsAccepted(PacketFormats.Binary, BinaryNodes(depth)));
        Assert.Equal(accepted, IsAccepted(PacketFormats.Bson, BsonNodes(depth)));
        Assert.Equal(accepted, IsAccepted(PacketFormats.Json, JsonNodes(depth)));
    }

    [Theory]
    [InlineData(PacketFormats.Binary)]
    [InlineData(PacketFormats.Bson)]
    [InlineData(PacketFormats.Json)]
    public void AHundredLevelsAreTheLimit(PacketFormats format)
    {
        var formatter = PacketFormatter.CreatePacketFormatter(format);
        var frame = new BinaryDataWriter();

        Assert.Throws<DataException>(() => formatter.Encode(frame, Nodes(101)));
        // A refused message must leave nothing behind in the frame, which may already hold other
        // data.
        Assert.Equal(0, frame.Offset);
        Assert.True(Decode(formatter, Encode(formatter, Nodes(100)), out var tree));
        Assert.True(Nodes(100).Equals((RawNode?)tree));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1_000_000)]
    [InlineData(PacketFormatter.MaxLength + 1)]
    [InlineData(int.MaxValue)]
    public void UnpackedLengthIsCheckedBeforeAnythingIsAllocated(int length)
    {
        // The first four bytes claim the unpacked length. LZ4 expands a byte to about 255 at most,
        // so 100 bytes cannot hold a million. The claim just above MaxLength gets a larger body,
        // which makes it less implausible for its size and puts the limit itself to the test.
        var packed = new byte[length == PacketFormatter.MaxLength + 1 ? 100_000 : 100];
        BinaryPrimitives.WriteInt32LittleEndian(packed, length);
        // Counts this thread only, so tests that run in parallel do not disturb it. The packed
        // array is already allocated and does not count.
        var before = GC.GetAllocatedBytesForCurrentThread();

        Assert.Throws<DataException>(() => LZ4PacketFormatter.Unpickle(packed, 0, packed.Length));
        // The 100,000 bytes leave room for the exception and the assertion, but not for a buffer
        // of 1,000,000 bytes or more.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    [Theory]
    [InlineData(PacketFormats.Binary)]
    [InlineData(PacketFormats.Bson)]
    [InlineData(PacketFormats.Json)]
    public void WhatNobodyWouldAcceptIsNotSent(PacketFormats format)
    {
        var frame = new BinaryDataWriter();
        // The text alone takes MaxLength bytes or more, so with the type name and the other fields
        // around it the body is over the limit.
        var message = new ErrorResult(new string('a', PacketFormatter.MaxLength));

        Assert.Throws<DataException>(() => PacketFormatter.CreatePacketFormatter(format).Encode(frame, message));
        Assert.Equal(0, frame.Offset);
    }

    [Fact]
    public void WhatPackingMakesTooLongIsNotSent()
    {
        var frame = new BinaryDataWriter();
        // The 95 printable ASCII characters, from the space to the tilde. LZ4 finds hardly any
        // repeats in a random mix of them and has to add length bytes, so a text 100 characters
        // short of the limit grows past it.
        var signs = string.Concat(Enumerable.Range(' ', 95).Select(sign => (char)sign));
        var message = new ErrorResult(new Random(1).GetString(signs, PacketFormatter.MaxLength - 100));

        Assert.Throws<DataException>(() =>
            PacketFormatter.CreatePacketFormatter(PacketFormats.Binary, compressed: true).Encode(frame, message));
        Assert.Equal(0, frame.Offset);
    }

    /// <summary>
    /// Mixes texts, numbers, lists, nested objects and null items, so that mutations can hit many
    /// kinds of fields.
    /// </summary>
    static Dish Message() => new()
    {
        Name = "辣椒", Price = 5, Extra = new Sauce { Name = "soy" }, Sizes = [1, 2, 3], Tags = ["a", "b"],
        Spices = [Spice.Hot], Sauces = [new Sauce { Name = "chili" }, null!], Extras = [new Sauce(), null!], Dip = new Sauce(),
    };

    static byte[] RandomBody(Random random)
    {
        // The length is 0 to 199, so empty bodies occur too.
        var body = new byte[random.Next(200)];
        random.NextBytes(body);
        return body;
    }

    static byte[] Mutate(byte[] body, Random random)
    {
        // Works on a copy, because the valid body is used again for later mutations.
        byte[] mutated = [.. body];
        // Counts down to 0 inclusive, which makes one to four writes. They may hit the same
        // position twice.
        for (var i = random.Next(4); i >= 0; i--) mutated[random.Next(mutated.Length)] = (byte)random.Next(256);
        // One body in three is also cut off at a random point, and is then at least one byte
        // shorter.
        return random.Next(3) > 0 ? mutated : mutated[..random.Next(mutated.Length)];
    }

    /// <summary>
    /// Builds a chain of exactly depth levels, the root included: for 3, the loop adds two nodes.
    /// The same values at each level make two such trees comparable.
    /// </summary>
    static RawNode Nodes(int depth)
    {
        var root = new RawNode("node", "");
        root.SetAttribute("a", "b");
        for (var node = root; depth > 1; depth--)
        {
            node = node.AddNode("node");
            node.NodeValue = "";
            node.SetAttribute("a", "b");
        }
        return root;
    }

    /// <summary>
    /// Announces one child at each level. The loop needs no recursion, so that a depth of 100,000
    /// does not exhaust the test's own stack.
    /// </summary>
    static byte[] BinaryNodes(int depth)
    {
        var writer = new BinaryDataWriter();
        writer.WriteEmpty(false);
        writer.WriteTypeName("RawNode");
        for (var i = 0; i < depth; i++)
        {
            writer.WriteString("");
            writer.WriteString("");
            writer.Nodes("Attributes", 0);
            writer.Nodes("ChildNodes", 1);
        }
        // The last level has announced a child as well, and the zero bytes supply it.
        writer.WriteRawBytes(new byte[8], 0, 8);
        return writer.ToBytes();
    }

    /// <summary>
    /// A BSON document starts with its total length, so the lengths are computed from the outside
    /// in. A level takes 25 bytes: 4 for the document's length, 12 for the array's header, 4 for
    /// the array's length, 3 for the item's header and 2 closing zeros. The innermost document is
    /// empty and takes 5. For a depth of 2, the lengths are 55, 30 and 5.
    /// </summary>
    static byte[] BsonNodes(int depth)
    {
        var type = "\u0002@type\0\u0008\0\0\0RawNode\0"u8.ToArray();
        var child = "\u0004ChildNodes\0"u8.ToArray();
        var item = "\u00030\0"u8.ToArray();
        var level = 4 + child.Length + 4 + item.Length + 2;
        var writer = new BinaryDataWriter();
        for (var length = depth * level + 5; length > 5; length -= level)
        {
            var isRoot = writer.Offset == 0;
            // Only the root carries the type name, so only its length includes those bytes.
            writer.WriteInt32(isRoot ? length + type.Length : length);
            if (isRoot) writer.WriteRawBytes(type, 0, type.Length);
            writer.WriteRawBytes(child, 0, child.Length);
            // The array is what remains of the document without its length, the array's header and
            // the closing zero: 55 - 4 - 12 - 1 = 38.
            writer.WriteInt32(length - 4 - child.Length - 1);
            writer.WriteRawBytes(item, 0, item.Length);
        }
        writer.WriteInt32(5);
        // Closes the empty document with one zero, then the array and the document of each level
        // with two.
        writer.WriteRawBytes(new byte[2 * depth + 1], 0, 2 * depth + 1);
        return writer.ToBytes();
    }

    /// <summary>
    /// The root opens one more array than the repeated part does, hence depth + 1 closings.
    /// </summary>
    static byte[] JsonNodes(int depth) => Encoding.UTF8.GetBytes("""{"@type":"RawNode","ChildNodes":["""
        + string.Concat(Enumerable.Repeat("""{"ChildNodes":[""", depth)) + string.Concat(Enumerable.Repeat("]}", depth + 1)));

    static byte[] Encode(PacketFormatter formatter, object message)
    {
        var writer = new BinaryDataWriter();
        formatter.Encode(writer, message);
        return writer.ToBytes();
    }

    static bool Decode(PacketFormatter formatter, byte[] body, out object? message) =>
        formatter.Decode(body, 0, body.Length, out _, out message);

    /// <summary>
    /// Tells a refusal from a crash: DataException and JsonException count as not accepted, while
    /// another exception fails the test.
    /// </summary>
    static bool IsAccepted(PacketFormats format, byte[] body)
    {
        var accepted = false;
        var error = Record.Exception(() => accepted = Decode(PacketFormatter.CreatePacketFormatter(format), body, out _));
        Assert.True(error is null or DataException or JsonException, error?.ToString());
        return accepted;
    }
}
