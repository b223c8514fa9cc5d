using Halvex.Vuz;
using Tavrik.Protocol;

namespace Tavrik.Model;

// The player's progress on the main levels, in their order. It is separate from the player's record. Other levels have no progress.
partial class GameDataCache
{
    public readonly VuzEventHandle<LevelAddNotify> LevelAdded = new();
    public readonly VuzEventHandle<LevelStateNotify> LevelStateUpdated = new();
    public readonly VuzEventHandle<LevelPlayingStateNotify> LevelPlayingStateUpdated = new();

    readonly OrderedDictionary<string, PlayerLevelItem> _mainLevels = [];

    public int MainLevelCount => _mainLevels.Count;

    /// <summary>Replaces all progress, unless the new list is null. If a level has several entries, the first one counts.</summary>
    public void RebuildLevelCache(IEnumerable<PlayerLevelItem>? levels)
    {
        if (levels == null) return;
        _mainLevels.Clear();
        foreach (var item in levels) Fix_AddMainLine(item);
        PublishLevels();
    }

    // These methods replace the progress level by level, in order to sort the levels.
    public void Fix_ClearMainLine() => _mainLevels.Clear();

    public void Fix_AddMainLine(PlayerLevelItem item)
    {
        if (!string.IsNullOrEmpty(item?.Level)) _mainLevels.TryAdd(item.Level, item);
    }

    public PlayerLevelItem? GetMainLevel(string? key) => string.IsNullOrEmpty(key) ? null : _mainLevels.GetValueOrDefault(key);
    public PlayerLevelItem? GetPlayableLevel(string? key) => IsMainLevel(key) ? GetMainLevel(key) : null;
    public PlayerLevelItem? GetMainLevelAt(int index) => index >= 0 && index < _mainLevels.Count ? _mainLevels.GetAt(index).Value : null;
    public IEnumerable<PlayerLevelItem> GetMainLevelItems() => _mainLevels.Values;
    public PlayerLevelItem? GetLastMainLevel() => GetMainLevelAt(_mainLevels.Count - 1);

    public bool IsLevelCleared(string? key) => GetPlayableLevel(key)?.State == LevelPlayState.Cleared;

    /// <summary>Whether the last main level that was opened is cleared.</summary>
    public bool IsMainLevelCleared() => GetLastMainLevel() is not { } last || last.State == LevelPlayState.Cleared;

    /// <summary>Whether all levels in the series of a level are cleared. Also returns true if the level isn't part of a series.</summary>
    public bool FindIsSeriesCleared(string? levelKey) => GetMainLevel(levelKey)?.GetLevelObject() is { } level
        && (level.GetSeriesObject()?.LevelCaches.All(key => GetMainLevel(key)?.State == LevelPlayState.Cleared) ?? true);

    public bool HasTutorialLevel() => QuorlGameConfig.Default?.EnableTutorial == true && Data?.CharacterLevel <= 4
        && _mainLevels.Values.Any(item => item.IsInTutorial && item.State != LevelPlayState.Cleared);

    /// <summary>Returns the chapter with the levels that players of this rank attack and defend.</summary>
    public ChallengeChapterInfo? GetCurrentChapter(IConfigProvider? config) =>
        DataStorage.GetObject<ChallengeChapterInfo>(config?.GetChapterId(GetRankLevel() - 1, true));

    public string? GetRandomChallengeLevelKey(IConfigProvider? config) => GetCurrentChapter(config)?.GetRandomLevel(Random);

    public PlayerLevelItem EnsureMainLevel(string key)
    {
        if (GetMainLevel(key) is { } known) return known;
        var item = new PlayerLevelItem { Level = key };
        _mainLevels.Add(key, item);
        return item;
    }

    /// <summary>Returns the progress on a main level, and creates it if necessary. Returns null for other levels.</summary>
    public PlayerLevelItem? EnsurePlayableLevel(string? key) => IsMainLevel(key) ? EnsureMainLevel(key!) : null;

    public PlayerLevelItem? GetOrAddLevel(string? level) => EnsurePlayableLevel(level);

    static bool IsMainLevel(string? key) => DataStorage.GetObject<LevelBasicInfo>(key)?.LevelType == LevelTypes.Main;

    /// <summary>Opens a main level. For other levels, only notifies listeners.</summary>
    public void AddLevel(string? level, bool notify)
    {
        if (string.IsNullOrEmpty(level) || GetPlayableLevel(level) != null) return;
        var item = EnsurePlayableLevel(level);
        if (!notify) return;
        AnnounceChange(LevelAdded, new() { Key = level });
        if (item != null) PublishLevel(item);
    }

    /// <summary>Opens the level of a card.</summary>
    public void UpdateCardLevel(CardLevel card) => AddLevel(card.Level, true);

    public void UpdateLevelStateAsPlayed(string? key)
    {
        if (EnsurePlayableLevel(key) is not { State: LevelPlayState.New } item) return;
        item.State = LevelPlayState.Played;
        AnnounceLevelState(item);
    }

    /// <summary>Marks a level as cleared, and keeps the best result.</summary>
    public void UpdateLevelState(string? key, int star, int highScore)
    {
        if (EnsurePlayableLevel(key) is not { } item) return;
        if (item.State == LevelPlayState.Cleared && item.Star >= star && item.HighScore >= highScore) return;
        (item.State, item.Star, item.HighScore) = (LevelPlayState.Cleared, Math.Max(item.Star, star), Math.Max(item.HighScore, highScore));
        UpdateTopMainLevel();
        AnnounceLevelState(item);
    }

    public void UpdateLevelAdsAdditionalReward(string? key)
    {
        if (EnsurePlayableLevel(key) is not { AdsAdditionalReward: false } item) return;
        item.AdsAdditionalReward = true;
        AnnounceLevelState(item);
    }

    /// <summary>Updates the furthest main level that the player has won.</summary>
    protected void UpdateTopMainLevel()
    {
        if (Data == null) return;
        Data.TopMainLevel = _mainLevels.Values.LastOrDefault(static item => item.State == LevelPlayState.Cleared)?.Level!;
    }

    void AnnounceLevelState(PlayerLevelItem item)
    {
        AnnounceChange(LevelStateUpdated, new() { Item = item }, nameof(Data.TopMainLevel));
        PublishLevel(item);
    }

    public void UpdatePlayingState(string currentLevel, bool isLevelStarted, bool isBattleStarted, DateTime playingEndTime) =>
        UpdatePlayingState(new()
        {
            CurrentLevel = currentLevel,
            StartTime = Now,
            IsLevelStarted = isLevelStarted,
            IsBattleStarted = isBattleStarted,
            PlayingEndTime = playingEndTime,
        });

    public void UpdatePlayingState(LevelPlayingStateNotify notify)
    {
        if (Data is not { } data) return;
        data.CurrentLevel = notify.CurrentLevel;
        data.IsLevelStarted = notify.IsLevelStarted;
        data.IsBattleStarted = notify.IsBattleStarted;
        data.LevelStartTime = notify.StartTime;
        data.PlayingEndTime = notify.PlayingEndTime;
        AnnounceChange(LevelPlayingStateUpdated, notify,
            nameof(data.CurrentLevel), nameof(data.IsLevelStarted), nameof(data.IsBattleStarted),
                nameof(data.LevelStartTime), nameof(data.PlayingEndTime));
    }
}
