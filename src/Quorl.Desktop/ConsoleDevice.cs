using Halvex;

namespace Quorl.Desktop;

/// <summary>Writes errors to the console while only the servers are running.</summary>
sealed class ConsoleDevice : DefaultDevice
{
    public override void AddLog(LogMessageType type, object? message)
    {
        if (type == LogMessageType.Error) Console.Error.WriteLine(message);
    }
}
