namespace Tavrik.Server;

/// <summary>
/// Extends the time limit of the running battle. The client sends this regularly; if it stops, the battle times out and is lost.
/// </summary>
sealed class ProlongBattleTimeCommand : PlayerCommand<ProlongBattleTime>
{
    protected override void Change(Player player, ProlongBattleTime request)
    {
        Require(player.Data.IsBattleStarted, TavrikStatusCode.BattlePhaseInvalid);
        Require(Now <= player.Data.PlayingEndTime, TavrikStatusCode.BattleTimeOut);
        player.ProlongBattle();
    }
}
