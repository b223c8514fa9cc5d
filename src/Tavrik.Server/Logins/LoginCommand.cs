using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Logs an account in: its player gets a ticket for the game server.</summary>
abstract class LoginCommand<TRequest> : NetworkCommand<TRequest, UserLoginResultV2>, IServerCommand where TRequest : class
{
    public World World { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected static DateTime Now => ModelClock.Now;

    protected UserLoginResultV2 Accept(string userId, long playerId)
    {
        var ticket = World.Accounts.IssueTicket(playerId, Now);
        return new()
        {
            Result = AccountStatusCode.Successful,
            PlayerId = playerId,
            UserId = userId,
            Time = ticket.Time,
            MD5 = ticket.Text,
            GameSeverIP = World.GameServer.Address.ToString(),
            GameServerPort = World.GameServer.Port,
            Flags = ["NRM"],
        };
    }

    protected static UserLoginResultV2 Refuse(AccountStatusCode reason) => new() { Result = reason };
}
