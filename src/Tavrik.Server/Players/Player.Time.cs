namespace Tavrik.Server;

partial class Player
{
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
}
