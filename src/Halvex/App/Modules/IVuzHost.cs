namespace Halvex.EngineVuz;

/// <summary>What the program around the application supplies.</summary>
public interface IVuzHost
{
    /// <summary>Seconds since the start, as they were when the current step began.</summary>
    float Time { get; }

    /// <summary>The wall clock, if the host has one of its own.</summary>
    DateTime? UtcNow => null;

    /// <summary>Writes an entry to the console; may be called from any thread.</summary>
    void WriteLog(LogMessageType type, object? message);

    /// <summary>The first living object of a type on the stage, if the type is one of the stage's.</summary>
    object? FindObject(Type type);
}

/// <summary>A program that has a console and no stage.</summary>
public sealed class ConsoleHost : IVuzHost
{
    readonly long _start = System.Diagnostics.Stopwatch.GetTimestamp();

    public float Time => (float)System.Diagnostics.Stopwatch.GetElapsedTime(_start).TotalSeconds;

    public void WriteLog(LogMessageType type, object? message)
    {
        var writer = type is LogMessageType.Debug or LogMessageType.Info ? Console.Out : Console.Error;
        writer.WriteLine(FormattableString.Invariant($"{type}: {message}"));
    }

    public object? FindObject(Type type) => null;
}
