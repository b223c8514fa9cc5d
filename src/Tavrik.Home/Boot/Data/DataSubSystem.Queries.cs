/*
 * Answers questions about pets, levels and tips from collections that IndexData looks up in
 * DataStorage. IndexData has to run after each load, since it also rebuilds the position tables
 * and drops the sorted pet list. Before the first run, the queries on these collections find
 * nothing and give null, an empty sequence, an empty text or -1. Side levels are ordered by the
 * position of their series and then by their position in it.
 */
namespace Tavrik.SubSystems;

partial class DataSubSystem
{
    readonly Dictionary<string, int> _mainLevelIndexes = new(StringComparer.Ordinal);
    readonly Dictionary<string, int> _seriesIndexes = new(StringComparer.Ordinal);
    DataCollection? _series, _pets, _loadingTips;
    /// <summary>
    /// Built by the first call of GetPetInfosExceptWith and kept until IndexData runs again.
    /// </summary>
    List<PetInfo>? _orderPetList;

    public DataCollection? MainLevelData { get; private set; }
    public DataCollection? StoryRewardData { get; private set; }
    public IEnumerable<PetInfo> PetInfos => _pets?.GetObjects<PetInfo>().Where(pet => pet.Enabled && !pet.Abandoned) ?? [];
    public IEnumerable<LevelSeries> Series => _series?.GetObjects<LevelSeries>() ?? [];

    /// <summary>
    /// Also finds pets that PetInfos leaves out because they are disabled or abandoned.
    /// </summary>
    public PetInfo? GetPetCard(string key) => _pets?.GetObject<PetInfo>(key);

    public IEnumerable<PetInfo> GetPetInfosExceptWith(IReadOnlyCollection<string> exceptKeys)
    {
        _orderPetList ??= [.. PetInfos.OrderBy(pet => pet.Rare).ThenBy(pet => pet.UnlockRankLevel)];
        // The pets have no keys while other data is being loaded.
        return _orderPetList.Where(pet => DataStorage.GetDataId(pet) is { } key && !exceptKeys.Contains(key));
    }

    /// <summary>
    /// The result is -1 if the level has no series, and also if its series doesn't list it.
    /// </summary>
    public int GetLevelIndexInSeries(string? levelKey) => GetLevelSeries(levelKey)?.LevelCaches.IndexOf(levelKey!) ?? -1;
    public LevelSeries? GetLevelSeries(string? levelKey) => DataStorage.GetObject<LevelSeries>(GetLevelSeriesKey(levelKey));
    public string? GetLevelSeriesKey(string? levelKey) => DataStorage.GetObject<LevelBasicInfo>(levelKey)?.Series;
    public int GetLevelSeriesIndex(string? seriesKey) => _seriesIndexes.GetValueOrDefault(seriesKey ?? "", -1);

    /// <summary>
    /// An unknown key gives -1, but a null or empty one throws, unlike in GetLevelSeriesIndex.
    /// </summary>
    public int GetMainLevelIndex(string levelKey)
    {
        ArgumentException.ThrowIfNullOrEmpty(levelKey);
        return _mainLevelIndexes.GetValueOrDefault(levelKey, -1);
    }

    public void SortSideLevel(List<PlayerLevelItem> levels) => levels.Sort(CompareSideLevel);
    public int CompareSideLevel(PlayerLevelItem levelItem1, PlayerLevelItem levelItem2) =>
        CompareSideLevel(levelItem1.Level, levelItem2.Level);

    /// <summary>
    /// Pairs are compared by their first number, then by the second: (1, 4) comes before (2, 0),
    /// and (2, 0) before (2, 3).
    /// </summary>
    public int CompareSideLevel(string? levelKey1, string? levelKey2)
    {
        if (GetLevelSeriesKey(levelKey1) is not { } series1 || GetLevelSeriesKey(levelKey2) is not { } series2) return 0;
        return (GetLevelSeriesIndex(series1), GetLevelIndexInSeries(levelKey1))
            .CompareTo((GetLevelSeriesIndex(series2), GetLevelIndexInSeries(levelKey2)));
    }

    public string GetRandomLoadingTips()
    {
        // Before the first login, players couldn't understand any other tip than the first.
        var index = AppPrefs.LastUserId == "" ? 0 : RandomHelper.Unseeded.Next(Math.Max(_loadingTips?.Count ?? 0, 1));
        return _loadingTips?.GetObject<ClientTextInfo>(index)?.Text ?? "";
    }

    /// <summary>Prepares the queries. Call this each time the data has been loaded.</summary>
    public void IndexData()
    {
        // The old list holds pets from the previous data, so it must not outlive them.
        _orderPetList = null;
        _series = Find("LevelSeries");
        _pets = Find("Pet");
        MainLevelData = Find("MainLevel");
        StoryRewardData = Find("StoryReward");
        _loadingTips = Find("LoadingTipsText");
        Index(_mainLevelIndexes, MainLevelData);
        Index(_seriesIndexes, _series);
    }

    static DataCollection? Find(string name)
    {
        var collection = DataStorage.GetCollection(name);
        if (collection == null) Logs.LogError(name + " data not found.");
        return collection;
    }

    /// <summary>
    /// Clearing first removes ids that the new data no longer has. Entries without an id are
    /// skipped but still counted, so that positions match the collection: "a", "", "c" gives a = 0
    /// and c = 2. If an id occurs twice, the last position wins.
    /// </summary>
    static void Index(Dictionary<string, int> indexes, DataCollection? collection)
    {
        indexes.Clear();
        foreach (var (index, id) in collection?.DataIds.Index() ?? [])
            if (!string.IsNullOrEmpty(id)) indexes[id] = index;
    }
}
