namespace Tavrik.Model;

/// <summary>Access to the order of levels and chapters, and to other tables as a whole.</summary>
public interface IConfigProvider
{
    DataCollection? Pets { get; }
    DataCollection? MainLevels { get; }
    DataCollection? SideLevels { get; }
    DataCollection? PublicSystemMails { get; }

    /// <summary>Null outside the table.</summary>
    string? GetMainLevelId(int index);

    /// <summary>-1 for a level that isn't there.</summary>
    int IndexOfMainLevel(string? id);

    /// <summary>Outside the chapters there is none, or the nearest if asked for.</summary>
    string? GetChapterId(int index, bool minMax);

    int IndexOfChapter(string? id);

    IEnumerable<string> GetDailyTasks(int rankLevel);
}

/// <summary>Reads the order from the game's tables.</summary>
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

    // Mails to everybody, and the tasks of a day, are the server's.
    public DataCollection? PublicSystemMails => null;
    public IEnumerable<string> GetDailyTasks(int rankLevel) => [];

    public string? GetMainLevelId(int index) => MainLevels.GetDataIdAt(index);
    public int IndexOfMainLevel(string? id) => id == null ? -1 : _mainLevelIndexes.GetValueOrDefault(id, -1);

    public string? GetChapterId(int index, bool minMax) => minMax ? Chapters.GetListItemMinMax(index) : Chapters.GetListItemSafe(index);
    public int IndexOfChapter(string? id) => id == null ? -1 : Chapters.IndexOf(id);

    static List<string> Chapters => [.. CurrentRecords.Of<ChallengeChapterInfo>().Select(chapter => chapter.Id)];
}
