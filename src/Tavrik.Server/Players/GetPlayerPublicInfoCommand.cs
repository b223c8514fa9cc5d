/*
 * Returns the public details of a neighbour or a player, with the guild added.
 */
namespace Tavrik.Server;

sealed class GetPlayerPublicInfoCommand : PlayerCommand<GetPlayerPublicInfo, GetPlayerPublicInfoResult>
{
    protected override GetPlayerPublicInfoResult Execute(Player player, GetPlayerPublicInfo request)
    {
        // Neighbours come first, so the players are only searched if no neighbour has this id.
        var info = Neighbours.Find(request.PlayerId) is { } neighbour
            ? Neighbours.GetPublicInfo(neighbour) : Context.Players.Find(request.PlayerId)?.GetPublicInfo();
        Require(info != null, TavrikStatusCode.NotHasUser);
        return new() { Info = Context.Guilds.AddGuildTo(info) };
    }
}
