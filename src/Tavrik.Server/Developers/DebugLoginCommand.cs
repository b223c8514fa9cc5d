namespace Tavrik.Server;

/// <summary>Logs in as any player without a ticket. Only a server for developers allows this.</summary>
sealed class DebugLoginCommand : NetworkCommand<DebugLogin, GameLoginResult>, IServerCommand
{
    public ServerContext Context { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override GameLoginResult Execute(NetworkSession session, INetworkInfo requestInfo, DebugLogin? request)
    {
        if (!Context.Options.Developer) throw new ExecuteException(StatusCodes.NoPermission);
        return Context.LogIn(Context.Players.Get(request!.PlayerId), (TcpNetworkSession)session);
    }
}
