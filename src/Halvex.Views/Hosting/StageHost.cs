namespace Halvex.EngineVuz;

/// <summary>
/// Runs an application on a stage. The application uses the clock of the stage, so that fast replays speed up everything.
/// </summary>
public sealed class StageHost(Theatre theatre) : IVuzHost
{
    public float Time => (float)theatre.Time;

    /// <summary>Whether all log entries are written with their time, and not only warnings and errors.</summary>
    public bool IsVerbose { get; init; }

    public void WriteLog(LogMessageType type, object? message)
    {
        if (IsVerbose) Log.Write($"{DateTime.Now:HH:mm:ss.fff} {type}: {message}");
        else if (type is LogMessageType.Warning or LogMessageType.Error) Log.Write($"{type}: {message}");
    }

    public object? FindObject(Type type) =>
        typeof(Component).IsAssignableFrom(type) ? theatre.FindAll<Component>().Find(type.IsInstanceOfType) : null;
}
