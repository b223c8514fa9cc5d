using Tavrik;

namespace TavrikScripts.Functions;

// Statistics, logs and texts.
public static partial class GuiFunction
{
    public static void AddStat(FunctionContext? ctx, string name) => Rexes.AddStat.Invoke(name, null);
    public static void AddCustomStat(FunctionContext? ctx, string channel, string name) => Rexes.AddCustomStat.Invoke(channel, name, null);

    /// <summary>Counts something only once for each phone; elsewhere always.</summary>
    public static void AddFirstStat(FunctionContext? ctx, string name)
    {
        if (IsFirst(name)) AddStat(ctx, name);
    }

    /// <summary>As <see cref="AddFirstStat"/>, with which it shares what was counted.</summary>
    public static void AddCustomFirstStat(FunctionContext? ctx, string channel, string name)
    {
        if (NetworkSettings.IsPublishingPlatform) Logs.LogDebug("Try add custom first stat : " + name);
        if (IsFirst(name)) AddCustomStat(ctx, channel, name);
        else Logs.LogDebug("Skip custom first stat : " + name);
    }

    public static void AddUiLog(FunctionContext? ctx, string message) => Rexes.AddUiLog.Invoke(LogMessageType.Info, message);
    public static void AddUiLogError(FunctionContext? ctx, string message) => Rexes.AddUiLog.Invoke(LogMessageType.Error, message);
    public static void AddLogError(FunctionContext? ctx, string message) => Logs.LogError(message);

    public static string GetClientText(FunctionContext? ctx, [Key<ClientTextInfo>] string clientText) => TextHelper.GetText(clientText);

    /// <summary>The same said in other words.</summary>
    public static string GetClientDescription(FunctionContext? ctx, string clientText) => TextHelper.GetDescription(clientText);

    /// <summary>A text with {0}, {1} and so on filled in.</summary>
    public static string GetClientTextFormat(FunctionContext? ctx, [Key<ClientTextInfo>] string clientText, string[] @params) =>
        TextHelper.GetTextFormat(clientText, [.. @params]);

    static bool IsFirst(string name) => !NetworkSettings.IsPublishingPlatform || AppPrefs.CountFirst(name);
}
