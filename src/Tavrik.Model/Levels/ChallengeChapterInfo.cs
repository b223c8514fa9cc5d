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
}
