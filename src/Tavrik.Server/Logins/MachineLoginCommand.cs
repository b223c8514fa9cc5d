using System.Security.Cryptography;
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>
/// Logs in with the user id of a platform. The server can't ask the platform whether the id is genuine, so each account
/// is tied to the machine that created it. The machine's code is the secret.
/// </summary>
abstract class MachineLoginCommand<TRequest> : LoginCommand<TRequest> where TRequest : class
{
    protected abstract (string? Operator, string? UserId, string? MachineCode) GetCredentials(TRequest request);

    protected sealed override IFuture<UserLoginResultV2> LogIn(NetworkSession session, TRequest request)
    {
        var (operatorId, userId, machineCode) = GetCredentials(request);
        if (string.IsNullOrEmpty(userId) || userId.Length > Accounts.MaxLength || operatorId?.Length > Accounts.MaxLength)
            return Done(Refuse(AccountStatusCode.UserIdInvalid));
        if (string.IsNullOrEmpty(machineCode)) return Done(Refuse(AccountStatusCode.ValidationFailed));
        var proof = Accounts.Hash(machineCode);
        if (Context.Accounts.Find(operatorId ?? "", userId) is not { } account)
        {
            account = (Context.Players.Create(Now).PlayerId, proof);
            Context.Accounts.Add(operatorId ?? "", userId, account.PlayerId, proof);
        }
        return Done(CryptographicOperations.FixedTimeEquals(account.Proof, proof)
            ? Accept(request, userId, account.PlayerId) : Refuse(AccountStatusCode.ValidationFailed));
    }
}
