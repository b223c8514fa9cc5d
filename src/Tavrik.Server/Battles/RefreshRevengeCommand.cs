namespace Tavrik.Server;

/// <summary>
/// Offers a former attacker as the opponent. The request names the attack by player and level, because positions in the
/// list of reports shift. The revenge is only used up when the battle starts. Until then, the player can look at the
/// opponent as often as they like, but always finds the same spoils and the same board.
/// </summary>
sealed class RefreshRevengeCommand : PlayerCommand<RefreshRevenge, RefreshRevengeResult>
{
    protected override RefreshRevengeResult Execute(Player player, RefreshRevenge request)
    {
        var attacks = player.FindBattleNotifyItems(request.PlayerId, request.Level).ToList();
        Require(attacks.Count > 0 && Neighbours.Find(request.PlayerId) != null, TavrikStatusCode.BattleMatchNoResult);
        var attack = attacks.Find(attack => attack.CanRevenge(Now));
        Require(attack != null, TavrikStatusCode.RevengeTimeUp);
        // Dates are stored in milliseconds, so anything smaller would change after a restart.
        var random = RandomHelper.Seeded(unchecked((int)(attack.Time.Ticks / TimeSpan.TicksPerMillisecond)));
        player.OfferBattle(player.CreateMatch(Neighbours.Find(request.PlayerId)!, request.Level, BattleTypes.Revenge, random));
        return new();
    }
}
