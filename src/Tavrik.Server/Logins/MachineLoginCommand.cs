using System.Security.Cryptography;
using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>
/// Logs in with a user of some platform. No platform vouches for him here, so that an account belongs to the machine that
/// it first came with: its code is the proof.
/// </summary>
abstract class MachineLoginCommand<TRequest> : LoginCommand<TRequest> where TRequest : class
{
    protected abstract (string? Operator, string? UserId, string? MachineCode) Who(TRequest request);

    protected sealed override IFuture<UserLoginResultV2> LogIn(TRequest request)
    {
        var (operatorId, userId, machineCode) = Who(request);
        if (string.IsNullOrEmpty(userId) || userId.Length > Accounts.MaxLength) return Done(Refuse(AccountStatusCode.UserIdInvalid));
        if (string.IsNullOrEmpty(machineCode)) return Done(Refuse(AccountStatusCode.ValidationFailed));
        var proof = Accounts.Hash(machineCode);
        if (World.Accounts.Find(operatorId ?? "", userId) is not { } account)
        {
            account = (World.Players.Create(Now).PlayerId, proof);
            World.Accounts.Add(operatorId ?? "", userId, account.PlayerId, proof);
        }
        return Done(CryptographicOperations.FixedTimeEquals(account.Proof, proof)
            ? Accept(request, userId, account.PlayerId) : Refuse(AccountStatusCode.ValidationFailed));
    }
}
