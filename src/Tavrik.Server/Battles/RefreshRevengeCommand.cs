namespace Tavrik.Server;

/// <summary>
/// Makes an attacker the opponent. He is found by player and level, since positions in the list shift; the revenge is used up
/// when the battle starts, not by looking at the board.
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
