using System.Diagnostics.CodeAnalysis;

namespace Tavrik.Server;

/// <summary>
/// Answers a request of a player who has logged in. It checks first and changes then; when it throws, nothing has changed.
/// </summary>
abstract class PlayerCommand<TRequest, TResult> : NetworkCommand<TRequest, TResult>, IServerCommand
    where TRequest : class where TResult : class
{
    public World World { get; set; } = null!;

    /// <summary>The servers' time.</summary>
    protected static DateTime Now => ModelClock.Now;

    protected abstract TResult Execute(Player player, TRequest request);

    protected sealed override TResult? Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request) =>
        Execute(World.Players.Get(((PlayerUser)session.User!).PlayerId), request!);

    /// <summary>Refuses the request unless the condition holds.</summary>
    protected static void Require([DoesNotReturnIf(false)] bool condition, TavrikStatusCode otherwise)
    {
        if (!condition) throw new TavrikException(otherwise);
    }
}
