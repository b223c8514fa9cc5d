/*
 * Covers the talk over an open connection: requests, replies, notifications and those who listen
 * to them. The constructor connects the client to a server end, _server, and hooks two kinds of
 * listener: an updater in the client and events of the Sender. A test sends orders, writes frames
 * as the server and compares the order in which futures, updaters and events are heard. The
 * channel joins a reply to its request: Reply is the head byte for channel 1, Reply + 1 that for
 * channel 2.
 */
using Halvex.Networking;
using Halvex.Networking.Client;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class ConversationTests : NetTest
{
    readonly ServerLink _server;
    Action<DishReady> _onReady;

    public ConversationTests()
    {
        _onReady = ready => Hear($"updater: ready {ready.Number}");
        // The lambda reads the field at each call, so a test can put in another _onReady after the
        // registration.
        Client.RegisterUpdaterFamily(new DishReadyUpdater(ready => _onReady(ready)));
        Sender.OrderResultNotify += result => Hear($"event: result {result.Number}");
        Sender.DishReadyNotify += ready => Hear($"event: ready {ready.Number}");
        _server = Connect(Serve().Listen());
    }

    [Fact]
    public void RepliesFindTheirRequestsAndNotificationsTheirListeners()
    {
        Order("soup");
        Order("rice", channel: 2);
        Assert.Equal("soup", _server.Read<Order>(Reply).Dish);
        Assert.Equal("rice", _server.Read<Order>(Reply + 1).Dish);
        // Rice is answered first though soup was ordered first: the channel decides, not the order
        // of sending.
        _server.Write(Reply + 1, new OrderResult { Number = 2 });
        // A reply can also have the delivery method 0.
        _server.Write(1, new OrderResult { Number = 1 });
        _server.Write(Notification, new DishReady { Number = 1 });
        // Soup already has its reply, so this one finds no waiting request and just raises the
        // event.
        _server.Write(Reply, new OrderResult { Number = 3 });

        UntilHeard("rice: OrderResult{Number=2}", "event: result 2", "soup: OrderResult{Number=1}", "event: result 1",
            "updater: ready 1", "event: ready 1", "event: result 3");
        Assert.False(Client.IsChannelBusy(1));
    }

    /// <summary>
    /// A reply of another type is still handled as what it is: DishReady goes to the updater, then
    /// the request fails with InvalidCast, then the event is raised. A null message and a body that
    /// gives no OrderResult end in InvalidCast too.
    /// </summary>
    public static TheoryData<byte[], string[]> BadReplies => new()
    {
        { ServerLink.Frame(Reply, new ErrorResult("SoldOut")), ["soup: SoldOut"] },
        { ServerLink.Frame(Reply, new DishReady { Number = 4 }), ["updater: ready 4", "soup: InvalidCast", "event: ready 4"] },
        { ServerLink.Frame(Reply, message: null), ["soup: InvalidCast"] },
        { ServerLink.Frame(Reply, [9, 0, 0, 0, 1, 2, 3]), ["soup: InvalidCast"] },
    };

    [Theory]
    [MemberData(nameof(BadReplies))]
    public void BadReplyFailsItsRequestAlone(byte[] reply, string[] expected)
    {
        Order("soup");
        _server.Write(reply);
        _server.Write(Notification, new DishReady { Number = 9 });
        UntilHeard([.. expected, "updater: ready 9", "event: ready 9"]);
        Assert.True(Client.IsConnected);
    }

    [Fact]
    public void NothingIsLostBehindAFailure()
    {
        _onReady = _ => Fail("updater");
        Client.ChannelReceived += (_, _) => Fail("channel");
        Client.PackageReceived += (_, _) => Fail("package");
        Sender.DishReadyNotify += _ => Fail("event");
        Sender.DishReadyNotify += _ => Hear("last event");
        var request = Client.Send(new Order(), NetworkDeliveryMethods.Default, 1).OnError(_ => Fail("callback"));
        // Added behind the callback that throws, to see that the next listener still gets the
        // outcome.
        Hear(request, "soup");
        _server.Write(Reply, new DishReady { Number = 5 });

        UntilHeard("soup: ServerInternalError", "event: ready 5", "last event");
        // The errors stand in the order of the steps: channel, updater, the request's callback,
        // the sender's event, package.
        Assert.Equal(["channel", "updater", "callback", "event", "package"], Device.Errors);

        static void Fail(string what) => throw new InvalidOperationException(what);
    }

    [Fact]
    public void RequestsAreRefusedOnBusyChannelsAndWithoutAConnection()
    {
        Order("soup");
        Order("tea");
        UntilHeard("tea: ChannelNotIdle");
        Hear(Sender.SendOrder(new(), NetworkDeliveryMethods.ReliableUnordered, 3), "unordered");
        Assert.False(Client.IsChannelBusy(3));
        // The head byte is the delivery method times 32 plus the channel, which leaves 0 to 31 for
        // channels.
        Assert.Equal("Channel number out of range : 32", Assert.Throws<ArgumentException>(() => Order("pie", 32)).Message);
        Assert.Throws<ArgumentNullException>(() => Sender.SendOrder(null!));

        Client.Close("full");
        Order("cake");
        Assert.False(Client.Send(new Order()));
        UntilHeard("soup: ConnectionClosed", "cake: ConnectionClosed", "closed");
        // What was sent before Close still arrives. Tea isn't among it: the frame after soup is
        // the unordered one, with the head 3 * 32 + 3.
        Assert.Equal("soup", _server.Read<Order>(Reply).Dish);
        _server.Read<Order>(3 * 32 + 3);
    }

    [Fact]
    public void LogShowsNoSecrets()
    {
        Order("soup");
        Assert.Equal("soup", _server.Read<Order>(Reply).Dish);
        Assert.Contains("Info Upload ReliableOrdered:1 Order{Dish=\"soup\", CardNumber=***}", Device.Traffic);
        Assert.DoesNotContain(Device.Traffic, line => line.Contains("4711"));
    }

    [Fact]
    public void SenderHearsOnlyItsPresentRequester()
    {
        Sender.SetRequester(null);
        _server.Write(Notification, new DishReady { Number = 1 });
        UntilHeard("updater: ready 1");
        Sender.SetRequester(Client);
        // Setting the same requester again may not hook the sender twice, or "event: ready 2"
        // would be heard twice.
        Sender.SetRequester(Client);
        _server.Write(Notification, new DishReady { Number = 2 });
        UntilHeard("updater: ready 2", "event: ready 2");
    }

    [Fact]
    public void SenderAndUpdatersAreFoundByTheKeyOfTheirFamily()
    {
        // Creating the initializers is enough to register both types. They share the key, and the
        // base type tells them apart.
        _ = new ServingSenderInitializer();
        _ = new ServingUpdaterInitializer();
        const string Key = "5cbd6b0c-9a2f-4a52-8a53-1d6f3a0a5f7e";
        Assert.Equal(typeof(ServingSender), ObjectType.ResolveAssetImplementInfo(Key, typeof(NetworkSender))?.ServiceType);
        Assert.Equal(typeof(ServingUpdaterFamily), ObjectType.ResolveAssetImplementInfo(Key, typeof(NetworkUpdaterFamily))?.ServiceType);
    }

    [Fact]
    public void LatencyIsTheMeanOfTheLastTen()
    {
        for (var i = 0; i < 3; i++)
        {
            Order("soup");
            Time.Push(0.1);
            _server.Write(Reply, new OrderResult());
            UntilHeard("soup: OrderResult{}", "event: result 0");
        }
        // Three replies of 0.1 seconds make 0.3, and the sum is divided by ten, not by three.
        Assert.Equal(0.03f, Client.AverageLatency, 0.0001f);
    }

    [Fact]
    public void WithoutTheQueueRepliesComeAtOnce()
    {
        var client = DisposeAtEnd(new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: false));
        var server = Serve().Listen();
        client.Connect(server.EndPoint);
        var link = DisposeAtEnd(server.Accept());
        Assert.True(SpinWait.SpinUntil(() => client.IsConnected, Patience));
        // Nothing here runs the queue, so the callback has to come by itself while the test blocks
        // in Wait.
        using var answered = new ManualResetEventSlim();
        client.Send<Order, OrderResult>(new(), NetworkDeliveryMethods.Default, 1).OnResult(_ => answered.Set());
        link.Write(Reply, new OrderResult());
        Assert.True(answered.Wait(Patience));
    }
}
