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

    protected sealed override UserLoginResultV2 Execute(NetworkSession session, INetworkInfo requestInfo, TRequest? request)
    {
        var (operatorId, userId, machineCode) = Who(request!);
        if (string.IsNullOrEmpty(userId)) return Refuse(AccountStatusCode.UserIdInvalid);
        if (string.IsNullOrEmpty(machineCode)) return Refuse(AccountStatusCode.ValidationFailed);
        var proof = Accounts.Hash(machineCode);
        operatorId ??= "";

        if (World.Accounts.Find(operatorId, userId) is { } account)
            return CryptographicOperations.FixedTimeEquals(account.Proof, proof)
                ? Accept(userId, account.PlayerId) : Refuse(AccountStatusCode.ValidationFailed);

        var player = World.Players.Create(Now);
        World.Accounts.Add(operatorId, userId, player.PlayerId, proof);
        return Accept(userId, player.PlayerId);
    }
}
