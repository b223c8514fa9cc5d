/*
 * Checks that the stove holds a known hotpot that is finished or may be paid for, then charges
 * diamonds, draws the reward, frees the stove and updates the counters before the reward is
 * claimed.
 */
namespace Tavrik.Server;

/// <summary>Takes a finished hotpot off its stove and gives its reward. Diamonds finish one that is still cooking.</summary>
sealed class GetCookingRewardCommand : PlayerCommand<GetCookingReward, GetCookingRewardResult>
{
    protected override GetCookingRewardResult Execute(Player player, GetCookingReward request)
    {
        Require(!request.Ads, TavrikStatusCode.RequireAds);
        var slot = player.GetCookingSlotAt(request.Index);
        var hotpot = slot?.GetHotpotObject();
        Require(slot?.State == CookingSlotStates.HasHotPot && hotpot != null, TavrikStatusCode.SlotIsEmpty);
        // A hotpot whose FinishTime is exactly Now is already done.
        Require(slot.FinishTime <= Now || request.ConsumeDiamond, TavrikStatusCode.TimeIsNotUp);

        var price = slot.ConvertDiamondFromRestTime(ShopConfig.Default!, Now);
        player.Pay(CurrencyTypes.Diamond, price, reason: DiamondActionTypes.GetCookingReward);
        // The draw uses the rank stored with the hotpot, so the player's present rank doesn't
        // change the reward.
        var reward = player.DrawHotpot(hotpot, slot.Rank);
        player.UpdateCookingSlotToEmpty(request.Index);
        player.Stats.HotpotOpenTimes++;
        player.Count(new HotpotCooked(hotpot.Rare));
        player.HandleDailyTaskEvent(new DTCondition_OpenHotpot().EventKey);
        return new() { Rewards = player.Claim(reward) };
    }
}
