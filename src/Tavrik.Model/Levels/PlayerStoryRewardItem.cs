namespace Tavrik.Model;

/// <summary>A reward of the story, and whether it was claimed.</summary>
[Record("7c465f9f-e88c-4a17-ad7c-bd99e527ca45")]
public partial class PlayerStoryRewardItem
{
    [Key<LevelConditionInfo>] public string Reward;
    public bool IsClaimed;
}
