namespace Tavrik.Server;

/// <summary>
/// Offers a former attacker as the opponent. The request names the attack by player and level, because positions in the
/// list of reports shift. The revenge is only used up when the battle starts.
/// </summary>
sealed class RefreshRevengeCommand : PlayerCommand<RefreshRevenge, RefreshRevengeResult>
{
    protected override RefreshRevengeResult Execute(Player player, RefreshRevenge request)
    {
        var attacks = player.FindBattleNotifyItems(request.PlayerId, request.Level).ToList();
        Require(attacks.Count > 0 && Neighbours.Find(request.PlayerId) != null, TavrikStatusCode.BattleMatchNoResult);
        Require(attacks.Exists(attack => attack.CanRevenge(Now)), TavrikStatusCode.RevengeTimeUp);
        player.OfferBattle(player.CreateMatch(Neighbours.Find(request.PlayerId)!, request.Level, BattleTypes.Revenge));
        return new();
    }
}
