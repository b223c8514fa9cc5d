using Tavrik;

namespace TavrikScripts.Functions;

// Statistics, logs and texts.
partial class GuiFunction
{
    public static void AddStat(FunctionContext? ctx, string name) => Rexes.AddStat.Invoke(name, null);
    public static void AddCustomStat(FunctionContext? ctx, string channel, string name) => Rexes.AddCustomStat.Invoke(channel, name, null);

    /// <summary>Counts an event only once on each phone. On other devices, it is always counted.</summary>
    public static void AddFirstStat(FunctionContext? ctx, string name)
    {
        if (IsFirst(name)) AddStat(ctx, name);
    }

    /// <summary>
    /// Like <see cref="AddFirstStat"/>, but for another channel. Both share the list of events that were already counted.
    /// </summary>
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

    /// <summary>Returns the description that belongs to a text.</summary>
    public static string GetClientDescription(FunctionContext? ctx, string clientText) => TextHelper.GetDescription(clientText);

    /// <summary>Returns a text in which the parameters replace {0}, {1} and so on.</summary>
    public static string GetClientTextFormat(FunctionContext? ctx, [Key<ClientTextInfo>] string clientText, string[] @params) =>
        TextHelper.GetTextFormat(clientText, [.. @params]);

    static bool IsFirst(string name) => !NetworkSettings.IsPublishingPlatform || AppPrefs.CountFirst(name);
}
