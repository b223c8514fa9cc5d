namespace Tavrik.Server;

/// <summary>Cancels the attack on an island. A battle that has already started counts as lost.</summary>
sealed class CancelResIslandBattleCommand : PlayerCommand<CancelResIslandBattle, CancelResIslandBattleResult>
{
    protected override CancelResIslandBattleResult Execute(Player player, CancelResIslandBattle request)
    {
        player.LoseRunningBattle();
        return new();
    }
}
