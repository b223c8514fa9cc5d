namespace Tavrik.Server;

/// <summary>
/// Claims the reward of a level of the season. Rewards must be claimed in order, but extra rewards are counted separately.
/// </summary>
sealed class ClaimSeasonLevelRewardCommand : PlayerCommand<ClaimSeasonLevelReward, ClaimSeasonLevelRewardResult>
{
    protected override ClaimSeasonLevelRewardResult Execute(Player player, ClaimSeasonLevelReward request)
    {
        var season = player.Data.SeasonData;
        ref var claimed = ref request.ItemEx ? ref season.ClaimedLevelEx : ref season.ClaimedLevel;
        Require(request.Level > claimed, TavrikStatusCode.RewardAlreadyClaimed);
        Require(request.Level == claimed + 1 && request.Level <= season.Level, TavrikStatusCode.ConditionInvalid);
        var config = SeasonConfig.Default!;
        var item = request.ItemEx ? config.GetRewardItemEx(request.Level) : config.GetRewardItem(request.Level);
        Require(item != null, TavrikStatusCode.RewardNotFound);

        if (request.ItemEx && player.Ads is { SeasonRewardExEnabled: true }) player.CountAd(isOffered: true);
        claimed = request.Level;
        player.SkipSeasonLevels();
        player.UpdateSeasonData(season);
        return new() { Reward = player.Claim(player.Draw(item)) };
    }
}
