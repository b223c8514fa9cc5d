namespace Tavrik.Server;

sealed class ClaimDailyTaskRewardCommand : PlayerCommand<ClaimDailyTaskReward, ClaimDailyTaskRewardResult>
{
    protected override ClaimDailyTaskRewardResult Execute(Player player, ClaimDailyTaskReward request)
    {
        var slot = player.Data.DailyTaskSlots.GetListItemSafe(request.Index);
        var task = slot?.GetDailyTaskObject();
        Require(slot != null && task != null, TavrikStatusCode.DataNotFound);
        Require(!slot.IsClaimed, TavrikStatusCode.RewardAlreadyClaimed);
        Require(slot.Value >= task.MaxValue, TavrikStatusCode.ConditionInvalid);

        slot.IsClaimed = true;
        player.UpdateDailyTask(request.Index, slot);
        var reward = new RewardInfo();
        reward.AddCurrency(task.RewardType, task.RewardValue);
        var given = player.Claim(reward);
        // If the player's vitality is full, the claim fails, so that the reward isn't lost.
        Require(given.Vitality > 0 || reward.Vitality == 0, TavrikStatusCode.VitatlityRecoverFault);
        return new() { Rewards = given };
    }
}
