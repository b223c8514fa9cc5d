namespace Tavrik.Model;

/// <summary>Provides the order of levels and chapters, and some tables as a whole.</summary>
public interface IConfigProvider
{
    DataCollection? Pets { get; }
    DataCollection? MainLevels { get; }
    DataCollection? SideLevels { get; }
    DataCollection? PublicSystemMails { get; }

    /// <summary>Returns the id of a main level, or null if the index is out of range.</summary>
    string? GetMainLevelId(int index);

    /// <summary>Returns the index of a main level, or -1 if there is no such level.</summary>
    int IndexOfMainLevel(string? id);

    /// <summary>
    /// Returns the id of a chapter. If the index is out of range, returns null or, with <paramref name="minMax"/>, the nearest chapter.
    /// </summary>
    string? GetChapterId(int index, bool minMax);

    int IndexOfChapter(string? id);

    IEnumerable<string> GetDailyTasks(int rankLevel);
}

/// <summary>Takes the order from the game's tables.</summary>
public sealed class DefaultConfigProvider : IConfigProvider
{
    readonly Dictionary<string, int> _mainLevelIndexes = [];

    public DefaultConfigProvider(DataCollection pets, DataCollection mainLevels, DataCollection sideLevels)
    {
        (Pets, MainLevels, SideLevels) = (pets, mainLevels, sideLevels);
        foreach (var (index, id) in mainLevels.DataIds.Index())
            if (id != null) _mainLevelIndexes[id] = index;
    }

    public DataCollection Pets { get; }
    public DataCollection MainLevels { get; }
    public DataCollection SideLevels { get; }

    // Only a server can provide mails to all players, and the tasks of a day.
    public DataCollection? PublicSystemMails => null;
    public IEnumerable<string> GetDailyTasks(int rankLevel) => [];

    public string? GetMainLevelId(int index) => MainLevels.GetDataIdAt(index);
    public int IndexOfMainLevel(string? id) => id == null ? -1 : _mainLevelIndexes.GetValueOrDefault(id, -1);

    public string? GetChapterId(int index, bool minMax) => minMax ? Chapters.GetListItemMinMax(index) : Chapters.GetListItemSafe(index);
    public int IndexOfChapter(string? id) => id == null ? -1 : Chapters.IndexOf(id);

    static List<string> Chapters => [.. CurrentRecords.Of<ChallengeChapterInfo>().Select(chapter => chapter.Id)];
}
