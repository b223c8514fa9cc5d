namespace Tavrik.Server;

/// <summary>Declines the offered opponent. A battle that has already started counts as lost.</summary>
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
