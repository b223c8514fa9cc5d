namespace Tavrik.Server;

/// <summary>Shows that the client is still there, and brings the player's data up to date.</summary>
sealed class HeartBeatCommand : PlayerCommand<HeartBeat, HeartBeatResult>
{
    protected override HeartBeatResult Execute(Player player, HeartBeat request)
    {
        Context.NeighbourBattles.Update(player);
        player.PassTime();
        player.CountOnlineTime();
        Context.Guilds.Synchronise(player);
        return new() { ServerTime = Now, GameResVersion = Context.Versions.Resources };
    }
}
