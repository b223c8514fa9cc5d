namespace Tavrik.Server;

/// <summary>The player looks at the map: brings his islands up to date.</summary>
sealed class UpdateResourceIslandCommand : PlayerCommand<UpdateResourceIsland>
{
    protected override void Change(Player player, UpdateResourceIsland request) => player.RefreshIslands();
}
