/*
 * Pins the encoded form of messages, then decodes the same bytes and compares the result with the
 * message.
 */
using Halvex;
using Tavrik.Protocol;

namespace Tavrik.Tests.Messages;

public class MessageBodyTests : ModelTest
{
    // The bytes of these messages before compression. Clients and servers depend on them.
    static readonly byte[] _cooking = "8\0\0\0\u0002@type\0\u001d\0\0\0Tavrik.Protocol.StartCooking\0\u0010Index\0\u0002\0\0\0\0"u8.ToArray();
    /// <summary>
    /// The full type name is part of the bytes, so renaming or moving a message class changes them.
    /// Members without a value are written as well.
    /// </summary>
    static readonly byte[] _noReward = "H\0\0\0\u0002@type\0*\0\0\0Tavrik.Protocol.GetInvitationRewardResult\0\u000aData\0\u000aReward\0\0"u8.ToArray();

    public static TheoryData<object, byte[]> Bodies => new()
    {
        { new StartCooking { Index = 2 }, _cooking },
        { new GetInvitationRewardResult(), _noReward },
    };

    [Theory, MemberData(nameof(Bodies))]
    public void MessageHasTheseBytes(object message, byte[] body)
    {
        // Compression is off because the expected bytes are the uncompressed ones.
        var formatter = PacketFormatter.CreatePacketFormatter(PacketFormats.Bson, compressed: false);
        var writer = new BinaryDataWriter();
        formatter.Encode(writer, message);

        Assert.Equal(body, writer.ToBytes());
        Assert.True(formatter.Decode(body, 0, body.Length, out var key, out var read));
        Assert.Equal(message.GetType().FullName, key);
        // Decoding creates a new object, so the contents are compared.
        Assert.True(ObjectType.ObjectEquals(message, read));
    }
}
