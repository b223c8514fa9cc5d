using Tavrik;

namespace TavrikScripts.Functions;

// What the player has and has learnt. It lies with the server, so what is set here can be read once the server has told it.
public static partial class GuiFunction
{
    /// <summary>Remembers a value with the player.</summary>
    public static void SetCustomData(FunctionContext? ctx, string key, string value)
    {
        if (Cache.Data == null) return;
        TavrikClientGlobal.Sender.SendSetCustomData(new() { Key = key, Value = value })
            .OnResult(_ => Logs.LogDebug("SetCustomData : " + value))
            .OnError(static error => Logs.LogError(StatusCodeHelper.GetText(error.StatusCode)));
    }

    public static string? GetCustomData(FunctionContext? ctx, string key) => Cache.GetCustomData(key);
    public static bool HasCustomData(FunctionContext? ctx, string key) => Cache.HasCustomData(key);

    /// <summary>Switches a trigger of the script that runs for the whole game, for this player and for good.</summary>
    public static void SetClientGlobalTriggerEnabled(FunctionContext? ctx, string key, bool enabled) =>
        Rexes.SetGlobalTriggerEnabled.Invoke(key, enabled);

    public static bool GetClientGlobalTriggerEnabled(FunctionContext? ctx, string key) => Cache.GetClientGlobalTriggerEnabled(key);

    public static void OpenGameSystem(FunctionContext? ctx, GameSystemEnum gameSystem)
    {
        if (Cache.Data != null) TavrikClientGlobal.Sender.SendOpenGameSystem(new() { GameSystem = gameSystem });
    }

    public static int GetCharacterLevel(FunctionContext? ctx) => Cache.Data?.CharacterLevel ?? 0;
    public static bool CheckBattleTimes(FunctionContext? ctx, long times) =>
        Cache.Data is { } data && (data.Stats?.BattleTimes ?? 0) >= times;
}
