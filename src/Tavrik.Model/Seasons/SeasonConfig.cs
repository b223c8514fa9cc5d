namespace Tavrik.Model;

/// <summary>The settings of the current season, with the rewards of its levels.</summary>
[Record("5a776a74-5a6a-4d8d-b6f0-6133d688f368"), Singleton]
public partial class SeasonConfig
{
    [Key<ClientTextInfo>] public string SeasonId;
    public List<ExperienceRewardItem> ExpRewards = [];
    [Key<InventoryItemInfo>] public string ChestInventoryItem;
    public int ChestItemCount;
    public List<string> ChestPets = [];
    public float ChestCardCountInit;
    [Key<ValueLevelUpInfo>] public string ChestCardCountLvUp;
    public ValueRangeInfo ChallengeItemReward;
    public ValueRangeInfo ResourceIslandItemReward;
    public ValueRangeInfo SoloAdvantureItemReward;
    public ValueRangeInfo SideQuestItemReward;

    // The rewards of a level of the season. Levels are counted from 1.
    public RewardItem? GetRewardItem(int level) => ExpRewards.GetListItemSafe(level - 1)?.Reward;
    public RewardItem? GetRewardItemEx(int level) => ExpRewards.GetListItemSafe(level - 1)?.RewardEx;
}

/// <summary>The experience that a level of the season requires, and its rewards.</summary>
[Record("bf3fed7a-03f3-4a05-ba19-dd6683ba0d5c")]
public partial class ExperienceRewardItem
{
    public int Experience;
    public RewardItem Reward;
    public RewardItem RewardEx;
}
