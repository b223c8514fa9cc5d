/*
 * Answers a version request with Versions.Check, the same check that LoginCommand makes before it
 * lets a login proceed.
 */
using Tavrik.LoginModel;

namespace Tavrik.Server;

sealed class CheckVersionCommand : NetworkCommand<CheckVersionV2, CheckVersionResultV2>, IServerCommand
{
    public ServerContext Context { get; set; } = null!;
    public override bool IsPublicCommand => true;

    protected override CheckVersionResultV2 Execute(NetworkSession session, INetworkInfo requestInfo, CheckVersionV2? request) =>
        Context.Versions.Check(request!);
}
