/*
 * Runs a real StateMonitor against a Listener over a local TCP connection, in one thread and with
 * a clock that the tests move. Connect starts the monitor and waits for its login, Step advances
 * both sides once, and Until repeats steps until a condition holds. The tests cover delivery
 * through pauses, refusals and restarts, the limit on waiting entries, the content of snapshots
 * and change logs, and the release of a stopped monitor. They share the tree, the mapper and the
 * update action that the monitor observes.
 */
using System.Runtime.CompilerServices;
using Halvex.Networking.Client;
using Halvex.Tests.Menu;
using Halvex.Tests.Net;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;
using StateMonitoring;

namespace Halvex.Tests.Monitoring;

public class StateMonitorTests : StaticStateTest
{
    readonly VuzTree _tree = new();
    readonly VuzMapper _mapper = new();
    readonly VuzAction _update;
    readonly ManualTime _time;
    readonly StateMonitor _monitor;
    /// <summary>
    /// Replaced whenever a test restarts the server, so local functions and lambdas have to read
    /// the field anew.
    /// </summary>
    Listener _listener = new();
    /// <summary>
    /// While this is set, Step leaves the listener alone: it stays open but neither reads nor
    /// replies.
    /// </summary>
    bool _isPaused;

    public StateMonitorTests()
    {
        new MenuFormatter();
        _time = new(Device);
        _update = new(_tree, "Update");
        // The listener is already running at this point, since the monitor needs the port that the
        // system gave it.
        _monitor = new(_tree, _mapper, _update) { PacketFormat = PacketFormats.Bson, LoginPort = _listener.EndPoint.Port };
    }

    /// <summary>
    /// Sender is filled only once the monitor has started, so this and Until must not be used
    /// before Start.
    /// </summary>
    TcpNetworkClient Client => (TcpNetworkClient)_monitor.Sender!.Request!;

    public override void Dispose()
    {
        _monitor.Stop();
        _listener.Stop();
        base.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void NothingIsLostOrMixedUpWhateverTheListenerDoes(int seed)
    {
        Connect();
        List<string> logged = [], log = [], network = [], resources = [];
        var random = new Random(seed);
        for (var i = 0; i < 300; i++)
        {
            // Each disturbance has a chance of one in ten per round; in the other seven cases, the
            // round runs undisturbed. Pause and refusal are toggled and so can last for many
            // rounds.
            switch (random.Next(10))
            {
                case 0: _isPaused = !_isPaused; break;
                case 1: _listener.Refuses = !_listener.Refuses; break;
                case 2: Restart(); break;
            }
            // The same number goes into all three kinds of log, so this one list serves to check
            // them all.
            logged.Add($"{i}");
            _monitor.AddLog(LogMessageType.Info, i);
            _monitor.AddNetworkLog(LogMessageType.Info, NetworkDirection.None, "kitchen", "5", i);
            _monitor.AddResourceLog($"{i}", null);
            Step();
        }
        // Ends the disturbances, so that what still waits can arrive.
        _isPaused = _listener.Refuses = false;
        // Waits for the last number in each list. Entries arrive in order, so the earlier ones are
        // there by then.
        Until(() => _listener.Log.Contains(logged[^1]) && _listener.Network.Contains($"kitchen 5 {logged[^1]}")
            && _listener.Resources.Contains(logged[^1]));
        Collect();

        // If a listener stops before its reply arrives, the monitor sends the same entries again to the next one.
        Assert.Equal(logged, log.Distinct());
        Assert.Equal(logged.Select(number => "kitchen 5 " + number), network.Distinct());
        Assert.Equal(logged, resources.Distinct());

        void Restart()
        {
            // The new listener starts with empty lists, so the entries of the old one are saved
            // first.
            Collect();
            var port = _listener.EndPoint.Port;
            _listener.Stop();
            // The loss has to be noticed first, or the wait for a connection below would be
            // satisfied by the old one.
            Until(() => !Client.IsConnected);
            // The monitor keeps its login port, so the new listener has to take over the same one.
            _listener = new(port: port);
            Until(() => Client.IsConnected);
        }

        void Collect()
        {
            log.AddRange(_listener.Log);
            network.AddRange(_listener.Network);
            resources.AddRange(_listener.Resources);
        }
    }

    [Theory]
    [InlineData(PacketFormats.Binary)]
    [InlineData(PacketFormats.Bson)]
    [InlineData(PacketFormats.Json)]
    public void ALongPauseCostsTheOldestEntries(PacketFormats format)
    {
        // The listener from the constructor speaks BSON, so one with the tested format takes its
        // place before the monitor starts.
        _listener.Stop();
        _listener = new(format);
        (_monitor.PacketFormat, _monitor.LoginPort) = (format, _listener.EndPoint.Port);
        Connect();
        _isPaused = true;
        // These characters need more bytes than others in at least one of the formats.
        var ballast = new string('\u0001', 50_000) + new string('辣', 50_000);
        for (var i = 0; i < 400; i++)
        {
            _monitor.AddResourceLog($"{i:d3}{ballast}", null);
            // This entry can never fit into a packet. It must be dropped without holding up those
            // after it. If it did arrive, parsing its key below would fail.
            if (i == 390) _monitor.AddResourceLog(new string('x', PacketFormatter.MaxLength), null);
            Step();
        }
        _isPaused = false;
        Until(() => _listener.Resources.Exists(key => key.StartsWith("399")));

        // The first three characters of a key are its number, padded with zeros.
        var arrived = _listener.Resources.ConvertAll(key => int.Parse(key[..3]));
        // Finds the start of the last unbroken run, that is, the last number whose predecessor is
        // missing. With 0, 1, 250, 251 and so on to 399, it is the index of 250.
        var first = arrived.FindLastIndex(number => !arrived.Contains(number - 1));
        Assert.Equal(arrived.Distinct().Order(), arrived);
        // From there on, no number up to 399 may be missing.
        Assert.Equal(Enumerable.Range(arrived[first], 400 - arrived[first]), arrived[first..]);
        // At least one entry must have been lost, or the run would start at 0. At least the latest
        // 50 must have been kept.
        Assert.InRange(arrived[first], 1, 350);
    }

    [Fact]
    public void WithoutAListenerOneLineSaysSo()
    {
        // The port stays set in the monitor, but nobody answers there any more.
        _listener.Stop();
        var start = Device.Now;
        _monitor.Start();
        // The client exists only after the start, so its timers are replaced here.
        Client.Timers = _time;
        // By then, the monitor has tried to connect several times.
        Until(() => Device.Now - start > TimeSpan.FromSeconds(15));

        // The list is complete: the later attempts must not log the failure again.
        Assert.Equal([
            "State monitor connecting... Packet format : Bson, Compressed : False",
            $"No state monitor listens on 127.0.0.1:{_monitor.LoginPort}: tools/monitor starts one.",
        ], Device.Entries.Select(entry => entry.Message));
    }

    [Fact]
    public void SnapshotShowsValuesAndServices()
    {
        var sauce = new Sauce { Name = "soy" };
        // Covers a plain value, an object with fields, an action, a value whose computation fails
        // and a login. The recipe and the login both hold "hidden", which must not show up
        // anywhere in the snapshot.
        _tree.SetData("Kitchen.Orders.[2]", "soup");
        _tree.SetDataDeep("Kitchen.Dish", new Dish { Recipe = "hidden" });
        _tree.SetData("Kitchen.Open", () => { });
        _tree.SetComputedData<int>("Kitchen.Broken", () => throw new InvalidOperationException("no gas"));
        _tree.SetData("Account.Actions.Login", "hidden");
        _mapper.Provide(sauce);
        // Requests the sauce as well, so that the mapper's part of the snapshot has an entry for
        // it.
        _mapper.Get<Sauce>();
        Connect();
        _listener.RequestState();
        // Two roots are expected, one for the tree and one for the mapper.
        Until(() => _listener.State.Count == 2);

        var lines = _listener.State.SelectMany(root => Lines(root, "")).ToList();
        Assert.Contains("VuzTree.Kitchen.Orders.[2] \"soup\" @0 #1  *CoreIcon|Value", lines);
        Assert.Contains("VuzTree.Kitchen.Dish.Recipe *** @0 #1  *CoreIcon|Value", lines);
        Assert.Contains("VuzTree.Kitchen.Open [Action] @0 #1  *CoreIcon|Action", lines);
        // A value that throws is shown with its error and must not stop the rest of the snapshot.
        Assert.Contains("VuzTree.Kitchen.Broken (InvalidOperationException: no gas) @0 #1 Error *CoreIcon|Value", lines);
        Assert.Contains("VuzTree.Account.Actions.Login *** @0 #1  *CoreIcon|Value", lines);
        Assert.Contains("VuzMapping.Object.Sauce [1 items] #1(0)  *CoreIcon|Object", lines);
        Assert.Contains("VuzMapping.Object.Sauce.Halvex.Tests.Menu.Sauce Preset #1(0)  ", lines);
        Assert.DoesNotContain("hidden", string.Concat(lines));

        // Flattens a node into one line per node, the parent before its children, with the path
        // joined by points. An empty status leaves two spaces in a row.
        static IEnumerable<string> Lines(StateNode node, string path) =>
            node.ChildNodes.SelectMany(child => Lines(child, path + node.Text + "."))
                .Prepend($"{path}{node.Text} {node.Preview} {node.Info} {node.Status} {node.Icon}");
    }

    [Fact]
    public void ChangesOfTheStateAreSentOnRequest()
    {
        Connect();
        _monitor.AddDisabledPath("Clock");
        // Step invokes this action again and again, and its entries would otherwise mix with the
        // three expected ones.
        _monitor.AddDisabledPath(_update.Path);
        // Set before logging is enabled, so this change must not be sent.
        _tree.SetData("Gold", 1);
        _monitor.LogVuzEnabled = true;
        _tree.SetData("Clock", 5);
        _tree.SetData("Gold", 2);
        // The arguments of a login have to arrive masked, as "***".
        _tree.DoAction("Account.Login", "panda", "bamboo");
        _mapper.ProvideHandler(new Waiter());
        _mapper.Handle(new Dish());
        Until(() => _listener.Network.Count == 3);
        Assert.Equal(["Vuz.Set Gold 2", "Vuz.DoAction Account.Login \"***\"",
            "Mapper.Handler Halvex.Tests.Menu.Dish \"Halvex.Tests.Monitoring.StateMonitorTests.Waiter\""], _listener.Network);
    }

    [Fact]
    public void NobodyHoldsAStoppedMonitor()
    {
        var stopped = MakeAndStop();
        // The tree, the mapper and the action outlive the monitor, so a reference left in one of
        // them would keep it alive here.
        GC.Collect();
        Assert.False(stopped.TryGetTarget(out _));

        // Inlined, the local variable could keep the monitor reachable from the test's own frame
        // during the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference<StateMonitor> MakeAndStop()
        {
            var monitor = new StateMonitor(_tree, _mapper, _update);
            monitor.Stop();
            return new(monitor);
        }
    }

    sealed class Waiter : IVuzHandler<Dish>
    {
        public void Handle(Dish value) { }
    }

    void Connect()
    {
        _monitor.Start();
        Client.Timers = _time;
        Until(() => _monitor.IsLoggedIn);
    }

    /// <summary>
    /// One round for both sides: the device's queue first, then the update action that the monitor
    /// was given, and finally the listener.
    /// </summary>
    void Step()
    {
        Device.Queue.Update();
        _update.Invoke();
        if (!_isPaused) _listener.Update();
    }

    /// <summary>
    /// Takes a step before each look at the condition, so one step runs even if the condition
    /// already holds. The test fails if the condition is still false when the patience, measured in
    /// real time, runs out.
    /// </summary>
    void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Step();
        // Advances the clock to the client's next attempt to connect. During an attempt, the clock stands still, or the
        // attempt would time out.
        if (!Client.IsConnected && !_time.Waits(10)) _time.Push(0.5);
        return condition();
    }, LoopbackServer.Patience), "Nothing happens any more.");
}
