/*
 * Puts a version check in front of every login and builds the replies that the login commands
 * share. Execute is sealed, so derived classes supply LogIn, which runs only if the check
 * succeeds. LogIn ends in Accept, which issues a ticket, or in Refuse. Done wraps a reply that is
 * ready at once in a future.
 */
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>
/// Logs an account in and issues a ticket for the game server. Outdated clients get the addresses of the required downloads instead.
/// </summary>
abstract class LoginCommand<TRequest> : FutureNetworkCommand<TRequest, UserLoginResultV2>, IServerCommand where TRequest : class
{
    public ServerContext Context { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected static DateTime Now => ModelClock.Now;

    protected abstract IFuture<UserLoginResultV2> LogIn(NetworkSession session, TRequest request);

    protected sealed override IFuture<UserLoginResultV2> Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request)
    {
        var versions = Context.Versions.Check(request!);
        return versions.Result == AccountStatusCode.Successful ? LogIn(session, request!) : Done(Reply(versions));
    }

    /// <summary>
    /// Checks no credentials, so callers must have verified the user first: the ticket lets its
    /// holder into the game server as this player.
    /// </summary>
    protected UserLoginResultV2 Accept(TRequest request, string userId, long playerId)
    {
        // The reply has to carry the ticket's own time, cut to whole milliseconds, because
        // GameLoginCommand compares it for equality.
        var ticket = Context.Accounts.IssueTicket(playerId, Now);
        var reply = Reply(Context.Versions.Check(request));
        (reply.PlayerId, reply.UserId, reply.Time, reply.MD5) = (playerId, userId, ticket.Time, ticket.Text);
        (reply.GameSeverIP, reply.GameServerPort) = (Context.GameServer.Address.ToString(), Context.GameServer.Port);
        return reply;
    }

    protected static UserLoginResultV2 Refuse(AccountStatusCode reason) => new() { Result = reason };

    protected static IFuture<UserLoginResultV2> Done(UserLoginResultV2 reply) => new ResultFuture<UserLoginResultV2>(reply);

    static UserLoginResultV2 Reply(CheckVersionResultV2 versions) => new()
    {
        Result = versions.Result,
        AppUrl = versions.AppUrl,
        ResourceUrl = versions.ResourceUrl,
        GameResVersion = versions.GameResVersion,
        ResFiles = versions.ResFiles,
        Flags = versions.Flags,
    };
}
