namespace Tavrik;

/// <summary>The order in which pets, levels and their series are shown.</summary>
public interface IDataService
{
    PetInfo? GetPetCard(string key);

    /// <summary>The pets that players can have.</summary>
    IEnumerable<PetInfo> PetInfos { get; }

    /// <summary>The same without some, the common and early ones first.</summary>
    IEnumerable<PetInfo> GetPetInfosExceptWith(IReadOnlyCollection<string> exceptKeys);

    DataCollection? MainLevelData { get; }
    DataCollection? StoryRewardData { get; }
    IEnumerable<LevelSeries> Series { get; }

    // All positions count from 0; -1 is none.
    int GetLevelIndexInSeries(string? levelKey);
    int GetMainLevelIndex(string levelKey);
    int GetLevelSeriesIndex(string? seriesKey);

    LevelSeries? GetLevelSeries(string? levelKey);
    string? GetLevelSeriesKey(string? levelKey);

    void SortSideLevel(List<PlayerLevelItem> levels);
    int CompareSideLevel(PlayerLevelItem levelItem1, PlayerLevelItem levelItem2);
    int CompareSideLevel(string? levelKey1, string? levelKey2);

    /// <summary>Something to read while the player waits.</summary>
    string GetRandomLoadingTips();
}
