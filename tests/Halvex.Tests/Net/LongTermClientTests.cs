/*
 * Checks the clients that reconnect when their owner calls Update. After a loss they wait for a
 * pause, 5 seconds unless it is set otherwise, so a test pushes the clock, calls Update and
 * compares what is heard. The constructor makes _client the requester of Sender, so orders go
 * through it and not through the client of the base class.
 */
using Halvex.Networking.Client;
using Halvex.Networking.MyNet;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

public class LongTermClientTests : NetTest
{
    readonly LongTermTcpNetworkClient _client;

    public LongTermClientTests()
    {
        _client = Listen(new LongTermTcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true));
        Sender.SetRequester(_client);
    }

    [Fact]
    public void LossStaysQuietAndTheNextUpdateReconnects()
    {
        var server = Serve().Listen();
        var link = Connect(server, _client);
        Order("soup");
        link.Dispose();
        // "closed" isn't heard, since the client means to come back. The loss shows in
        // IsSignalWeak instead.
        UntilHeard("soup: ConnectionClosed");
        Assert.True(_client.IsSignalWeak);

        Time.Push(4);
        _client.Update();
        Assert.DoesNotContain(Device.Entries, entry => $"{entry.Message}".StartsWith("Try reconnecting"));
        Time.Push(1);
        _client.Update();
        // A second Update at the same moment may not start another attempt, hence the single log
        // entry below.
        _client.Update();
        UntilHeard("reconnected");
        Assert.Single(Device.Entries, entry => $"{entry.Message}".StartsWith("Try reconnecting"));

        _client.Close("bye");
        Time.Push(5);
        _client.Update();
        Assert.False(_client.IsStarted);
    }

    [Fact]
    public void ClockThatIsSetBackKeepsNobodyWaiting()
    {
        Connect(Serve().Listen(), _client).Dispose();
        Until(() => !_client.IsConnected);
        // The time since the loss is now about minus an hour. The client must take that as due and
        // not wait until the clock has caught up.
        Time.Push(-3600);
        _client.Update();
        UntilHeard("reconnected");

        Order("soup");
        Time.Push(-3600);
        _client.HealthCheck();
        UntilHeard("soup: ConnectionClosed", "reconnected");
    }

    [Fact]
    public void FirstConnectionMayTakeSeveralAttempts()
    {
        var server = Serve();
        Hear(_client.Connect(server.EndPoint), "connect");
        // The first attempt has failed, yet the future stays open. The Update 5 seconds later
        // starts the attempt that fulfils it.
        Until(() => Device.Errors.Contains("TcpNetworkClient error"));
        server.Listen();
        Time.Push(5);
        _client.Update();
        UntilHeard("connect: null", "connected");
    }

    [Fact]
    public void OwnersChooseThePauseAndSeeTheLatency()
    {
        var client = Listen(new MyLongTermTcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true));
        Sender.SetRequester(client);
        var link = Connect(Serve().Listen(), client);
        foreach (var seconds in new[] { 0.1, 0.3 })
        {
            Order("soup");
            link.Read<Order>(Reply);
            Time.Push(seconds);
            link.Write(Reply, new OrderResult());
            UntilHeard("soup: OrderResult{}");
        }
        // The mean is taken over ten places, even if two are filled: (0.1 + 0.3) / 10 = 0.04.
        Assert.Equal((0.3f, 0.04f), (client.LastLatency, client.AverageLatency));

        link.Dispose();
        Until(() => !client.IsConnected);
        client.ReconnectTimeSpan = TimeSpan.FromSeconds(1);
        Time.Push(1);
        client.Update();
        UntilHeard("reconnected");
    }

    [Fact]
    public void WithoutReconnectingItTellsOfLosses()
    {
        var server = Serve();
        _client.TryReconnect = false;
        Hear(_client.Connect(server.EndPoint), "connect");
        UntilHeard("connect: ClientError");
        Connect(server.Listen(), _client).Dispose();
        UntilHeard("closed");
    }
}
