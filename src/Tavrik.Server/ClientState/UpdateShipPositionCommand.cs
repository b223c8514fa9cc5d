/*
 * Stores where the ship lies, after checking that the player can reach the place.
 */
using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>The player's ship lies at a level, a site or at home.</summary>
sealed class UpdateShipPositionCommand : PlayerCommand<UpdateShipPosition>
{
    protected override void Change(Player player, UpdateShipPosition request)
    {
        // A level must be playable and a site must be among the player's own. Homeland has no
        // condition, and other types fail with DataNotFound.
        Require(request.Type switch
        {
            ShipPositionTypes.Homeland => true,
            ShipPositionTypes.MainLineLevel => player.GetPlayableLevel(request.Key) != null,
            ShipPositionTypes.Site => player.Data.Sites.Exists(site => site.Site == request.Key),
            _ => false,
        }, TavrikStatusCode.DataNotFound);
        player.Data.ShipPosition = new() { Type = request.Type, Key = request.Key };
    }
}
