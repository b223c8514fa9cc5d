namespace Halvex.EngineVuz;

/// <summary>The services that the application needs from the program around it.</summary>
public interface IVuzHost
{
    /// <summary>The time of the current step, in seconds since the start.</summary>
    float Time { get; }

    /// <summary>The current date and time, or null to use the computer's clock.</summary>
    DateTime? UtcNow => null;

    /// <summary>Writes a log entry to the console. Can be called from any thread.</summary>
    void WriteLog(LogMessageType type, object? message);

    /// <summary>Returns the first object of a type on the stage, or null if there is none.</summary>
    object? FindObject(Type type);
}

/// <summary>The host of a program that has a console but no stage.</summary>
public sealed class ConsoleHost : IVuzHost
{
    readonly long _start = System.Diagnostics.Stopwatch.GetTimestamp();

    public float Time => (float)System.Diagnostics.Stopwatch.GetElapsedTime(_start).TotalSeconds;

    public void WriteLog(LogMessageType type, object? message)
    {
        var writer = type is LogMessageType.Debug or LogMessageType.Info ? Console.Out : Console.Error;
        writer.WriteLine($"{type}: {message}");
    }

    public object? FindObject(Type type) => null;
}
