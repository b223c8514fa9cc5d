/*
 * Finds a player by public id and returns their public details with the guild added. Unlike
 * GetPlayerPublicInfoCommand, it doesn't search the neighbours.
 */
namespace Tavrik.Server;

sealed class GetPlayerPublicInfoByPubIdCommand : PlayerCommand<GetPlayerPublicInfoByPubId, GetPlayerPublicInfoResult>
{
    protected override GetPlayerPublicInfoResult Execute(Player player, GetPlayerPublicInfoByPubId request)
    {
        var other = Context.Players.FindByPubId(request.PlayerPubId);
        Require(other != null, TavrikStatusCode.NotHasUser);
        return new() { Info = Context.Guilds.AddGuildTo(other.GetPublicInfo()) };
    }
}
