/*
 * Finds the account first, then compares the password with its stored proof.
 */
using Tavrik.LoginModel;

namespace Tavrik.Server;

sealed class PasswordLoginCommand : LoginCommand<PasswordLoginV2>
{
    protected override IFuture<UserLoginResultV2> LogIn(NetworkSession session, PasswordLoginV2 request)
    {
        if (Context.Accounts.Find("", request.UserId ?? "") is not { } account) return Done(Refuse(AccountStatusCode.NoUser));
        // The slow hash runs as background work, and the second function turns its outcome into
        // the reply.
        return Context.BackgroundWork.Do(session, () => Passwords.Verify(request.Password ?? "", account.Proof), isRight =>
            isRight ? Accept(request, request.UserId!, account.PlayerId) : Refuse(AccountStatusCode.PasswordIncorrect));
    }
}
