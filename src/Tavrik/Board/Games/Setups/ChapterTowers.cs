namespace Tavrik.Game;

/// <summary>A chapter limits the number of towers in a defence and their thickness.</summary>
readonly record struct ChapterTowers(int Count, int StackMax)
{
    public static ChapterTowers Of(QuorlGameSetup setup, int count) => setup.GetLevelChallengeInfo()?.GetChapterObject() is { } chapter
        ? new(Math.Min(chapter.TowerLimit, count), chapter.TowerStackMax)
        : new(count, 4);
}
