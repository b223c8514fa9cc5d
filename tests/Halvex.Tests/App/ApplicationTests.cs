/*
 * Tests the life of the application: starting, stepping, quitting and resetting, with modules,
 * queued actions, sharing and a monitor. Modules, monitors and callbacks write to one static list,
 * and the tests compare its order. Application, mapper and queue are static too, so
 * ProcessState.Reset runs before and after each test, and the class belongs to the collection for
 * static state. Step stands in for the engine's frame by invoking UpdateAction.
 */
using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;

namespace Halvex.Tests.App;

[Collection(nameof(StaticStateTest))]
public class ApplicationTests : IDisposable
{
    /// <summary>
    /// Static because the nested modules and monitors have no reference to the test. The
    /// constructor must therefore empty it for each test.
    /// </summary>
    static readonly List<string> _heard = [];
    readonly Host _host = new();

    public ApplicationTests()
    {
        ProcessState.Reset();
        _heard.Clear();
    }

    public void Dispose() => ProcessState.Reset();

    static void Step() => EngineVuzApplication.UpdateAction.Invoke();

    [Fact]
    public void ModulesLiveInTheOrderOfTheirCreation()
    {
        // Quitting before the start has no effect, nor does a repeated Initialize or Quit below.
        // Otherwise the list would contain more entries.
        EngineVuzApplication.Quit();
        // Creating a module is enough to register it. This one comes first, to show that its
        // exceptions don't keep the kitchen from starting.
        _ = new Broken();
        var kitchen = new Kitchen();
        EngineVuzApplication.Initialize(_host);
        EngineVuzApplication.Initialize(_host);
        Assert.Same(kitchen, VuzMapper.Global.Get<Kitchen>());
        EngineVuzApplication.Quit();
        EngineVuzApplication.Quit();

        // Both modules awake before either starts. Broken still gets its OnStart after its OnAwake
        // has failed.
        Assert.Equal(["broken awake", "awake", "broken start", "start", "stop", "destroy"], _heard);
        Assert.Equal(["no gas", "no gas"], _host.Errors);
        Assert.Null(EngineVuzApplication.Instance);
    }

    [Fact]
    public async Task QueueIsDrainedAfterAllWhoListenToTheStep()
    {
        EngineVuzApplication.Initialize(_host);
        // Posts from another thread before the listener below is added. The listener is still
        // heard first, because the queue is only drained after the listeners.
        await Task.Run(() => QueuedAction.Do(() =>
        {
            _heard.Add("posted");
            // Queued while the queue is being drained, so it waits for the next step.
            QueuedAction.Do(() => _heard.Add("posted meanwhile"));
        }));
        EngineVuzApplication.UpdateAction.AddActionListener(() => _heard.Add("module"));

        Step();
        Assert.Equal(["module", "posted"], _heard);
        Step();
        Assert.Equal(["module", "posted", "module", "posted meanwhile"], _heard);

        EngineVuzApplication.Quit();
        QueuedAction.Do(() => _heard.Add("too late"));
        Step();
        // The last entry was "posted meanwhile". A new "module" shows that the listener still
        // hears the step after Quit, while the late action doesn't run.
        Assert.Equal("module", _heard[^1]);
    }

    [Fact]
    public void ResetLetsANewApplicationStart()
    {
        _ = new Kitchen();
        EngineVuzApplication.Initialize(_host);
        ProcessState.Reset();
        _heard.Clear();

        Assert.Null(VuzMapper.Global.Get<Kitchen>());
        EngineVuzApplication.Initialize(_host);
        // The kitchen from before the reset is forgotten, so the second start doesn't awake it
        // again.
        Assert.Empty(_heard);
        QueuedAction.Do(() => _heard.Add("alive"));
        Step();
        Assert.Equal(["alive"], _heard);
    }

    [Fact]
    public void EmptyShareSucceedsInTheNextStep()
    {
        EngineVuzApplication.Initialize(_host);
        EmptyShare.Empty.Share(new() { CallBack = shared => _heard.Add($"{shared}") });
        EmptyShare.Empty.ShowShareMenu(null);
        // The callback must not run inside Share, but only when the next step drains the queue.
        Assert.Empty(_heard);
        Step();
        Assert.Equal(["True"], _heard);
    }

    [Fact]
    public void FirstMonitorStaysAndHearsTheLogs()
    {
        EngineVuzApplication.Initialize(_host);
        var application = EngineVuzApplication.Instance!;
        application.SetMonitor(new Monitor("first"));
        application.SetMonitor(new Monitor("second"));
        HalvexPlatform.LogWarning(null, "hot");
        EngineVuzApplication.Quit();
        // The monitor learns the disabled paths before it starts. The second one is ignored
        // entirely: it neither starts nor stops.
        Assert.Equal(["first without UpdateAction", "first starts", "first: (script)hot", "first stops"], _heard);
    }

    sealed class Kitchen : VuzModule
    {
        protected override void OnAwake() => _heard.Add("awake");
        protected override void OnStart() => _heard.Add("start");
        protected override void OnStop() => _heard.Add("stop");

        protected override void OnDestroy()
        {
            _heard.Add("destroy");
            base.OnDestroy();
        }
    }

    sealed class Broken : VuzModule
    {
        protected override void OnAwake() => Fail("broken awake");
        protected override void OnStart() => Fail("broken start");

        static void Fail(string what)
        {
            _heard.Add(what);
            throw new InvalidOperationException("no gas");
        }
    }

    sealed class Host : IVuzHost
    {
        public readonly List<string> Errors = [];
        public float Time => 0;
        public object? FindObject(Type type) => null;

        public void WriteLog(LogMessageType type, object? message)
        {
            // Exceptions of modules arrive here as the message itself, so their text is taken from
            // the exception.
            if (type == LogMessageType.Error) Errors.Add((message as Exception)?.Message ?? $"{message}");
        }
    }

    sealed class Monitor(string name) : IStateMonitor
    {
        public void Start() => _heard.Add($"{name} starts");
        public void Stop() => _heard.Add($"{name} stops");

        public void AddDisabledPath(VuzPath path)
        {
            // Other disabled paths are left out, so that the expected list doesn't depend on them.
            if (path == "UpdateAction") _heard.Add($"{name} without {path}");
        }

        public void AddLog(LogMessageType type, object? message)
        {
            // Connections of earlier tests may only close now, and their logs come from other threads.
            if ($"{message}".StartsWith("(script)", StringComparison.Ordinal)) _heard.Add($"{name}: {message}");
        }

        public void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? sessionId, string? channelId, object? message)
        {
        }
        public void AddResourceLog(string? key, string? path) { }
    }
}
