namespace Tavrik.Game;

/// <summary>Writes down what the player does, so that the game can be played again.</summary>
public sealed class GameRecorder
{
    public GameRecorder() : this(new()) { }

    public GameRecorder(ReplayInfo record)
    {
        ArgumentNullException.ThrowIfNull(record);
        Info = record;
    }

    /// <summary>Logs each action, for developers.</summary>
    public static bool LogRecord { get; set; }

    public ReplayInfo Info { get; }

    public void AddStep(ReplayActionType action, int u, int v, int seed)
    {
        if (LogRecord) Logs.LogDebug($"Record : {action}");
        Info.Steps.Add(new() { Action = (byte)action, U = unchecked((byte)u), V = unchecked((byte)v), ExInfos = Info.ExInfoEnabled
            ? [] : null! });
        if (Info.ExInfoEnabled) AddExInfo("init", 0, 0, seed, null);
    }

    /// <summary>Adds to the last action what must come out the same when it is repeated.</summary>
    public void AddExInfo(string name, int u, int v, int value, string? text)
    {
        if (Info.Steps is [.., { ExInfos: { } infos }])
            infos.Add(new() { Name = name, U = unchecked((byte)u), V = unchecked((byte)v), Value = value, Message = text! });
    }

    /// <summary>The last action holds.</summary>
    public void Apply() { }

    /// <summary>The last action was taken back: it stays in the record, where it is taken back again.</summary>
    public void Cancel() { }

    public void Clear() => Info.Steps.Clear();
}
