/*
 * Checks how messages become bytes and bytes become messages. A frame is a head byte, four bytes
 * of length and a body; the head is the delivery method times 32 plus the channel. The same three
 * frames go straight into a HalvexPackageFilter, cut in two, and to a connected client, byte by
 * byte and glued together.
 */
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class FrameTests : NetTest
{
    /// <summary>
    /// The second frame has a body that can't be decoded. It becomes an ErrorResult package and an
    /// entry in Device.Errors, and the frame behind it is still read.
    /// </summary>
    static readonly byte[][] _frames =
    [
        ServerLink.Frame(Reply, new OrderResult { Number = 1, Note = "hot" }),
        ServerLink.Frame(7 * 32 + 5, [1, 2, 3]),
        ServerLink.Frame(Notification, new DishReady { Number = 2 }),
    ];

    static readonly byte[] _stream = [.. _frames.SelectMany(frame => frame)];

    [Fact]
    public void FramesMayBeCutAnywhere()
    {
        // Both ends are included: with a cut at 0 or at the full length, one of the parts is
        // empty.
        for (var cut = 0; cut <= _stream.Length; cut++)
        {
            var filter = new HalvexPackageFilter(Client.Formatter);
            var packages = new List<ObjectPackageInfo>();
            foreach (var part in new[] { _stream[..cut], _stream[cut..] })
            {
                part.CopyTo(filter.Free);
                // Add takes the number of bytes just copied into Free. The beginning of a cut
                // frame stays in the filter until the rest comes.
                filter.Add(part.Length);
                while (filter.ReadPackage() is { } package) packages.Add(package);
            }
            Assert.Equal(["ReliableOrdered:1 OrderResult", "7:5 ErrorResult", "ReliableUnordered:0 DishReady"],
                packages.Select(p => $"{p.Method}:{p.Channel} {p.Body!.GetType().Name}"));
        }
        Assert.Contains("Decode package failed. Type unknown, 3 bytes on channel 7:5.", Device.Errors.First());
    }

    [Fact]
    public void FramesArriveByteByByteAndGluedTogether()
    {
        var server = Connect(Serve().Listen());
        Sender.DishReadyNotify += ready => Hear($"ready {ready.Number}");
        Order("soup");
        foreach (var b in _stream) server.Write(b);
        UntilHeard("soup: OrderResult{Number=1, Note=\"hot\"}", "ready 2");
        Order("soup");
        server.Write([.. _stream, .. _frames[2]]);
        UntilHeard("soup: OrderResult{Number=1, Note=\"hot\"}", "ready 2", "ready 2");
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(PacketFormatter.MaxLength + 1)]
    public void ImpossibleLengthEndsTheConnection(int length)
    {
        Client.TryReconnect = false;
        var server = Connect(Serve().Listen());
        Order("soup");
        // The head and the length are enough: the connection ends though no body follows.
        server.Write([Reply, .. BitConverter.GetBytes(length)]);
        UntilHeard("soup: ConnectionClosed", "closed");
        Assert.Contains($"A frame claims a body of {length} bytes: {PacketFormatter.MaxLength} is the maximum.", Device.Errors);
    }

    [Fact]
    public void RequestHasAHeadAndItsLength()
    {
        var server = Connect(Serve().Listen());
        var order = new Order { Dish = "soup" };
        Client.Send<Order, OrderResult>(order, NetworkDeliveryMethods.ReliableOrdered, 2);
        // 0xA2 is 162, or 5 * 32 + 2: ReliableOrdered on channel 2.
        Assert.Equal(ServerLink.Frame(0xA2, order), server.ReadBytes(ServerLink.Frame(0xA2, order).Length));
    }
}
