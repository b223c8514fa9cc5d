namespace Tavrik.Game;

/// <summary>
/// The number of storeys that all towers of a defence have together, and the maximum height of a tower. The level's
/// chapter limits both.
/// </summary>
readonly record struct TowerLimits(int Count, int StackMax)
{
    public static TowerLimits Create(QuorlGameSetup setup, int count) => setup.GetLevelChallengeInfo()?.GetChapterObject() is { } chapter
        ? new(Math.Min(chapter.TowerLimit, count), chapter.TowerStackMax)
        : new(count, 4);
}
