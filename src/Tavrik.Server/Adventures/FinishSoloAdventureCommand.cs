namespace Tavrik.Server;

/// <summary>Settles a solo adventure. A win removes it, and its slot stays empty until the next refresh.</summary>
sealed class FinishSoloAdventureCommand : SettleCommand<FinishSoloAdventure, FinishSoloAdventureResult>
{
    protected override GameModeEnum Mode => GameModeEnum.SoloAdventure;
    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishSoloAdventure request) => (request.Info, request.Index);

    protected override FinishSoloAdventureResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = new FinishSoloAdventureResult { Duration = player.GameDuration, GameResVersion = Context.Versions.Resources };
        if (!info.IsWon || SoloAdventureConfig.Default is not { } config) return result;

        var score = DataStorage.GetObject<AdventureLevelInfo>(info.LevelKey)?.GetScore(player.GetRankLevel() - 1) ?? 0;
        result.Star = BattleConfig.Default!.GetScoreStar(info.Score, score);
        var reward = player.DrawActivity(config.CommonRewards);
        player.DrawLobsters(reward, config.LobsterReward);
        reward.AddCurrency(config.ExCurrencies.GetRandomListItem(player.Random),
            player.Between(config.ExCurrencyMin, config.ExCurrencyMax));
        player.DrawSeasonItems(reward, SeasonConfig.Default?.SoloAdvantureItemReward);
        result.Reward = player.Give(reward);
        // If the adventure expired during the game, a new one may already be in its slot. A new one ends later than any
        // that existed when the game started.
        if (player.Data.SoloAdventureItems[index]?.FinishTime <= player.Saved.Game.StartTime.AddHours(config.DurationH))
            player.UpdateSoloAdventure(index, null);
        return result;
    }
}
