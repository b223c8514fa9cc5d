namespace Tavrik.Server;

/// <summary>A won adventure is over; its place stays free until others come.</summary>
sealed class FinishSoloAdventureCommand : SettleCommand<FinishSoloAdventure, FinishSoloAdventureResult>
{
    protected override GameModeEnum Mode => GameModeEnum.SoloAdventure;
    protected override (FinishLevelInfo?, int) Of(Player player, FinishSoloAdventure request) => (request.Info, request.Index);

    protected override FinishSoloAdventureResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = new FinishSoloAdventureResult { Duration = player.GameDuration, GameResVersion = World.Versions.Resources };
        if (!info.IsWon || SoloAdventureConfig.Default is not { } config) return result;

        var score = DataStorage.GetObject<AdventureLevelInfo>(info.LevelKey)?.GetScore(player.GetRankLevel() - 1) ?? 0;
        result.Star = BattleConfig.Default!.GetScoreStar(info.Score, score);
        var reward = player.DrawActivity(config.CommonRewards);
        player.DrawLobsters(reward, config.LobsterReward);
        reward.AddCurrency(config.ExCurrencies.GetRandomListItem(player.Random),
            player.Between(config.ExCurrencyMin, config.ExCurrencyMax));
        player.DrawSeasonItems(reward, SeasonConfig.Default?.SoloAdvantureItemReward);
        result.Reward = player.Give(reward);
        // When it ran out during the game, another one may have come, which lasts longer.
        if (player.Data.SoloAdventureItems[index]?.FinishTime <= player.Saved.Game.StartTime.AddHours(config.DurationH))
            player.UpdateSoloAdventure(index, null);
        return result;
    }
}
