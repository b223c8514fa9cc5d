namespace Tavrik.Model;

/// <summary>The levels that the players of a rank defend and attack.</summary>
[Record("b301f814-05b6-42c4-817d-4498a3eac30b")]
public partial class ChallengeChapterInfo
{
    public int Star;
    [Key<RewardPoolEx>] public string FirstReward;
    public int InitialScore;
    public int TowerLimit;
    public int TowerStackMax;

    /// <summary>The keys of the chapter's challenge levels.</summary>
    [NotInRecord] public List<string> LevelCaches = [];

    /// <summary>The levels that can be drawn. <see cref="AddMatchableLevel"/> can add others.</summary>
    [NotInRecord] public List<string> MatchableLevelCaches = [];

    /// <summary>The same levels, to find one quickly.</summary>
    [NotInRecord] public HashSet<string> MatchableLevelCachesHash = [];

    public static void CreateCache()
    {
        foreach (var chapter in DataStorage.GetObjects<ChallengeChapterInfo>())
        {
            chapter.LevelCaches.Clear();
            chapter.MatchableLevelCaches.Clear();
            chapter.MatchableLevelCachesHash.Clear();
        }
        foreach (var (id, level) in CurrentRecords.Of<LevelChallengeInfo>())
        {
            if (level.GetChapterObject() is not { } chapter) continue;
            chapter.LevelCaches.Add(id);
            chapter.AddMatchableLevel(id);
        }
    }

    public bool ContainsMatchableLevel(string? key) => key != null && MatchableLevelCachesHash.Contains(key);

    public void AddMatchableLevel(string? key)
    {
        if (!string.IsNullOrEmpty(key) && MatchableLevelCachesHash.Add(key)) MatchableLevelCaches.Add(key);
    }

    public void AddMatchableLevels(IEnumerable<string>? keys)
    {
        foreach (var key in keys ?? []) AddMatchableLevel(key);
    }

    public string? GetRandomLevel(Random rnd) => MatchableLevelCaches.GetRandomListItem(rnd);
}
