/*
 * Routes calls for time, logs, queued work and services to the current host and application.
 * EngineVuzApplication.Initialize installs the single instance and then sets its host; until then
 * a ConsoleHost answers. The monitor and the action queue are looked up through the running
 * application on each call, so both are absent before startup and after Quit.
 */
namespace Halvex.EngineVuz;

/// <summary>
/// The device of the running application. It uses the host's clock and console, the queue of the main thread, and the monitor.
/// </summary>
public sealed class EngineVuzDevice : Device
{
    public static readonly EngineVuzDevice Instance = new();

    EngineVuzDevice() { }

    internal IVuzHost Host { get; set; } = new ConsoleHost();

    static IStateMonitor? Monitor => EngineVuzApplication.Instance?.Monitor;

    /// <summary>Raised for every log entry, on the thread that writes it.</summary>
    public event Action<LogMessageType, object?>? Logged;

    public override string Location => "TavrikClient";
    public override float Time => Host.Time;
    public override DateTime UtcNow => Host.UtcNow ?? base.UtcNow;
    public override bool IsNetworkLogUsed => Monitor != null;
    public override void ObjectCreate(Object obj) { }

    public override void QueueAction(Action? action)
    {
        // Without a running application the action is dropped, not kept for a later Initialize.
        if (action != null) EngineVuzApplication.Instance?.QueueAction(action);
    }

    public override void AddLog(LogMessageType type, object? message)
    {
        // Entries of other types skip the host but still reach the monitor and the Logged
        // listeners.
        if (type is LogMessageType.Debug or LogMessageType.Info or LogMessageType.Warning or LogMessageType.Error)
            Host.WriteLog(type, message);
        Monitor?.AddLog(type, message);
        Logged?.Invoke(type, message);
    }

    public override void AddNetworkLog(LogMessageType type, NetworkDirection direction,
        string? sessionId, string? channelId, object? message) =>
        Monitor?.AddNetworkLog(type, direction, sessionId, channelId, message);

    public override void AddOperationLog(int level, string? category, string? userId, string? ip, object? data, bool successful) { }

    public override void AddResourceLog(string? key, string? path) => Monitor?.AddResourceLog(key, path);

    public override void AddEntityLog(long roomId, long entityId, string? entityName, EntityActionTypes actionType, object? component) { }

    public override string? GetEnvironmentConfig(string key) => null;

    /// <summary>
    /// VuzMapper gets here through EngineObjectResolver when a type has no usable registration, and
    /// rejects results excluded by DoNotProvide.
    /// </summary>
    public override object? GetService(Type serviceType) => Host.FindObject(serviceType);
}
