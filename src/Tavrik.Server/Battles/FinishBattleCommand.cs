/*
 * Passes a finished challenge battle to Player.FinishBattle, which does the actual settling, and
 * adds the resource version to its result. GetStar reads the stars from that same result.
 */
namespace Tavrik.Server;

sealed class FinishBattleCommand : SettleCommand<FinishBattle, FinishBattleResult>
{
    protected override GameModeEnum Mode => GameModeEnum.ChallengeBattle;
    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishBattle request) => (request.Info, 0);
    protected override int GetStar(FinishBattleResult result) => result.Star;

    protected override FinishBattleResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = player.FinishBattle(info);
        result.GameResVersion = Context.Versions.Resources;
        return result;
    }
}
