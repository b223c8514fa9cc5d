namespace Tavrik.Server;

partial class Player
{
    /// <summary>What comes by itself while the player is there, and what has come while he was away.</summary>
    public void PassTime()
    {
        if (Now > Data.PlayingEndTime) LoseRunningBattle();
        RefreshSoloAdventures();
        RefreshIslands();
        FollowTrader();
    }
}
