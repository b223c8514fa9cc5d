using Halvex.Vuz;

namespace Halvex.EngineVuz;

/// <summary>A monitor that shows developers what happens in the running application.</summary>
public interface IStateMonitor
{
    void Start();
    void Stop();

    /// <summary>Excludes a path from the monitor's log. Use this for paths that change all the time.</summary>
    void AddDisabledPath(VuzPath path);

    void AddLog(LogMessageType type, object? message);
    void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? sessionId, string? channelId, object? message);
    void AddResourceLog(string? key, string? path);
}
