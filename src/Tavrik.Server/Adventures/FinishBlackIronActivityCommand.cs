/*
 * Settles a finished black-iron game. A defeat or a missing configuration returns only the
 * duration and the resource version. A win collects the common reward, a medal and, if configured,
 * coins and perhaps an armour element in one reward, which is given once at the end.
 */
namespace Tavrik.Server;

sealed class FinishBlackIronActivityCommand : SettleCommand<FinishBlackIronActivity, FinishBlackIronActivityResult>
{
    // Clearing the activity always earns all three stars.
    const int Stars = 3;

    protected override GameModeEnum Mode => GameModeEnum.BlackIronActivity;
    protected override (FinishLevelInfo?, int) GetResult(Player player, FinishBlackIronActivity request) => (request.Info, 0);

    protected override FinishBlackIronActivityResult Settle(Player player, FinishLevelInfo info, int index)
    {
        var result = new FinishBlackIronActivityResult { Duration = player.GameDuration, GameResVersion = Context.Versions.Resources };
        if (!info.IsWon || BlackIronConfig.Default is not { } config) return result;

        result.Star = Stars;
        var reward = player.DrawActivity(config.CommonRewards);
        reward.AddInventoryItem(config.Medal, 1);
        if (config.BlackIronRewards is { } own)
        {
            // The curve starts at 0 for rank level 1, and without a curve the factor is 1. The
            // cast below drops fractions: 10 coins at 1.25 give 12.
            var growth = own.GetBlackIronCoinCountUpObject()?.GetValue(player.GetRankLevel() - 1) ?? 1;
            reward.AddCurrency(CurrencyTypes.BlackIronCoin, (int)(own.BlackIronCoin * growth));
            if (player.HasLuck(own.ArmorElementRate)) reward.AddInventoryItem(config.ArmorElement, 1);
        }
        result.Rewards = player.Give(reward);
        return result;
    }
}
