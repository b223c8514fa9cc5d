using Tavrik;

namespace TavrikScripts.Functions;

// The player's data and progress. They are stored on the server, so new values can only be read after its reply.
partial class GuiFunction
{
    /// <summary>Stores a value for the player.</summary>
    public static void SetCustomData(FunctionContext? ctx, string key, string value)
    {
        if (DataCache.Data == null) return;
        Sender.SendSetCustomData(new() { Key = key, Value = value })
            .OnResult(_ => Logs.LogDebug("SetCustomData : " + value))
            .OnError(static error => Logs.LogError(StatusCodeHelper.GetText(error.StatusCode)));
    }

    public static string? GetCustomData(FunctionContext? ctx, string key) => DataCache.GetCustomData(key);
    public static bool HasCustomData(FunctionContext? ctx, string key) => DataCache.HasCustomData(key);

    /// <summary>Switches a trigger of the script for the whole game on or off. This is stored for the player.</summary>
    public static void SetClientGlobalTriggerEnabled(FunctionContext? ctx, string key, bool enabled) =>
        Rexes.SetGlobalTriggerEnabled.Invoke(key, enabled);

    public static bool GetClientGlobalTriggerEnabled(FunctionContext? ctx, string key) => DataCache.GetClientGlobalTriggerEnabled(key);

    public static void OpenGameSystem(FunctionContext? ctx, GameSystemEnum gameSystem)
    {
        if (DataCache.Data != null) Sender.SendOpenGameSystem(new() { GameSystem = gameSystem });
    }

    public static bool IsInGuild(FunctionContext? ctx) => DataCache.Guild != null;
    public static int GetCharacterLevel(FunctionContext? ctx) => DataCache.Data?.CharacterLevel ?? 0;
    public static bool CheckBattleTimes(FunctionContext? ctx, long times) =>
        DataCache.Data is { } data && (data.Stats?.BattleTimes ?? 0) >= times;
}
