namespace Tavrik.Server;

/// <summary>An error that the client has logged. Not as an error, or a client in this process would report it again.</summary>
sealed class DebugClientErrorCommand : PlayerCommand<DebugClientError, DebugClientErrorResult>
{
    protected override DebugClientErrorResult Execute(Player player, DebugClientError request)
    {
        Logs.LogDebug($"Player {player.PlayerId}: {RecordText.Of(request)}");
        return new();
    }
}
