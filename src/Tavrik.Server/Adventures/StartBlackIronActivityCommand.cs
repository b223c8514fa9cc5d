/*
 * Refuses the request while the system is closed or no level can be drawn, both before StartGame
 * runs. The drawn level goes to StartGame and back to the client, which learns from LevelKey what
 * to play.
 */
namespace Tavrik.Server;

/// <summary>Starts the black-iron activity on a random level.</summary>
sealed class StartBlackIronActivityCommand : PlayerCommand<StartBlackIronActivity, StartBlackIronActivityResult>
{
    protected override StartBlackIronActivityResult Execute(Player player, StartBlackIronActivity request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.BlackIronActivity), TavrikStatusCode.SystemNotOpen);
        // Also null without a configuration, which the next check reports as LevelNotFound.
        var level = BlackIronConfig.Default?.Levels.GetRandomListItem(player.Random);
        Require(level != null, TavrikStatusCode.LevelNotFound);
        return new()
        {
            LevelKey = level,
            VitalityConsumed = player.StartGame(GameModeEnum.BlackIronActivity, level, request.ConsumeDiamond),
        };
    }
}
