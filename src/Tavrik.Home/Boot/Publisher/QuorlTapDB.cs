namespace Tavrik;

/// <summary>Reports players and events to an analytics service. Desktops have none, so everything is only written to the log.</summary>
public sealed class QuorlTapDB : VuzBehaviour
{
    /// <summary>The channel whose custom events are also reported, or null for none.</summary>
    public string? CustomChannel { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Tell($"start {OpSettings.OpCode} {OpSettings.Version}");
        Listeners += Rexes.OnLoginAccountFinished.AddActionListener(player => Tell($"user {player}"));
        Listeners += Rexes.GameLoggedIn.AddActionListener(() =>
        {
            if (TavrikClientGlobal.DataCache.Data is not { } player) return;
            Tell($"level {player.CharacterLevel}");
            if (!string.IsNullOrEmpty(player.PlayerName)) Tell($"name {player.PlayerName}");
        });
        TavrikClientGlobal.DataCache.CharacterLevelUp.AddListener(notify => Tell($"level {notify.CharacterLevel}"));
        Listeners += Rexes.AddStat.AddActionListener((code, _) => Tell(code));
        Listeners += Rexes.AddCustomStat.AddActionListener((channel, code, _) =>
        {
            if (channel == CustomChannel) Tell(code);
        });
    }

    protected override void OnPause(bool paused) => Tell(paused ? "stop" : "resume");
    protected override void OnQuit() => Tell("stop");

    static void Tell(string what) => Logs.LogDebug("Analytics : " + what);
}
