using Halvex.Vuz.Mapping;
using Halvex.Vuz.VirtualDom;

namespace Halvex.EngineVuz;

/// <summary>
/// The running application. It starts and stops the modules, and runs the queued actions at the end of each step. For
/// this, <see cref="UpdateAction"/> has to be invoked once in each step. In the game, <c>EngineVuzSingleton</c> does that.
/// </summary>
public sealed class EngineVuzApplication : VuzModule
{
    public static readonly VuzAction UpdateAction;
    public static readonly VuzAction SecondAction;
    public static readonly VuzPropertyCached<bool> IsDataLoaded;
    public static readonly VuzAction<float, Action> DelayCall;

    static readonly ResettableValue<EngineVuzApplication> _instance = new();

    readonly ActionQueue _actionQueue = new();
    IDisposable? _draining;

    // Without an explicit static constructor, the runtime could initialise the fields at any earlier time. That must
    // not happen, because they write to the tree.
    static EngineVuzApplication()
    {
        UpdateAction = new(VuzTree.Global, "UpdateAction");
        SecondAction = new(VuzTree.Global, "SccondAction");
        IsDataLoaded = new(VuzTree.Global, "IsDataLoaded");
        DelayCall = new(VuzTree.Global, "DelayCall");
    }

    EngineVuzApplication() { }

    /// <summary>The running application, or null before <see cref="Initialize"/> and after <see cref="Quit"/>.</summary>
    public static EngineVuzApplication? Instance => _instance.Value;

    /// <summary>Whether the game runs on a phone, where development tools are disabled.</summary>
    public static bool IsPublishingPlatform => OperatingSystem.IsIOS() || OperatingSystem.IsAndroid();

    public IStateMonitor? Monitor { get; private set; }

    /// <summary>
    /// Installs the device. Then all modules awake, and after that all of them start. Does nothing if an application
    /// is already running.
    /// </summary>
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

    /// <summary>Stops all modules, and then lets them release everything that they hold.</summary>
    public static void Quit()
    {
        if (Instance == null) return;
        StopAction.Invoke();
        DestroyAction.Invoke();
        _instance.Value = null;
    }

    /// <summary>Runs an action at the end of a step. Can be called from any thread.</summary>
    public void QueueAction(Action action) => _actionQueue.QueueAction(action);

    /// <summary>Starts a monitor, unless there is already one.</summary>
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

    // The stage "After" makes sure that the queued actions run after all other listeners of the step, even those that are added later.
    protected override void OnStart() =>
        _draining = VuzTree.Global.EnsureListener(UpdateAction.Path).AddActionListener(_actionQueue.Update, VuzStage.After);

    protected override void OnStop()
    {
        Monitor?.Stop();
        _draining?.Dispose();
    }
}
