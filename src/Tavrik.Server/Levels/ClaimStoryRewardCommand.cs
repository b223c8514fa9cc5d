namespace Tavrik.Server;

/// <summary>Claims one of the story's rewards once its condition is met.</summary>
sealed class ClaimStoryRewardCommand : PlayerCommand<ClaimStoryReward, ClaimStoryRewardResult>
{
    protected override ClaimStoryRewardResult Execute(Player player, ClaimStoryReward request)
    {
        // Levels have records of the same type, which can't be claimed here.
        var isPresent = DataStorage.GetCollection("StoryReward")?.DataIds.Contains(request.RewardKey) == true;
        var present = isPresent ? DataStorage.GetObject<LevelConditionInfo>(request.RewardKey) : null;
        Require(present != null, TavrikStatusCode.RewardNotFound);
        Require(player.GetStoryRewardChest(request.RewardKey)?.IsClaimed != true, TavrikStatusCode.RewardAlreadyClaimed);
        Require(present.IsMet(player), TavrikStatusCode.ConditionInvalid);

        player.UpdateStoryRewardChest(request.RewardKey, isClaimed: true);
        var reward = new RewardInfo();
        reward.AddCurrency(present.RewardType, present.RewardValue);
        return new() { Rewards = player.Claim(reward) };
    }
}
