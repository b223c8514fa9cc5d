using Halvex;
using Halvex.EngineVuz;
using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace StateMonitoring;

/// <summary>
/// Lets developers watch the running application. It sends the logs to tools/monitor, and a snapshot of the state if
/// the monitor requests one. The monitor can't change the application.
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

    /// <summary>Raised when the monitor has accepted the first login.</summary>
    public event EventHandler? LoggedIn;

    /// <summary>Raised when one of the <see cref="IncludedAssetKeys"/> has changed.</summary>
    public event EventHandler? AssetUpdated;

    public PacketFormats PacketFormat { get; set; } = PacketFormats.Binary;
    public bool Compressed { get; set; }
    public string LoginIP { get; set; } = "127.0.0.1";
    public int LoginPort { get; set; } = 44772;
    public string LoginName { get; set; } = "default";

    /// <summary>Whether logs are sent. Snapshots are always sent.</summary>
    public bool LogEnabled { get; set; } = true;

    /// <summary>Whether the logs include changes of the state and the use of services. A login alone causes hundreds of them.</summary>
    public bool LogVuzEnabled { get; set; }

    /// <summary>The tree that is being watched, or null after <see cref="Stop"/>.</summary>
    public VuzTree? Tree { get; private set; }

    /// <summary>The service mapper that is being watched, or null after <see cref="Stop"/>.</summary>
    public VuzMapper? Mapper { get; private set; }

    /// <summary>Sends messages to the monitor. Null before <see cref="Start"/> and after <see cref="Stop"/>.</summary>
    public StateMonitorModelSender? Sender { get; private set; }

    public bool IsLoggedIn { get; internal set; }

    public HashSet<string> IncludedAssetKeys { get; } = [];

    /// <summary>Connects to the monitor, and reconnects automatically. After <see cref="Stop"/>, it can't be started again.</summary>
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
