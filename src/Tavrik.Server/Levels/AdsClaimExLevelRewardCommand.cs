namespace Tavrik.Server;

/// <summary>
/// Increases the rewards of the last game for an advertisement. The player already has the normal ones, so only the
/// difference is given. Hotpots aren't included, because there may be no room for more.
/// </summary>
sealed class AdsClaimExLevelRewardCommand : PlayerCommand<AdsClaimExLevelReward, AdsClaimExLevelRewardResult>
{
    protected override AdsClaimExLevelRewardResult Execute(Player player, AdsClaimExLevelReward request)
    {
        player.CountAd(player.Ads != null && request.GetLevelKeyObject()?.Ads == true);
        var won = player.GetSettlement<FinishLevelResult>(request.LevelKey);
        Require(won?.Rewards != null, TavrikStatusCode.LevelNotStarted);
        Require(!player.Saved.Game.IsRewardIncreased, TavrikStatusCode.RewardAlreadyClaimed);

        player.Saved.Game.IsRewardIncreased = true;
        player.UpdateLevelAdsAdditionalReward(request.LevelKey);
        var more = won.Rewards.Combine(won.SeriesRewards);
        more.Hotpots.Clear();
        more.Multiply(Math.Max(player.Ads!.LevelAdditionRate - 1, 0));
        return new() { Rewards = player.Give(more) };
    }
}
