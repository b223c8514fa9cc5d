namespace Tavrik.Server;

/// <summary>
/// The latest wins on each main level, which other players can watch.
/// </summary>
sealed class LevelReplays(Database database)
{
    const int MaxReplays = 5, MaxActions = 1000;

    /// <summary>Whether players can watch how others have won the level.</summary>
    public static bool CanBeWatched(string level) =>
        DataStorage.GetObject<LevelBasicInfo>(level) is { LevelType: LevelTypes.Main, ReplayDisabled: false };

    /// <summary>Creates the replay of a game that has just begun. <see cref="Add"/> completes it.</summary>
    public static PlayerReplayItem Create(string level, PlayerBattleSetupInfo player) =>
        BattleReports.GetReplay(player, new() { Score = DataStorage.GetObject<LevelBasicInfo>(level)!.ScoreStar3 });

    /// <summary>Returns the wins on the current version of a level, the latest last.</summary>
    /// <param name="except">A player whose win is left out.</param>
    public PlayerReplayData Get(string level, long except = 0)
    {
        var stored = database.Read("SELECT data FROM replays WHERE level = @0", level);
        var data = (stored == null ? null : StoredRecords.TryRead<PlayerReplayData>(stored)) ?? new();
        (data.Id, data.Level) = (level, level);
        data.Replays.RemoveAll(replay => !IsSound(replay?.Record, level) || replay!.PlayerId == except);
        return data;
    }

    /// <summary>Whether the level can be watched and the record has the right form. Only a replay shows whether it is a win.</summary>
    public static bool CanBeKept(string level, ReplayInfo? record) => CanBeWatched(level) && IsSound(record, level);

    /// <summary>Stores a win in place of the player's previous one, unless its record can't be replayed.</summary>
    public void Add(string level, PlayerReplayItem replay, FinishLevelInfo win)
    {
        if (!CanBeKept(level, win.Record)) return;
        (replay.Record, replay.Cleared, replay.Score) = (win.Record, true, BattleConfig.Default!.LimitScore(win.Score));
        replay.Star = DataStorage.GetObject<LevelBasicInfo>(level)!.GetStar(win.Score);
        var data = Get(level, except: replay.PlayerId);
        data.Replays.Add(replay);
        data.Replays.RemoveRange(0, Math.Max(data.Replays.Count - MaxReplays, 0));
        database.Write("INSERT OR REPLACE INTO replays (level, data) VALUES (@0, @1)", level, StoredRecords.Write(data));
    }

    static bool IsSound(ReplayInfo? record, string level) =>
        record is { ExInfoEnabled: false, Steps.Count: > 0 and <= MaxActions } && record.Level == level
        && record.Version == Player.GetVersion(level) && record.Steps.TrueForAll(static step => step is { ExInfos: null or [] });
}
