namespace Tavrik.Server;

/// <summary>Turns down the opponent on offer. A battle that has started is lost.</summary>
sealed class CancelBattleCommand : PlayerCommand<CancelBattle, CancelBattleResult>
{
    protected override CancelBattleResult Execute(Player player, CancelBattle request)
    {
        player.LoseRunningBattle();
        if (player.Data.CurrentBattleMatch is { } match)
        {
            player.ClearBattleMatch();
            player.UpdatePlayingState(match.Level, isLevelStarted: false, isBattleStarted: false, default);
            player.Stats.BattleCancelTimes++;
        }
        return new();
    }
}
