namespace Tavrik.Server;

/// <summary>Unlocks a part of the game. The client's scripts decide when, so there is nothing to check.</summary>
sealed class OpenGameSystemCommand : PlayerCommand<OpenGameSystem>
{
    protected override void Change(Player player, OpenGameSystem request)
    {
        player.UnlockGameSystem(request.GameSystem);
        // Some quests only come when this part of the game is unlocked.
        player.ContinueStories();
        // The player is told about adventures and islands immediately, so they have to be there before the next heartbeat.
        player.RefreshSoloAdventures();
        player.RefreshIslands();
    }
}
