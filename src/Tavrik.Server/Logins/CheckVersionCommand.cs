using Tavrik.LoginModel;

namespace Tavrik.Server;

/// <summary>Comes before the client has loaded its data, so that no settings are there yet.</summary>
sealed class CheckVersionCommand : NetworkCommand<CheckVersionV2, CheckVersionResultV2>, IServerCommand
{
    public World World { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override CheckVersionResultV2 Execute(NetworkSession session, INetworkInfo requestInfo, CheckVersionV2? request) =>
        new() { Result = AccountStatusCode.Successful, Flags = ["NRM"] };
}
