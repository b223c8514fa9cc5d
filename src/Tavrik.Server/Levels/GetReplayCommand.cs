namespace Tavrik.Server;

/// <summary>Always returns an empty reply, because there are no games of other players on this machine.</summary>
sealed class GetReplayCommand : PlayerCommand<GetReplay, GetReplayResult>
{
    protected override GetReplayResult Execute(Player player, GetReplay request) => new();
}
