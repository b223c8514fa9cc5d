using Halvex.Networking.Client;
using Halvex.Tests.Serving;

namespace Halvex.Tests.Net;

/// <summary>
/// The base class of tests with a client and a server. The test is the client's main thread and also the server, so
/// that it decides when each step happens.
/// </summary>
public abstract class NetTest : StaticStateTest
{
    protected static TimeSpan Patience => LoopbackServer.Patience;

    /// <summary>The first byte of a request or reply on channel 1, and of a notification.</summary>
    protected const byte Reply = 5 * 32 + 1, Notification = 3 * 32;

    readonly Thread _main = Thread.CurrentThread;
    readonly List<IDisposable> _open = [];

    protected NetTest()
    {
        ServingFormatter.Initialize();
        Time = new(Device);
        Client = Listen(new TcpNetworkClient(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true));
        Sender.SetRequester(Client);
    }

    protected ManualTime Time { get; }
    protected TcpNetworkClient Client { get; }
    protected ServingSender Sender { get; } = new();

    /// <summary>The client's events and the results of its requests, in order.</summary>
    protected List<string> Heard { get; } = [];

    protected void Hear(string what) => Heard.Add(Thread.CurrentThread == _main ? what : what + " on another thread");

    protected T Hear<T>(T future, string name) where T : IFuture
    {
        future.OnResult(result => Hear($"{name}: {RecordText.Of(result)}")).OnError(error => Hear($"{name}: {error.StatusCode}"));
        return future;
    }

    protected T Listen<T>(T client) where T : TcpNetworkClient
    {
        client.Timers = Time;
        client.ConnectTimeOutSpan = TimeSpan.FromSeconds(60);
        client.Connected += (_, _) => Hear("connected");
        client.Reconnected += (_, _) => Hear("reconnected");
        client.Closed += (_, _) => Hear("closed");
        return DisposeAtEnd(client);
    }

    protected T DisposeAtEnd<T>(T open) where T : IDisposable
    {
        _open.Add(open);
        return open;
    }

    protected LoopbackServer Serve() => DisposeAtEnd(new LoopbackServer());

    /// <summary>Connects the client and returns the server's end of the connection.</summary>
    protected ServerLink Connect(LoopbackServer server, TcpNetworkClient? client = null)
    {
        client ??= Client;
        client.Connect(server.EndPoint);
        var link = DisposeAtEnd(server.Accept());
        Until(() => client.IsConnected);
        Heard.Clear();
        return link;
    }

    protected IFuture<OrderResult> Order(string dish, int channel = 1) =>
        Hear(Sender.SendOrder(new() { Dish = dish, CardNumber = "4711" }, channel: channel), dish);

    /// <summary>Runs the main thread until the condition is true.</summary>
    protected void Until(Func<bool> condition)
    {
        var start = TimeProvider.System.GetTimestamp();
        while (true)
        {
            Device.Queue.Update();
            if (condition()) return;
            Assert.True(TimeProvider.System.GetElapsedTime(start) < Patience, "Still waiting after: " + string.Join(", ", Heard));
            Thread.Sleep(1);
        }
    }

    protected void UntilHeard(params string[] expected)
    {
        Until(() => Heard.Count >= expected.Length);
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    public override void Dispose()
    {
        foreach (var open in _open) open.Dispose();
        base.Dispose();
    }
}
