/*
 * Checks the form of the user id and password, hashes the password in the background, and only
 * then creates the player and the account. The derived commands differ just in the request type
 * from which they take the credentials. Success ends in Accept, so the new user gets a ticket
 * without a separate login.
 */
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Creates an account with a password and logs it in.</summary>
abstract class RegisterCommand<TRequest> : LoginCommand<TRequest> where TRequest : class
{
    protected abstract (string? UserId, string? Password) GetCredentials(TRequest request);

    protected sealed override IFuture<UserLoginResultV2> LogIn(NetworkSession session, TRequest request)
    {
        var (userId, password) = GetCredentials(request);
        if (string.IsNullOrWhiteSpace(userId) || userId.Length > Accounts.MaxLength)
            return Done(Refuse(AccountStatusCode.UserIdInvalid));
        // Also bounds the input of the slow hash to 100 characters.
        if (string.IsNullOrEmpty(password) || password.Length > Accounts.MaxLength)
            return Done(Refuse(AccountStatusCode.PasswordIncorrect));
        return Context.BackgroundWork.Do(session, () => Passwords.Hash(password), hash =>
        {
            // Looked up after the hashing, because another request could take the id meanwhile,
            // and before Create, so that a refusal leaves no player without an account.
            if (Context.Accounts.Find("", userId) != null) return Refuse(AccountStatusCode.UserIdExists);
            var player = Context.Players.Create(Now);
            Context.Accounts.Add("", userId, player.PlayerId, hash);
            return Accept(request, userId, player.PlayerId);
        });
    }
}

sealed class RegisterCommand : RegisterCommand<RegisterV2>
{
    protected override (string?, string?) GetCredentials(RegisterV2 request) => (request.UserId, request.Password);
}

sealed class RegistAndLoginCommand : RegisterCommand<RegistAndLoginV2>
{
    protected override (string?, string?) GetCredentials(RegistAndLoginV2 request) => (request.UserId, request.Password);
}
