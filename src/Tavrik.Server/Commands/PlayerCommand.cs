using System.Diagnostics.CodeAnalysis;

namespace Tavrik.Server;

/// <summary>
/// Answers a request from a logged-in player. If the command throws, all its changes are undone and the client receives the error.
/// </summary>
abstract class PlayerCommand<TRequest, TResult> : NetworkCommand<TRequest, TResult>, IServerCommand
    where TRequest : class where TResult : class
{
    public ServerContext Context { get; set; } = null!;

    /// <summary>The server's time.</summary>
    protected static DateTime Now => ModelClock.Now;

    protected abstract TResult Execute(Player player, TRequest request);

    protected sealed override TResult? Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request)
    {
        var player = Context.Players.Get(((PlayerUser)session.User!).PlayerId);
        player.ForgetReportedDefences();
        return Execute(player, request!);
    }

    /// <summary>Rejects the request with a status code unless the condition is true.</summary>
    protected static void Require([DoesNotReturnIf(false)] bool condition, TavrikStatusCode otherwise)
    {
        if (!condition) throw new TavrikException(otherwise);
    }
}
