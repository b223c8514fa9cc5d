/*
 * Looks up the ticket, requires that the given user id owns its player, and answers with a new
 * ticket, whose 30 days start now.
 */
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Logs in with the ticket of an earlier login.</summary>
sealed class MD5LoginCommand : LoginCommand<MD5LoginV2>
{
    protected override IFuture<UserLoginResultV2> LogIn(NetworkSession session, MD5LoginV2 request)
    {
        if (Context.Accounts.FindTicket(request.MD5, Now) is not { } ticket) return Done(Refuse(AccountStatusCode.TokenExpired));
        return Done(Context.Accounts.BelongsTo(request.UserId, ticket.PlayerId)
            ? Accept(request, request.UserId, ticket.PlayerId) : Refuse(AccountStatusCode.ValidationFailed));
    }
}
