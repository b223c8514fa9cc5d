namespace Tavrik.Server;

sealed class GetPlayerPublicInfoCommand : PlayerCommand<GetPlayerPublicInfo, GetPlayerPublicInfoResult>
{
    protected override GetPlayerPublicInfoResult Execute(Player player, GetPlayerPublicInfo request)
    {
        var other = World.Players.Find(request.PlayerId);
        Require(other != null, TavrikStatusCode.NotHasUser);
        return new() { Info = other.GetPublicInfo() };
    }
}
