namespace Tavrik.Server;

sealed class GetPlayerPublicInfoCommand : PlayerCommand<GetPlayerPublicInfo, GetPlayerPublicInfoResult>
{
    protected override GetPlayerPublicInfoResult Execute(Player player, GetPlayerPublicInfo request)
    {
        if (Neighbours.Find(request.PlayerId) is { } neighbour) return new() { Info = Neighbours.GetPublicInfo(neighbour) };
        var other = World.Players.Find(request.PlayerId);
        Require(other != null, TavrikStatusCode.NotHasUser);
        return new() { Info = other.GetPublicInfo() };
    }
}
