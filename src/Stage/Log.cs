namespace Stage;

/// <summary>Where the stage reports what went wrong; the program decides where it ends up.</summary>
public static class Log
{
    /// <summary>Takes every message; the console's error stream unless the program sets another.</summary>
    public static Action<string> Write { get; set; } = Console.Error.WriteLine;

    public static void Warning(string message) => Write(message);

    public static void Error(Exception exception, string during) => Write($"{during}: {exception}");
}
