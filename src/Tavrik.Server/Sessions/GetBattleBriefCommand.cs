namespace Tavrik.Server;

/// <summary>Asked for while a login waits for the end of an attack. Neighbours fight ahead of time, so nothing keeps players out.</summary>
sealed class GetBattleBriefCommand : NetworkCommand<GetBattleBrief, GetBattleBriefResult>, IServerCommand
{
    public World World { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override GetBattleBriefResult Execute(NetworkSession session, INetworkInfo requestInfo, GetBattleBrief? request) =>
        new() { CanLogin = true };
}
