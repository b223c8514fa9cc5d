namespace Tavrik.Server;

/// <summary>
/// Returns whether an attack on the player still delays the login. This never happens here, because attacks that
/// neighbours haven't finished yet continue after the login.
/// </summary>
sealed class GetBattleBriefCommand : NetworkCommand<GetBattleBrief, GetBattleBriefResult>, IServerCommand
{
    public ServerContext Context { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override GetBattleBriefResult Execute(NetworkSession session, INetworkInfo requestInfo, GetBattleBrief? request) =>
        new() { CanLogin = true };
}
