namespace Halvex.EngineVuz;

/// <summary>The host of an application that plays on a stage. Its clock is the stage's, so fast replays are fast for everyone.</summary>
public sealed class StageHost(Theatre theatre) : IVuzHost
{
    public float Time => (float)theatre.Time;

    /// <summary>Whether entries are written, too, that tell of nothing wrong.</summary>
    public bool IsVerbose { get; init; }

    public void WriteLog(LogMessageType type, object? message)
    {
        if (IsVerbose || type is LogMessageType.Warning or LogMessageType.Error)
            Log.Write(FormattableString.Invariant($"{type}: {message}"));
    }

    public object? FindObject(Type type) =>
        typeof(Component).IsAssignableFrom(type) ? theatre.FindAll<Component>().Find(type.IsInstanceOfType) : null;
}
