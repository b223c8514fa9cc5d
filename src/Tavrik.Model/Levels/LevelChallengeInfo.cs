namespace Tavrik.Model;

/// <summary>The version of a level. If players defend and attack it, also its chapter.</summary>
[Record("d8d0782e-9853-4850-a741-84d91703e37d")]
public partial class LevelChallengeInfo
{
    /// <summary>Recordings of other versions aren't offered, because they would break off.</summary>
    public int Version;

    [Key<ChallengeChapterInfo>] public string Chapter;

    public static bool ContainsLevelChallengeInfo(string? level) => DataStorage.GetObject<LevelChallengeInfo>(level) != null;

    /// <summary>Returns a random score to beat, for a level that nobody has defended yet. It is near the chapter's initial score.</summary>
    public int GetInitialScore(Random rnd)
    {
        float score = GetChapterObject()?.InitialScore ?? 10000;
        return rnd.Next((int)(score * 0.5f), (int)(score * 1.5f));
    }
}
