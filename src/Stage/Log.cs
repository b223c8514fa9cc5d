namespace Stage;

/// <summary>Receives the warnings and errors of the stage.</summary>
public static class Log
{
    /// <summary>Writes a message. By default, it goes to the console's error stream.</summary>
    public static Action<string> Write { get; set; } = Console.Error.WriteLine;

    public static void Warning(string message) => Write(message);

    public static void Error(Exception exception, string during) => Write($"{during}: {exception}");
}
