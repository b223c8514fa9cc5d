namespace Halvex;

/// <summary>The log functions for scripts.</summary>
public static class HalvexPlatform
{
    public static void LogDebug(FunctionContext? ctx, string? message) => Logs.LogDebug("(script)" + message);
    public static void LogInfo(FunctionContext? ctx, string? message) => Logs.LogInfo("(script)" + message);
    public static void LogWarning(FunctionContext? ctx, string? message) => Logs.LogWarning("(script)" + message);
    public static void LogError(FunctionContext? ctx, string? message) => Logs.LogError("(script)" + message);
}
