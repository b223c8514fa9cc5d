/*
 * Lets RefreshIslands remove expired islands and, when due, fill empty places.
 */
namespace Tavrik.Server;

sealed class UpdateResourceIslandCommand : PlayerCommand<UpdateResourceIsland>
{
    protected override void Change(Player player, UpdateResourceIsland request) => player.RefreshIslands();
}
