using System.Collections.Concurrent;

namespace Halvex.Tests;

/// <summary>
/// The base class of tests that use process-wide state. The state is reset before and after each test, and the tests
/// run one at a time.
/// </summary>
[Collection(nameof(StaticStateTest))]
[CollectionDefinition(nameof(StaticStateTest), DisableParallelization = true)]
public abstract class StaticStateTest : IDisposable
{
    protected StaticStateTest()
    {
        ProcessState.Reset();
        Environment.InitializeDevice(Device);
    }

    protected RecordingDevice Device { get; } = new();

    public virtual void Dispose() => ProcessState.Reset();
}

/// <summary>A device that records the log. Actions for the main thread wait until the test updates <see cref="Queue"/>.</summary>
public sealed class RecordingDevice : Device
{
    public readonly ActionQueue Queue = new();
    public int Queued;
    public readonly ConcurrentQueue<(LogMessageType Type, object? Message)> Entries = [];
    public readonly ConcurrentQueue<string> Traffic = [];

    public DateTime Now = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public IEnumerable<string?> Errors => Entries.Where(e => e.Type == LogMessageType.Error)
        .Select(e => e.Message is Exception exception ? exception.Message : e.Message?.ToString());

    public override string Location => "Test";
    public override float Time => 0;
    public override DateTime UtcNow => Now;
    public override void ObjectCreate(Object obj) { }

    public override void QueueAction(Action? action)
    {
        Queue.QueueAction(action!);
        Interlocked.Increment(ref Queued);
    }

    public override void AddLog(LogMessageType type, object? message) => Entries.Enqueue((type, message));
    public override void AddNetworkLog(LogMessageType type, NetworkDirection direction,
        string? sessionId, string? channelId, object? message) =>
        Traffic.Enqueue($"{type} {direction} {channelId} {message as string ?? RecordText.Of(message)}");
    public override void AddOperationLog(int level, string? category, string? userId, string? ip, object? data, bool successful) { }
    public override void AddResourceLog(string? key, string? path) { }
    public override void AddEntityLog(long roomId, long entityId, string? entityName, EntityActionTypes actionType, object? component) { }
    public override string? GetEnvironmentConfig(string key) => null;
    public override object? GetService(Type serviceType) => serviceType == typeof(string) ? 5 : null;
}
