/*
 * Makes three checks before it changes anything, then marks the level as played, starts the game
 * and passes the level to NeighbourBattles.
 */
namespace Tavrik.Server;

/// <summary>Starts a level if it is open and the player meets its condition.</summary>
sealed class StartLevelCommand : PlayerCommand<StartLevel, StartLevelResult>
{
    protected override StartLevelResult Execute(Player player, StartLevel request)
    {
        Require(request.GetLevelKeyObject() != null, TavrikStatusCode.LevelNotFound);
        Require(player.IsLevelOpen(request.LevelKey), TavrikStatusCode.LevelNotOpened);
        // A level without a condition gives null here, which is not false, so it passes.
        Require(DataStorage.GetObject<LevelConditionInfo>(request.LevelKey)?.IsMet(player) != false, TavrikStatusCode.ConditionInvalid);

        player.UpdateLevelStateAsPlayed(request.LevelKey);
        var vitality = player.StartGame(GameModeEnum.Level, request.LevelKey, request.ConsumeDiamond);
        Context.NeighbourBattles.PlayLevel(player, request.LevelKey);
        return new() { VitalityConsumed = vitality };
    }
}
