namespace Tavrik.Server;

/// <summary>A battle gets more time as long as the server hears of it.</summary>
sealed class ProlongBattleTimeCommand : PlayerCommand<ProlongBattleTime>
{
    protected override void Change(Player player, ProlongBattleTime request)
    {
        Require(player.Data.IsBattleStarted, TavrikStatusCode.BattlePhaseInvalid);
        Require(Now <= player.Data.PlayingEndTime, TavrikStatusCode.BattleTimeOut);
        player.UpdatePlayingState(new LevelPlayingStateNotify
        {
            CurrentLevel = player.Data.CurrentLevel,
            StartTime = player.Data.LevelStartTime,
            IsBattleStarted = true,
            PlayingEndTime = Now.AddSeconds(MatchConfig.Default!.ProlongBattleTimeLimit),
        });
    }
}
