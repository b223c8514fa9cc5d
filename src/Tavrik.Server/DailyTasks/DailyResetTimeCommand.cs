namespace Tavrik.Server;

/// <summary>
/// Starts a new day if one is due, and always returns the time of the last reset. If it failed when nothing is due, a
/// client that has missed a reply would keep asking.
/// </summary>
sealed class DailyResetTimeCommand : PlayerCommand<DailyResetTime, DailyResetTimeResult>
{
    protected override DailyResetTimeResult Execute(Player player, DailyResetTime request)
    {
        player.BeginDay();
        return new() { Success = true, Time = player.Data.DailyResetTime };
    }
}
