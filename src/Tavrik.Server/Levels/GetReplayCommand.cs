/*
 * Rejects an unknown level key, then reads the stored wins through LevelReplays.Get without the
 * requesting player's own.
 */
namespace Tavrik.Server;

/// <summary>Returns how others have won a level.</summary>
sealed class GetReplayCommand : PlayerCommand<GetReplay, GetReplayResult>
{
    protected override GetReplayResult Execute(Player player, GetReplay request)
    {
        Require(request.GetLevelKeyObject() != null, TavrikStatusCode.LevelNotFound);
        return new() { Replay = Context.LevelReplays.Get(request.LevelKey, except: player.PlayerId) };
    }
}
