namespace Tavrik.Server;

/// <summary>Shows that the client is still there, and brings the player's data up to date.</summary>
sealed class HeartBeatCommand : PlayerCommand<HeartBeat, HeartBeatResult>
{
    protected override HeartBeatResult Execute(Player player, HeartBeat request)
    {
        player.PassTime();
        World.Guilds.Follow(player);
        World.NeighbourBattles.Follow(player);
        return new() { ServerTime = Now, GameResVersion = World.Versions.Resources };
    }
}
