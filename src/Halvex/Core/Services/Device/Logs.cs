/*
 * Hands each entry, synchronously and unfiltered, to the device that is current at the time of the
 * call. Until a host installs its own device, the default one discards the entries.
 */
namespace Halvex;

/// <summary>Passes log entries to the current device. Can be called from any thread.</summary>
public static class Logs
{
    /// <summary>
    /// The message stays an object, so an ExceptionLogItem, for example, reaches the device with
    /// its exception and its related object, not just as text.
    /// </summary>
    public static void LogDebug(object? message) => AddLog(LogMessageType.Debug, message);
    public static void LogInfo(object? message) => AddLog(LogMessageType.Info, message);
    public static void LogWarning(object? message) => AddLog(LogMessageType.Warning, message);
    public static void LogError(object? message) => AddLog(LogMessageType.Error, message);

    public static void AddLog(LogMessageType type, object? message) => Environment.Device.AddLog(type, message);

    public static void AddNetworkLog(LogMessageType type, NetworkDirection direction,
        string? sessionId, string? channelId, object? message) =>
        Environment.Device.AddNetworkLog(type, direction, sessionId, channelId, message);

    public static void AddResourceLog(string? key, string? path) => Environment.Device.AddResourceLog(key, path);

    public static void AddEntityLog(long roomId, long entityId, string? entityName, EntityActionTypes actionType, object? component) =>
        Environment.Device.AddEntityLog(roomId, entityId, entityName, actionType, component);
}
