namespace Tavrik.Server;

/// <summary>Asked for while a login waits for somebody's attack to end. Nobody attacks players yet, so that nothing keeps them out.</summary>
sealed class GetBattleBriefCommand : NetworkCommand<GetBattleBrief, GetBattleBriefResult>, IServerCommand
{
    public World World { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override GetBattleBriefResult Execute(NetworkSession session, INetworkInfo requestInfo, GetBattleBrief? request) =>
        new() { CanLogin = true };
}
