using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>
/// The running application: brings the modules up and down, and drains the main-thread queue at the end of each step.
/// Its host fires <see cref="UpdateAction"/> once a step.
/// </summary>
public sealed class EngineVuzApplication : VuzModule
{
    public static readonly VuzAction UpdateAction;
    public static readonly VuzAction SecondAction;
    public static readonly VuzPropertyCached<bool> IsDataLoaded;
    public static readonly VuzAction<float, Action> DelayCall;

    static readonly ProcessValue<EngineVuzApplication> _instance = new();

    readonly ActionQueue _actionQueue = new();
    IDisposable? _draining;

    // Explicit, because it writes to the tree: this happens when the class is first used, not some time before.
    static EngineVuzApplication()
    {
        UpdateAction = new(VuzTree.Global, "UpdateAction");
        SecondAction = new(VuzTree.Global, "SccondAction");
        IsDataLoaded = new(VuzTree.Global, "IsDataLoaded");
        DelayCall = new(VuzTree.Global, "DelayCall");
    }

    EngineVuzApplication() { }

    /// <summary>The running application; none before <see cref="Initialize"/> and after <see cref="Quit"/>.</summary>
    public static EngineVuzApplication? Instance => _instance.Value;

    /// <summary>Whether this runs on a player's phone, where development tools stay away.</summary>
    public static bool IsPublishingPlatform => OperatingSystem.IsIOS() || OperatingSystem.IsAndroid();

    public IStateMonitor? Monitor { get; private set; }

    /// <summary>Installs the device, then lets all modules awake and start. Does nothing while an application runs.</summary>
    public static void Initialize(IVuzHost? host = null)
    {
        if (Instance != null) return;
        Environment.InitializeDevice(EngineVuzDevice.Instance);
        EngineVuzDevice.Instance.Host = host ?? new ConsoleHost();
        VuzMapper.Global.AddResolver(EngineObjectResolver.Instance);
        Logs.LogDebug("EngineNodeApplication initializing...");
        _instance.Value = new();
        Logs.LogDebug("EngineNodeApplication initialized.");
        AwakeAction.Invoke();
        StartAction.Invoke();
    }

    /// <summary>Lets all modules stop and release what they hold.</summary>
    public static void Quit()
    {
        if (Instance == null) return;
        StopAction.Invoke();
        DestroyAction.Invoke();
        _instance.Value = null;
    }

    /// <summary>Runs an action at the end of a later step; may be called from any thread.</summary>
    public void QueueAction(Action action) => _actionQueue.QueueAction(action);

    /// <summary>Starts a monitor, if there is none yet.</summary>
    public void SetMonitor(IStateMonitor monitor)
    {
        ArgumentNullException.ThrowIfNull(monitor);
        if (Monitor != null) return;
        monitor.AddDisabledPath(UpdateAction.Path);
        monitor.AddDisabledPath(SecondAction.Path);
        monitor.AddDisabledPath(DelayCall.Path);
        monitor.AddDisabledPath("EngineVuz.ClassEnable.NormalButton");
        monitor.AddDisabledPath("EngineVuz.ClassActive.NormalButton");
        monitor.Start();
        Monitor = monitor;
    }

    // In the last stage: whoever listens to the step, and since whenever, comes before the queue.
    protected override void OnStart() =>
        _draining = VuzTree.Global.EnsureListener(UpdateAction.Path).AddActionListener(_actionQueue.Update, VuzStage.After);

    protected override void OnStop()
    {
        Monitor?.Stop();
        _draining?.Dispose();
    }
}
