namespace Tavrik.Server;

partial class Player
{
    static readonly TimeSpan _minute = TimeSpan.FromMinutes(1);

    /// <summary>Applies all changes that come with time. Called at login and with each heartbeat.</summary>
    public void PassTime()
    {
        ApplyAttacks();
        if (Now > Data.PlayingEndTime) LoseRunningBattle();
        RefreshSoloAdventures();
        RefreshIslands();
        PlanBattles();
        ScheduleNextTraderVisit();
    }

    /// <summary>
    /// Adds the time since the last call to the player's online time, at most once a minute. Otherwise, the player's data
    /// would have to be stored with every heartbeat. Longer pauses don't count, because the machine was asleep.
    /// </summary>
    public void CountOnlineTime()
    {
        var time = Now - Internal.LastLogoutTime;
        if (time.Duration() < _minute) return;
        Internal.LastLogoutTime = Now;
        if (time > TimeSpan.Zero && time < 2 * _minute) Stats.OnlineTimeSpan += (long)Math.Round(time.TotalSeconds);
    }
}
