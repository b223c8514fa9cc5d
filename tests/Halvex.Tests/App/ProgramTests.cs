/*
 * Plays a whole session over a loopback connection: connect, order, notification, lost connection,
 * reconnection, another order and quitting. The test acts as the server through its links, while
 * the modules run in the steps that StepUntil invokes. Till owns the client and publishes ready
 * dishes in the global tree, where Board hears them. Each stage waits for a printed line before
 * the next one begins, and the whole list is compared at the end.
 */
using System.Net;
using Halvex.EngineVuz;
using Halvex.Networking.Client;
using Halvex.Tests.Net;
using Halvex.Tests.Serving;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace Halvex.Tests.App;

/// <summary>Runs a small but complete program without a window. Its two modules talk to a server and print what happens.</summary>
[Collection(nameof(StaticStateTest))]
public class ProgramTests : IDisposable
{
    /// <summary>
    /// The values are 161 and 96. The first goes with an order and its result, the second with
    /// DishReady.
    /// </summary>
    const byte Reply = 5 * 32 + 1, Notification = 3 * 32;

    static readonly List<string> _printed = [];

    public ProgramTests()
    {
        ProcessState.Reset();
        _printed.Clear();
    }

    public void Dispose() => ProcessState.Reset();

    [Fact]
    public void ModulesTalkToAServerAndFindItAgain()
    {
        using var server = new LoopbackServer().Listen();
        // This clock only moves when the test pushes it, so the wait before the reconnection takes
        // no real time.
        var time = new ManualTime(new RecordingDevice());
        // Created before the till, so it starts first and already listens when the first dish is
        // published.
        _ = new Board();
        _ = new Till(server.EndPoint, time);
        EngineVuzApplication.Initialize(new Silence());

        StepUntil("till: connected");
        using (var link = server.Accept())
        {
            Assert.Equal("soup", link.Read<Order>(Reply).Dish);
            link.Write(Reply, new OrderResult { Number = 7 });
            link.Write(Notification, new DishReady { Number = 7 });
            // The end of this block disposes the link, which the client notices as a lost
            // connection.
            StepUntil("board: 7 is ready");
        }
        StepUntil("till: connection lost");
        // The push must wait until the client has set its timer of 0.5 seconds. An earlier push
        // would pass without effect, and the client would never reconnect.
        Assert.True(SpinWait.SpinUntil(() => time.Waits(0.5), LoopbackServer.Patience));
        time.Push(0.5);
        StepUntil("till: connected again");
        using (var link = server.Accept())
        {
            // The sender that the till has provided keeps working after the reconnection, with no
            // new setup.
            VuzMapper.Global.Get<ServingSender>()!.SendOrder(new() { Dish = "rice" }).OnResult(result => Print($"order {result.Number}"));
            link.Read<Order>(Reply);
            link.Write(Reply, new OrderResult { Number = 8 });
            StepUntil("order 8");
        }
        EngineVuzApplication.Quit();

        // "till: connected" appears once, because a reconnection raises Reconnected and doesn't
        // repeat the result of Connect. The soup is therefore not ordered again.
        Assert.Equal(["board: starts", "till: starts", "till: connected", "till: order 7", "board: 7 is ready",
            "till: connection lost", "till: connected again", "order 8", "till: stops"], _printed);
    }

    static void Print(string line) => _printed.Add(line);

    /// <summary>
    /// Steps at least once, then looks for the line among all printed so far. Entries are compared
    /// as a whole, so "till: connected again" doesn't count as "till: connected". A line that was
    /// printed earlier would end the wait at once, so each awaited line must be new.
    /// </summary>
    static void StepUntil(string line) => Assert.True(SpinWait.SpinUntil(() =>
    {
        EngineVuzApplication.UpdateAction.Invoke();
        return _printed.Contains(line);
    }, LoopbackServer.Patience), $"Not printed: {line}");

    /// <summary>
    /// Prints the dishes that are ready. It only knows the path under which they are published, not the module that publishes them.
    /// </summary>
    sealed class Board : VuzModule
    {
        protected override void OnStart()
        {
            Print("board: starts");
            Listeners += VuzTree.Global.AddDataListener<int>("Kitchen.Ready", number => Print($"board: {number} is ready"));
        }
    }

    /// <summary>Sends orders to the kitchen's server and publishes its notifications in the tree.</summary>
    sealed class Till : VuzModule
    {
        readonly TcpNetworkClient _client = new(PacketFormats.Bson, compressed: true, logEvent: true, queueAction: true);
        readonly ServingSender _kitchen = new();
        readonly IPEndPoint _address;

        public Till(IPEndPoint address, TimeProvider time)
        {
            ServingFormatter.Initialize();
            _address = address;
            // Must be set before Connect in OnStart, so that the client's waits use the test's
            // clock.
            _client.Timers = time;
            _client.Closed += (_, _) => Print("till: connection lost");
            _client.Reconnected += (_, _) => Print("till: connected again");
            _kitchen.SetRequester(_client);
            // The number 7 goes to "Kitchen.Ready" and leads to "board: 7 is ready".
            _kitchen.DishReadyNotify += dish => VuzTree.Global.SetData("Kitchen.Ready", dish.Number);
            Provide(_kitchen);
        }

        protected override void OnStart()
        {
            Print("till: starts");
            _client.Connect(_address).OnResult(_ =>
            {
                Print("till: connected");
                // The order can only be sent once the connection stands, so it is sent from the
                // result of Connect.
                _kitchen.SendOrder(new() { Dish = "soup" }).OnResult(result => Print($"till: order {result.Number}"));
            });
        }

        protected override void OnStop()
        {
            Print("till: stops");
            _client.Close("closing time");
        }
    }

    sealed class Silence : IVuzHost
    {
        public float Time => 0;
        public void WriteLog(LogMessageType type, object? message) { }
        public object? FindObject(Type type) => null;
    }
}
