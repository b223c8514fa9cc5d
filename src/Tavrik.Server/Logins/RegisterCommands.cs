using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Creates an account with a password and logs it in.</summary>
abstract class RegisterCommand<TRequest> : LoginCommand<TRequest> where TRequest : class
{
    protected abstract (string? UserId, string? Password) Who(TRequest request);

    protected sealed override IFuture<UserLoginResultV2> LogIn(TRequest request)
    {
        var (userId, password) = Who(request);
        if (string.IsNullOrWhiteSpace(userId) || userId.Length > Accounts.MaxLength) return Done(Refuse(AccountStatusCode.UserIdInvalid));
        if (string.IsNullOrEmpty(password) || password.Length > Accounts.MaxLength)
            return Done(Refuse(AccountStatusCode.PasswordIncorrect));
        return World.SideWork.Do(() => Passwords.Hash(password), hash =>
        {
            if (World.Accounts.Find("", userId) != null) return Refuse(AccountStatusCode.UserIdExists);
            var player = World.Players.Create(Now);
            World.Accounts.Add("", userId, player.PlayerId, hash);
            return Accept(request, userId, player.PlayerId);
        });
    }
}

sealed class RegisterCommand : RegisterCommand<RegisterV2>
{
    protected override (string?, string?) Who(RegisterV2 request) => (request.UserId, request.Password);
}

sealed class RegistAndLoginCommand : RegisterCommand<RegistAndLoginV2>
{
    protected override (string?, string?) Who(RegistAndLoginV2 request) => (request.UserId, request.Password);
}
