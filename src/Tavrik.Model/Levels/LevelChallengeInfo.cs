namespace Tavrik.Model;

/// <summary>Makes a level one that players defend and attack.</summary>
[Record("d8d0782e-9853-4850-a741-84d91703e37d")]
public partial class LevelChallengeInfo
{
    public int Version;
    [Key<ChallengeChapterInfo>] public string Chapter;

    public static bool ContainsLevelChallengeInfo(string? level) => DataStorage.GetObject<LevelChallengeInfo>(level) != null;

    /// <summary>A score around that of the chapter, for a level that nobody has defended yet.</summary>
    public int GetInitialScore(Random rnd)
    {
        float score = GetChapterObject()?.InitialScore ?? 10000;
        return rnd.Next((int)(score * 0.5f), (int)(score * 1.5f));
    }
}
