using Halvex.Vuz;

namespace Halvex.EngineVuz;

/// <summary>Watches the running application from outside, for its developers.</summary>
public interface IStateMonitor
{
    void Start();
    void Stop();

    /// <summary>Excludes a path that changes all the time.</summary>
    void AddDisabledPath(VuzPath path);

    void AddLog(LogMessageType type, object? message);
    void AddNetworkLog(LogMessageType type, NetworkDirection direction, string? sessionId, string? channelId, object? message);
    void AddResourceLog(string? key, string? path);
}
