namespace Tavrik;

/// <summary>Reports players and events to an analytics service. Desktops have none, so everything is only written to the log.</summary>
public sealed class QuorlTapDB : VuzBehaviour
{
    /// <summary>The channel whose custom events are also reported, or null for none.</summary>
    public string? CustomChannel { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Log($"start {OpSettings.OpCode} {OpSettings.Version}");
        Listeners += Rexes.OnLoginAccountFinished.AddActionListener(player => Log($"user {player}"));
        Listeners += Rexes.GameLoggedIn.AddActionListener(() =>
        {
            if (DataCache.Data is not { } player) return;
            Log($"level {player.CharacterLevel}");
            if (!string.IsNullOrEmpty(player.PlayerName)) Log($"name {player.PlayerName}");
        });
        DataCache.CharacterLevelUp.AddListener(notify => Log($"level {notify.CharacterLevel}"));
        Listeners += Rexes.AddStat.AddActionListener((code, _) => Log(code));
        Listeners += Rexes.AddCustomStat.AddActionListener((channel, code, _) =>
        {
            if (channel == CustomChannel) Log(code);
        });
    }

    protected override void OnHidden(bool hidden) => Log(hidden ? "stop" : "resume");
    protected override void OnQuit() => Log("stop");

    static void Log(string what) => Logs.LogDebug("Analytics : " + what);
}
