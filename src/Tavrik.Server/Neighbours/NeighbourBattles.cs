namespace Tavrik.Server;

/// <summary>
/// The battles that neighbours start: attacks on the player's stall and islands, and battles to watch on television.
/// The servers can't simulate a board, so the program plays these battles, one at a time and in advance. Results are
/// stored with the player's next heartbeat and take effect at the planned time.
/// </summary>
public sealed class NeighbourBattles
{
    long _playerId;
    ComingBattle? _next;

    /// <summary>
    /// The battle to play next. It names the level, and its replay contains both sides. Null if enough battles have been played.
    /// </summary>
    public BattleNotifyItem? Next => _next is { Result: null } next ? next.Battle : null;

    /// <summary>Reports the result of a battle. It is ignored if the servers have planned another battle in the meantime.</summary>
    public void Finish(BattleNotifyItem battle, FinishLevelInfo result)
    {
        if (Next == battle) _next!.Result = result;
    }

    /// <summary>Stores the result of the last battle, if there is one, and plans the next. Called with each heartbeat.</summary>
    internal void StoreAndPlan(Player player)
    {
        if (_playerId != player.PlayerId) _next = null;
        _playerId = player.PlayerId;
        if (_next?.Result != null)
        {
            player.StoreBattle(_next);
            _next = null;
        }
        _next ??= player.PlanBattle();
    }

    /// <summary>Drops the planned battle, because the defence has changed.</summary>
    internal void Forget() => _next = null;
}
