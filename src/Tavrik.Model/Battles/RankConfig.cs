namespace Tavrik.Model;

/// <summary>A rank, with the points that it requires and the levels that are played.</summary>
[Record("5995d7f5-2e5f-4176-956a-b801f05a2919")]
public partial class RankConfig
{
    public int Rank;
    [Key<RewardPoolEx>] public string Star3Reward;
    [Key<ChallengeChapterInfo>] public string Chapter;
    public int NpcGoldMax;
    public int NpcTowerMin;
    public int NpcBattleTimes;
    public int NpcBattleWinTimes;
    public int NpcBattleWin3StarTimes;
    public int NpcBattleProtectedTimes;

    /// <summary>Returns the levels that players of this rank defend and attack.</summary>
    public IEnumerable<string> GetLevels() => GetChapterObject()?.MatchableLevelCaches ?? [];

    public bool ContainsLevel(string? level) => GetChapterObject()?.ContainsMatchableLevel(level) == true;
    public string? GetRandomLevel(Random rnd) => GetChapterObject()?.GetRandomLevel(rnd);

    public override string ToString() => $"RankConfig LevelCount : {GetLevels().Count()}";
}
