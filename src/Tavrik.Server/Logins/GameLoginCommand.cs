namespace Tavrik.Server;

/// <summary>Logs a player in with the ticket from the login server. Clients also use it after a lost connection.</summary>
sealed class GameLoginCommand : NetworkCommand<GameLogin, GameLoginResult>, IServerCommand
{
    public ServerContext Context { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override GameLoginResult Execute(NetworkSession session, INetworkInfo requestInfo, GameLogin? request)
    {
        var ticket = Context.Accounts.FindTicket(request!.MD5, ModelClock.Now) ?? throw new TavrikException(TavrikStatusCode.LoginOverTime);
        if (ticket != (request.PlayerId, request.Time)) throw new TavrikException(TavrikStatusCode.LoginMD5NotMatch);
        return Context.LogIn(Context.Players.Get(request.PlayerId), (TcpNetworkSession)session);
    }
}
