/*
 * Settles the player's attack on an island: Settle leaves the outcome to FinishIslandBattle and
 * adds the resource version, and GetStar reads the stars from that result.
 */
namespace Tavrik.Server;

sealed class FinishResIslandBattleCommand : SettleCommand<FinishResIslandBattle, FinishResIslandBattleResult>
{
    protected override GameModeEnum Mode => GameModeEnum.ResourceIsland;
    protected override int GetStar(FinishResIslandBattleResult result) => result.Star;

    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishResIslandBattle request) =>
        (request.Info, player.GetIndexOfResourceIsland(request.Id));

    protected override FinishResIslandBattleResult Settle(Player player, FinishLevelInfo info, int index)
    {
        // The index isn't needed here, because FinishIslandBattle finds the island through
        // Saved.Game.Index.
        var result = player.FinishIslandBattle(info);
        result.GameResVersion = Context.Versions.Resources;
        return result;
    }
}
