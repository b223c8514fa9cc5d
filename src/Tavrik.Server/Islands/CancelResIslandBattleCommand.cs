namespace Tavrik.Server;

/// <summary>Turning away from an island costs nothing; a battle that has started is lost.</summary>
sealed class CancelResIslandBattleCommand : PlayerCommand<CancelResIslandBattle, CancelResIslandBattleResult>
{
    protected override CancelResIslandBattleResult Execute(Player player, CancelResIslandBattle request)
    {
        player.LoseRunningBattle();
        return new();
    }
}
