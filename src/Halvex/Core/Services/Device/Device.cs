namespace Halvex;

/// <summary>The services that the framework needs from its host: clocks, the main thread, logs, settings and objects.</summary>
public abstract class Device : IServiceProvider
{
    public abstract string Location { get; }
    public abstract float Time { get; }

#pragma warning disable RS0030 // The only place that reads the computer's clock. Tests use a device with a clock of their own.
    public virtual DateTime UtcNow => DateTime.UtcNow;
#pragma warning restore RS0030

    /// <summary>Whether the network log is used. Otherwise, messages needn't be logged at all.</summary>
    public virtual bool IsNetworkLogUsed => true;

    public abstract void ObjectCreate(Object obj);
    public abstract void QueueAction(Action? action);
    public abstract void AddLog(LogMessageType type, object? message);

    /// <summary>
    /// Adds a message to the network log. The message is the record itself, which can still change. To print or store
    /// it, convert it to a text immediately.
    /// </summary>
    public abstract void AddNetworkLog(LogMessageType type, NetworkDirection direction,
        string? sessionId, string? channelId, object? message);
    public abstract void AddOperationLog(int level, string? category, string? userId, string? ip, object? data, bool successful);
    public abstract void AddResourceLog(string? key, string? path);
    public abstract void AddEntityLog(long roomId, long entityId, string? entityName, EntityActionTypes actionType, object? component);
    public abstract string? GetEnvironmentConfig(string key);
    public abstract object? GetService(Type serviceType);
}

[Flags]
public enum LogMessageType { Debug = 1, Info = 2, Warning = 4, Error = 8, All = 15 }

public enum NetworkDirection { None, Upload, Download }

public enum EntityActionTypes { CreateEntity, DestroyEntity, AddOrReplaceValue, RemoveValue }

/// <summary>The device that is used until the host installs its own. It runs queued actions immediately and discards all logs.</summary>
public class DefaultDevice : Device
{
    public static readonly DefaultDevice Default = new();

    readonly long _startTime = System.Diagnostics.Stopwatch.GetTimestamp();

    public override string Location => "";
    public override float Time => (float)System.Diagnostics.Stopwatch.GetElapsedTime(_startTime).TotalSeconds;
    public override bool IsNetworkLogUsed => false;
    public override void ObjectCreate(Object obj) { }
    public override void QueueAction(Action? action) => action?.Invoke();
    public override void AddLog(LogMessageType type, object? message) { }
    public override void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? sessionId, string? channelId, object? message)
    {
    }
    public override void AddOperationLog(int level, string? category, string? userId, string? ip, object? data, bool successful) { }
    public override void AddResourceLog(string? key, string? path) { }
    public override void AddEntityLog(long roomId, long entityId, string? entityName, EntityActionTypes actionType, object? component) { }
    public override string? GetEnvironmentConfig(string key) => null;
    public override object? GetService(Type serviceType) => null;
}
