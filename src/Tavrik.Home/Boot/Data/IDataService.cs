namespace Tavrik;

/// <summary>The game's pets, levels and series of levels, in the order in which they are shown.</summary>
public interface IDataService
{
    PetInfo? GetPetCard(string key);

    /// <summary>The pets that players can have.</summary>
    IEnumerable<PetInfo> PetInfos { get; }

    /// <summary>Returns all pets except the given ones, starting with the common and early ones.</summary>
    IEnumerable<PetInfo> GetPetInfosExceptWith(IReadOnlyCollection<string> exceptKeys);

    DataCollection? MainLevelData { get; }
    DataCollection? StoryRewardData { get; }
    IEnumerable<LevelSeries> Series { get; }

    // Positions start at 0, and -1 stands for none.
    int GetLevelIndexInSeries(string? levelKey);
    int GetMainLevelIndex(string levelKey);
    int GetLevelSeriesIndex(string? seriesKey);

    LevelSeries? GetLevelSeries(string? levelKey);
    string? GetLevelSeriesKey(string? levelKey);

    void SortSideLevel(List<PlayerLevelItem> levels);
    int CompareSideLevel(PlayerLevelItem levelItem1, PlayerLevelItem levelItem2);
    int CompareSideLevel(string? levelKey1, string? levelKey2);

    /// <summary>Returns a random tip that the player can read while waiting.</summary>
    string GetRandomLoadingTips();
}
