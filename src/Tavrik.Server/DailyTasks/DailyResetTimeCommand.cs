namespace Tavrik.Server;

/// <summary>Succeeds also when nothing is due, with the time that counts: whoever missed a reply would ask for ever.</summary>
sealed class DailyResetTimeCommand : PlayerCommand<DailyResetTime, DailyResetTimeResult>
{
    protected override DailyResetTimeResult Execute(Player player, DailyResetTime request)
    {
        player.BeginDay();
        return new() { Success = true, Time = player.Data.DailyResetTime };
    }
}
