using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace StateMonitoring;

/// <summary>
/// Lets a developer watch the running application: sends its logs to tools/monitor, and a snapshot of its state when that asks for one.
/// Nothing comes back that changes the application.
/// </summary>
public partial class StateMonitor : IStateMonitor
{
    const int Channel = 1;

    MonitorClient? _client;
    DisposeCollector? _collector;

    public StateMonitor(VuzTree tree, VuzMapper mapper, VuzAction updateAction)
    {
        ArgumentNullException.ThrowIfNull(tree);
        ArgumentNullException.ThrowIfNull(mapper);
        ArgumentNullException.ThrowIfNull(updateAction);
        StateMonitorModelFormatter.Initialize();
        (Tree, Mapper) = (tree, mapper);
        _collector += mapper.Provide(this);
        _collector += Watch(tree);
        _collector += Watch(mapper);
        _collector += updateAction.AddActionListener(Update);
    }

    /// <summary>The monitor has accepted the first login.</summary>
    public event EventHandler? LoggedIn;

    /// <summary>One of the <see cref="IncludedAssetKeys"/> has changed.</summary>
    public event EventHandler? AssetUpdated;

    public PacketFormats PacketFormat { get; set; } = PacketFormats.Binary;
    public bool Compressed { get; set; }
    public string LoginIP { get; set; } = "127.0.0.1";
    public int LoginPort { get; set; } = 44772;
    public string LoginName { get; set; } = "default";

    /// <summary>Whether anything is sent but snapshots.</summary>
    public bool LogEnabled { get; set; } = true;

    /// <summary>Whether every change of the state and every service that is found is sent, too: hundreds at a login.</summary>
    public bool LogVuzEnabled { get; set; }

    /// <summary>What is watched; none once it has stopped.</summary>
    public VuzTree? Tree { get; private set; }

    /// <inheritdoc cref="Tree"/>
    public VuzMapper? Mapper { get; private set; }

    /// <summary>Sends what the monitor gets, from the start to the end.</summary>
    public StateMonitorModelSender? Sender { get; private set; }

    public bool IsLoggedIn { get; internal set; }

    public HashSet<string> IncludedAssetKeys { get; } = [];

    /// <summary>Connects, and again whenever the monitor goes and comes back. Works once.</summary>
    public void Start()
    {
        if (_client != null) return;
        Logs.LogInfo($"State monitor connecting... Packet format : {PacketFormat}, Compressed : {Compressed}");
        _client = new(PacketFormat, Compressed);
        _client.RegisterUpdaterFamily(new MonitorUpdaters(this));
        _client.AddService(this);
        _client.Reconnected += LogInAgain;
        Sender = new();
        Sender.SetRequester(_client);
        _client.Connect(LoginIP, LoginPort).OnResult(_ => LogIn()).OnError(_ =>
        {
            Logs.LogError("Can not connect to state monitor.");
            OnLoggedIn(false);
        });
    }

    public void Stop()
    {
        Tree = null;
        Mapper = null;
        if (_client != null)
        {
            _client.Reconnected -= LogInAgain;
            _client.Close("StateMonitor shutdown");
            _client.Dispose();
        }
        Sender = null;
        _collector?.Dispose();
        _collector = null;
        Logs.LogInfo("State monitor stopped.");
    }

    public void HandleAssetUpdatedNotify(List<string>? assetKeys)
    {
        if (assetKeys?.Exists(IncludedAssetKeys.Contains) == true) OnAssetUpdated();
    }

    protected virtual void OnLoggedIn(bool loggedIn)
    {
        if (loggedIn) LoggedIn?.Invoke(this, EventArgs.Empty);
    }

    protected virtual void OnAssetUpdated() => AssetUpdated?.Invoke(this, EventArgs.Empty);

    void LogIn() => SendLogin()?.OnResult(_ =>
    {
        Logs.LogInfo("State monitor logged in.");
        OnLoggedIn(true);
    }).OnError(_ =>
    {
        Logs.LogError("Can not login to state monitor.");
        OnLoggedIn(false);
    });

    void LogInAgain(object? sender, EventArgs e) => SendLogin()?
        .OnResult(_ => Logs.LogInfo("State monitor host relogged in."))
        .OnError(_ => Logs.LogError("Can not relogin to state monitor."));

    IFuture<LoginResult>? SendLogin() => Sender?.SendLogin(new() { Name = LoginName });
}
