using Tavrik.QuestModel;

namespace Tavrik.Server;

/// <summary>Stores the position of the player's ship. The client has already moved it, so it isn't notified.</summary>
sealed class UpdateShipPositionCommand : PlayerCommand<UpdateShipPosition>
{
    protected override void Change(Player player, UpdateShipPosition request)
    {
        var isThere = request.Type switch
        {
            ShipPositionTypes.Homeland => true,
            ShipPositionTypes.MainLineLevel => player.GetPlayableLevel(request.Key) != null,
            ShipPositionTypes.Site => player.GetIsSiteOpened(request.Key),
            _ => false,
        };
        Require(isThere, TavrikStatusCode.DataNotFound);
        player.Data.ShipPosition = new() { Type = request.Type, Key = request.Type == ShipPositionTypes.Homeland ? "" : request.Key };
    }
}
