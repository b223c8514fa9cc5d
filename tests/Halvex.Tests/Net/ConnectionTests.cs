/*
 * Checks how the client connects, loses its connection and finds it again, against a server end
 * that the test controls. A test makes an attempt or a link fail and compares what the client
 * reports, in order, with UntilHeard. Pauses and timeouts run on the test's own clock, which
 * Time.Push moves. The client's actions pass through the queue of Device, so a test can hold them
 * back.
 */
using System.Net.Sockets;
using System.Security.Cryptography;
using Halvex.Networking.Client;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class ConnectionTests : NetTest
{
    [Fact]
    public void ConnectRemembersItsOutcome()
    {
        var server = Serve().Listen();
        var connect = Hear(Client.Connect(server.EndPoint), "early");
        Assert.Same(connect, Client.Connect(server.EndPoint));
        UntilHeard("early: null", "connected");
        Hear(connect, "late");
        UntilHeard("late: null");

        // Closing also ends the memory: the next Connect is a new attempt with an outcome of its
        // own.
        Client.Close("bye");
        UntilHeard("closed");
        Hear(Client.Connect(server.EndPoint), "again");
        UntilHeard("again: null", "connected");
    }

    [Fact]
    public void FailedAttemptIsReportedWhenNoOtherFollows()
    {
        Client.TryReconnect = false;
        Hear(Client.Connect(Serve().EndPoint), "refused");
        UntilHeard("refused: ClientError");
        Hear(Client.Connect(Serve().Listen().EndPoint), "closed meanwhile");
        Client.Close("changed my mind");
        UntilHeard("closed meanwhile: ConnectionClosed");
    }

    [Fact]
    public void AttemptsPauseLongerAndLongerUntilTheServerIsThere()
    {
        var server = Serve();
        Hear(Client.Connect(server.EndPoint), "connect");
        // The pause starts at half a second and doubles up to 8. The next would be 16, but 10 is
        // the limit.
        foreach (var pause in new[] { 0.5, 1, 2, 4, 8, 10, 10 })
        {
            // The client must already be waiting when the clock moves, or the push would be over
            // before the pause begins.
            Until(() => Time.Waits(pause));
            Assert.Empty(Heard);
            Time.Push(pause);
        }
        Until(() => Time.Waits(10));
        server.Listen();
        Time.Push(10);
        UntilHeard("connect: null", "connected");
    }

    [Fact]
    public void WithoutReconnectingAWaitingConnectEnds()
    {
        Hear(Client.Connect(Serve().EndPoint), "connect");
        Until(() => Time.Waits(0.5));
        // Switched off during the pause, so the waiting Connect ends with ConnectionClosed, not
        // with the ClientError of a refused attempt.
        Client.TryReconnect = false;
        Time.Push(0.5);
        UntilHeard("connect: ConnectionClosed");
    }

    [Fact]
    public void AddressThatNeverAnswersTimesOut()
    {
        Client.TryReconnect = false;
        var server = Serve().Listen(backlog: 0);
        // These connections fill the server's queue. After that, the system doesn't answer any others.
        var crowd = Enumerable.Range(0, 4).Select(_ => DisposeAtEnd(new Socket(SocketType.Stream, ProtocolType.Tcp))).ToArray();
        foreach (var guest in crowd) _ = guest.ConnectAsync(server.EndPoint);
        Until(() => crowd.Any(guest => guest.Connected));

        Hear(Client.Connect(server.EndPoint), "connect");
        Until(() => Time.Waits(60));
        // 59 seconds aren't enough and the 60th ends the attempt, which pins the limit from both
        // sides.
        Time.Push(59);
        Assert.Empty(Heard);
        Time.Push(1);
        UntilHeard("connect: ClientError");
    }

    [Fact]
    public void LostConnectionIsFoundAgain()
    {
        var server = Serve().Listen();
        var link = Connect(server);
        Order("soup");
        link.Dispose();
        UntilHeard("soup: ConnectionClosed", "closed");

        Until(() => Time.Waits(0.5));
        Time.Push(0.5);
        UntilHeard("reconnected");
        Order("soup");
        server.Accept().Write(Reply, new OrderResult { Number = 1 });
        UntilHeard("soup: OrderResult{Number=1}");
    }

    [Fact]
    public void ServerMayDieInTheMiddleOfAFrame()
    {
        var link = Connect(Serve().Listen());
        Order("soup");
        // Without its last byte the frame is never complete, so the request must fail and not get
        // part of a reply.
        link.Write(ServerLink.Frame(Reply, new OrderResult { Number = 1 })[..^1]);
        link.Crash();
        UntilHeard("soup: ConnectionClosed", "closed");
    }

    [Fact]
    public void ServerMayDieDuringAConnectAndWhileAReplyIsHandled()
    {
        var server = Serve().Listen();
        Client.TryReconnect = false;
        Hear(Client.Connect(server.EndPoint), "connect");
        server.Accept().Crash();
        // The server may close the connection before or after the client has noticed it.
        Until(() => Heard.LastOrDefault() is "connect: ClientError" or "closed");
        Assert.Contains(string.Join(", ", Heard), new[] { "connect: ClientError", "connect: null, connected, closed" });

        var link = Connect(server);
        Order("soup").OnResult(_ =>
        {
            // The order for tea goes out from inside the callback for soup, on a link that has
            // just died. It has to end as well, and before "closed".
            link.Crash();
            Order("tea");
        });
        link.Write(Reply, new OrderResult { Number = 1 });
        UntilHeard("soup: OrderResult{Number=1}", "tea: ConnectionClosed", "closed");
    }

    [Fact]
    public void ServerThatStopsReadingBlocksNobody()
    {
        var link = Connect(Serve().Listen());
        // Random bytes hardly compress, so about 1 MiB per dish really crosses the link.
        var dishes = Enumerable.Range(0, 8).Select(_ => Convert.ToBase64String(RandomNumberGenerator.GetBytes(1 << 20))).ToArray();
        // All eight orders are sent before the server reads the first, so sending can't depend on
        // the reader. The head byte of each is 5 * 32 plus the channel: 160 to 167.
        for (var i = 0; i < dishes.Length; i++) Sender.SendOrder(new() { Dish = dishes[i] }, channel: i);
        for (var i = 0; i < dishes.Length; i++) Assert.Equal(dishes[i], link.Read<Order>((byte)(5 * 32 + i)).Dish);

        Client.TryReconnect = false;
        // Nobody reads these 40 orders. They pile up until the client gives up the connection.
        for (var i = 0; i < 40; i++) Client.Send(new Order { Dish = dishes[0] });
        Until(() => !Client.IsConnected);
        Assert.Contains("The other side has stopped reading.", Device.Errors);
    }

    [Fact]
    public void AFloodWaitsAtTheServerWhileTheClientIsBusy()
    {
        // More than fits into the buffers of the operating system.
        const int Messages = 40;
        var news = ServerLink.Frame(Notification,
            new OrderResult { Note = Convert.ToBase64String(RandomNumberGenerator.GetBytes(1 << 20)) });
        Client.TryReconnect = false;
        var server = Serve().Listen();
        var link = Connect(server);
        var (before, received) = (Device.Queued, 0);
        Client.NotifyPackageReceived += (_, _) => received++;
        // This client doesn't wait for the main thread.
        var other = DisposeAtEnd(new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: false, queueAction: false));
        var otherLink = Connect(server, other);

        var flood = Flood();
        // The other client takes 80 messages, twice as many as the flood, so the flood has time to
        // finish if nothing holds it back.
        for (var i = 0; i < 2 * Messages; i++) otherLink.Write(news);
        Assert.False(flood.IsCompleted, "The client takes everything in.");
        // At most two more actions may be queued while this thread is busy; the rest has to wait
        // on the server's side.
        Assert.InRange(Device.Queued - before, 0, 2);
        Until(() => received == Messages);

        flood = Flood();
        Until(() => received > Messages);
        Client.Close("enough");
        UntilHeard("closed");
        Until(() => flood.IsFaulted);

        Task Flood() => Task.Run(() =>
        {
            for (var i = 0; i < Messages; i++) link.Write(news);
        });
    }

    [Fact]
    public void UnansweredRequestWeakensTheSignalThenReconnects()
    {
        var server = Serve().Listen();
        Connect(server);
        Order("soup");
        // The order is 1, 3, 4 and 7 seconds old at these checks. The signal is still good at 3
        // and weak at 4; one more second makes 8, and the client reconnects.
        Assert.Equal([false, false, true, true], new[] { 1, 2, 1, 3 }.Select(Check));
        Assert.Empty(Heard);
        Check(1);
        UntilHeard("soup: ConnectionClosed", "reconnected");
        Assert.False(Check(0));

        Order("tea");
        Time.Push(8);
        // There is no HealthCheck here: sending on the busy channel finds tea 8 seconds old and
        // starts the reconnect. The new order is refused all the same.
        Order("tea again");
        UntilHeard("tea: ConnectionClosed", "tea again: ChannelNotIdle", "reconnected");

        Client.TryReconnect = false;
        Order("cake");
        Check(8);
        UntilHeard("cake: ConnectionClosed", "closed");
        Assert.False(Client.IsStarted);

        bool Check(int seconds)
        {
            Time.Push(seconds);
            Client.HealthCheck();
            return Client.IsSignalWeak;
        }
    }

    [Fact]
    public void NothingLateReachesTheNextConnection()
    {
        var first = Connect(Serve().Listen());
        Order("soup");
        // If the order weren't read, closing the connection would discard the reply.
        first.Read<Order>(Reply);
        var queued = Device.Queued;
        first.Write(Reply, new OrderResult { Number = 1 });
        first.Dispose();
        // SpinWait leaves the queue alone, so the old reply and the end of the link are still
        // waiting there when the next Connect begins.
        Assert.True(SpinWait.SpinUntil(() => Device.Queued >= queued + 2, Patience), "The reply and the end don't arrive.");
        Hear(Client.Connect(Serve().Listen().EndPoint), "connect");
        UntilHeard("soup: ConnectionClosed", "connect: null", "reconnected");
        Order("tea");
        // If the old reply were matched to tea by its channel number, the channel would be free by
        // now.
        Assert.True(Client.IsChannelBusy(1));
        Assert.Empty(Heard);
    }

    [Fact]
    public void QuickCloseAndConnectEndsEachFutureOnce()
    {
        var server = Serve().Listen();
        var ends = new int[1000];
        for (var i = 0; i < ends.Length; i++)
        {
            // Each callback needs its own copy: a for loop has one i, which the lambdas would
            // share.
            var attempt = i;
            Client.Connect(server.EndPoint).OnResult(_ => ends[attempt]++).OnError(_ => ends[attempt]++);
            if (i % 3 == 0) Device.Queue.Update();
            if (i % 10 == 0) Until(() => Client.IsConnected);
            Client.Close("quick");
        }
        Heard.Clear();
        Hear(Client.Connect(server.EndPoint), "connect");
        UntilHeard("connect: null", "connected");
        // A count of 0 would be a future left open, 2 one that ended twice.
        Assert.All(ends, count => Assert.Equal(1, count));
    }
}
