namespace Tavrik.Server;

/// <summary>
/// Logs an error of the client as a debug message. If it were logged as an error, a client in the same process would
/// report it again.
/// </summary>
sealed class DebugClientErrorCommand : PlayerCommand<DebugClientError, DebugClientErrorResult>
{
    protected override DebugClientErrorResult Execute(Player player, DebugClientError request)
    {
        Logs.LogDebug($"Player {player.PlayerId}: {RecordText.Of(request)}");
        return new();
    }
}
