namespace Tavrik.Model;

/// <summary>Makes a level one that players defend and attack.</summary>
[Record("d8d0782e-9853-4850-a741-84d91703e37d")]
public partial class LevelChallengeInfo
{
    public int Version;
    [Key<ChallengeChapterInfo>] public string Chapter;
}
