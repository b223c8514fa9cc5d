namespace Tavrik.Game;

/// <summary>Records the player's actions, so that the game can be replayed.</summary>
public sealed class GameRecorder
{
    public GameRecorder() : this(new()) { }

    public GameRecorder(ReplayInfo record)
    {
        ArgumentNullException.ThrowIfNull(record);
        Info = record;
    }

    /// <summary>Whether each action is logged, for developers.</summary>
    public static bool LogRecord { get; set; }

    public ReplayInfo Info { get; }

    /// <summary>Raised when an action has been recorded and is about to be carried out.</summary>
    public event Action? Recorded;

    public void AddStep(ReplayActionType action, int u, int v, int seed)
    {
        if (LogRecord) Logs.LogDebug($"Record : {action}");
        Info.Steps.Add(new()
        {
            Action = (byte)action, U = unchecked((byte)u), V = unchecked((byte)v),
            ExInfos = Info.ExInfoEnabled ? [] : null!,
        });
        if (Info.ExInfoEnabled) AddExInfo("init", 0, 0, seed, null);
        Recorded?.Invoke();
    }

    /// <summary>Adds a detail to the last action. If a replay doesn't produce the same detail, it breaks.</summary>
    public void AddExInfo(string name, int u, int v, int value, string? text)
    {
        if (Info.Steps is [.., { ExInfos: { } infos }])
            infos.Add(new() { Name = name, U = unchecked((byte)u), V = unchecked((byte)v), Value = value, Message = text! });
    }

    /// <summary>Called when the last action can no longer be undone.</summary>
    public void Apply() { }

    /// <summary>Called when the last action was undone. It stays in the record, because the replay undoes it, too.</summary>
    public void Cancel() { }

    public void Clear() => Info.Steps.Clear();
}
