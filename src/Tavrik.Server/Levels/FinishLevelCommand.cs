/*
 * Turns a reported result into stars, rewards and progress. A lost game or an unknown level
 * returns only the duration and the resource version. A win is first offered as a replay, then
 * stored by ClearLevel and rewarded.
 */
namespace Tavrik.Server;

/// <summary>Settles a level. The first win has a reward of its own and opens the next level.</summary>
sealed class FinishLevelCommand : SettleCommand<FinishLevel, FinishLevelResult>
{
    protected override GameModeEnum Mode => GameModeEnum.Level;
    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishLevel request) => (request.Info, 0);

    protected override FinishLevelResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = new FinishLevelResult { Duration = player.GameDuration, GameResVersion = Context.Versions.Resources };
        if (!info.IsWon || DataStorage.GetObject<LevelBasicInfo>(info.LevelKey) is not { } level) return result;

        // Has to be read before ClearLevel, which marks the level as cleared and would make a
        // first win look like a repeat.
        var isFirst = !player.HasCleared(info.LevelKey);
        result.Star = level.GetStar(info.Score);
        if (player.CanBeReplayed(info))
            Context.NeighbourBattles.Check(LevelReplays.Create(info.LevelKey, player.Saved.Game.Player), info);
        // Counts only the improvement: 3 stars after a best of 2 pass 1 to Earn.
        result.StarAdd = player.ClearLevel(info.LevelKey, result.Star, info.Score);
        result.Rewards = player.Give(isFirst ? player.DrawFirstReward(info.LevelKey, level) : player.Draw(level.GetRewardsObject()));
        if (isFirst)
        {
            result.RankAdd = player.Earn(CurrencyTypes.Rank, level.FirstTimeRankReward);
            if (level.GetSeriesObject() is { } series && player.FindIsSeriesCleared(info.LevelKey))
                result.SeriesRewards = player.Give(player.Draw(series.GetExtraRewardObject()).Combine(series.FixedReward));
            // Relies on ClearLevel above, because nothing opens while an open main level is
            // uncleared.
            player.OpenNextLevel();
        }
        player.HandleDailyTaskEvent(new DTCondition_ClearLevel().EventKey);
        return result;
    }
}
