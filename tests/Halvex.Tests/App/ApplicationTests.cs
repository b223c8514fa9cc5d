using Halvex.EngineVuz;
using Halvex.Extensions.Engine;
using Halvex.Vuz;
using Halvex.Vuz.Mapping;

namespace Halvex.Tests.App;

[Collection(nameof(FreshProcess))]
public class ApplicationTests : IDisposable
{
    static readonly List<string> heard = [];
    readonly Host _host = new();

    public ApplicationTests()
    {
        ProcessState.Reset();
        heard.Clear();
    }

    public void Dispose() => ProcessState.Reset();

    static void Step() => EngineVuzApplication.UpdateAction.Invoke();

    [Fact]
    public void ModulesLiveInTheOrderOfTheirCreation()
    {
        EngineVuzApplication.Quit();
        _ = new Broken();
        var kitchen = new Kitchen();
        EngineVuzApplication.Initialize(_host);
        EngineVuzApplication.Initialize(_host);
        Assert.Same(kitchen, VuzMapper.Global.Get<Kitchen>());
        EngineVuzApplication.Quit();
        EngineVuzApplication.Quit();

        Assert.Equal(["broken awake", "awake", "broken start", "start", "stop", "destroy"], heard);
        Assert.Equal(["no gas", "no gas"], _host.Errors);
        Assert.Null(EngineVuzApplication.Instance);
    }

    [Fact]
    public async Task QueueIsDrainedAfterAllWhoListenToTheStep()
    {
        EngineVuzApplication.Initialize(_host);
        await Task.Run(() => QueuedAction.Do(() =>
        {
            heard.Add("posted");
            QueuedAction.Do(() => heard.Add("posted meanwhile"));
        }));
        EngineVuzApplication.UpdateAction.AddActionListener(() => heard.Add("module"));

        Step();
        Assert.Equal(["module", "posted"], heard);
        Step();
        Assert.Equal(["module", "posted", "module", "posted meanwhile"], heard);

        EngineVuzApplication.Quit();
        QueuedAction.Do(() => heard.Add("too late"));
        Step();
        Assert.Equal("module", heard[^1]);
    }

    [Fact]
    public void ResetLetsANewApplicationStart()
    {
        _ = new Kitchen();
        EngineVuzApplication.Initialize(_host);
        ProcessState.Reset();
        heard.Clear();

        Assert.Null(VuzMapper.Global.Get<Kitchen>());
        EngineVuzApplication.Initialize(_host);
        Assert.Empty(heard);
        QueuedAction.Do(() => heard.Add("alive"));
        Step();
        Assert.Equal(["alive"], heard);
    }

    [Fact]
    public void EmptyShareSucceedsInTheNextStep()
    {
        EngineVuzApplication.Initialize(_host);
        EmptyShare.Empty.Share(new() { CallBack = shared => heard.Add($"{shared}") });
        EmptyShare.Empty.ShowShareMenu(null);
        Assert.Empty(heard);
        Step();
        Assert.Equal(["True"], heard);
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
        Assert.Equal(["first without UpdateAction", "first starts", "first: (script)hot", "first stops"], heard);
    }

    sealed class Kitchen : VuzModule
    {
        protected override void OnAwake() => heard.Add("awake");
        protected override void OnStart() => heard.Add("start");
        protected override void OnStop() => heard.Add("stop");

        protected override void OnDestroy()
        {
            heard.Add("destroy");
            base.OnDestroy();
        }
    }

    sealed class Broken : VuzModule
    {
        protected override void OnAwake() => Fail("broken awake");
        protected override void OnStart() => Fail("broken start");

        static void Fail(string what)
        {
            heard.Add(what);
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
            if (type == LogMessageType.Error) Errors.Add((message as Exception)?.Message ?? $"{message}");
        }
    }

    sealed class Monitor(string name) : IStateMonitor
    {
        public void Start() => heard.Add($"{name} starts");
        public void Stop() => heard.Add($"{name} stops");

        public void AddDisabledPath(VuzPath path)
        {
            if (path == "UpdateAction") heard.Add($"{name} without {path}");
        }

        public void AddLog(LogMessageType type, object? message) => heard.Add($"{name}: {message}");
        public void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? sessionId, string? channelId, object? message) { }
        public void AddResourceLog(string? key, string? path) { }
    }
}
