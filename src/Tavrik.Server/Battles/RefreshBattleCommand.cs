/*
 * Charges the price for this search first, then stores the count and the price of the next one,
 * and offers the new opponent last. OfferBattle also settles a battle that is still running as
 * lost.
 */
namespace Tavrik.Server;

/// <summary>Finds another opponent for gold. The price rises with each search and is reset after a while.</summary>
sealed class RefreshBattleCommand : PlayerCommand<RefreshBattle, RefreshBattleResult>
{
    protected override RefreshBattleResult Execute(Player player, RefreshBattle request)
    {
        Require(player.IsGameSystemOpened(GameSystemEnum.ChallengeMode), TavrikStatusCode.SystemNotOpen);
        player.Pay(CurrencyTypes.Gold, player.GetRefreshBattlePrice(Now), request.ConsumeDiamond, DiamondActionTypes.RefreshBattleMatch);

        // The time span counts from the first search of a series, as later ones keep its reset
        // time. With 600 seconds, searches at 0 and 500 count as 1 and 2, and one at 650 starts
        // again at 1.
        var isCounting = Now - player.Data.RefreshBattleResetTime < TimeSpan.FromSeconds(MatchConfig.Default!.RefreshBattleResetTimeSpan);
        var times = isCounting ? player.Data.RefreshBattleTimes + 1 : 1;
        var next = (int)(MatchConfig.Default.GetRefreshingBattlePricesObject()?.GetValue(times) ?? 0);
        player.UpdateRefreshBattleTimes(times, isCounting ? player.Data.RefreshBattleResetTime : Now, next);
        player.Stats.BattleRefreshTimes++;
        player.OfferBattle(player.FindOpponent());
        return new();
    }
}
