/*
 * Starts the adventure in the requested slot once the checks for an open system, a filled slot and
 * enough time have passed. StartGame also receives the slot's index.
 */
namespace Tavrik.Server;

sealed class StartSoloAdventureCommand : PlayerCommand<StartSoloAdventure, StartSoloAdventureResult>
{
    protected override StartSoloAdventureResult Execute(Player player, StartSoloAdventure request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.SoloAdventure), TavrikStatusCode.SystemNotOpen);
        var adventure = player.Data.SoloAdventureItems.GetListItemSafe(request.Index);
        Require(adventure != null, TavrikStatusCode.DataNotFound);
        // An adventure that ends exactly now is over, just as in RefreshSoloAdventures.
        Require(adventure.FinishTime > Now, TavrikStatusCode.OutOfTime);
        var vitality = player.StartGame(GameModeEnum.SoloAdventure, adventure.Level, request.ConsumeDiamond, request.Index);
        return new() { VitalityConsumed = vitality };
    }
}
