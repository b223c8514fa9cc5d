namespace Tavrik.Server;

/// <summary>The client is there, and hears what time has brought.</summary>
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
