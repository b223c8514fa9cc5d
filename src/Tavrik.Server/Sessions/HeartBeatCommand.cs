namespace Tavrik.Server;

sealed class HeartBeatCommand : PlayerCommand<HeartBeat, HeartBeatResult>
{
    protected override HeartBeatResult Execute(Player player, HeartBeat request) => new() { ServerTime = Now };
}
