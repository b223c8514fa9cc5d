namespace Tavrik.Server;

/// <summary>Nobody else's games are known on this machine.</summary>
sealed class GetReplayCommand : PlayerCommand<GetReplay, GetReplayResult>
{
    protected override GetReplayResult Execute(Player player, GetReplay request) => new();
}
