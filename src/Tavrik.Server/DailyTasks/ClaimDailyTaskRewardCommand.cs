/*
 * Gives the reward of a daily task that has reached its MaxValue and hasn't been claimed yet.
 */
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

        // BeginDay pays finished tasks that aren't claimed, so without this flag the reward would
        // be given again the next day.
        slot.IsClaimed = true;
        player.UpdateDailyTask(request.Index, slot);
        return new() { Rewards = player.GiveReward(task) };
    }
}
