namespace Tavrik.Server;

/// <summary>
/// Battles that neighbours fight: against a player while he is away, for his islands, and for the television. The servers don't
/// know the board, so the program plays them, one by one and ahead of their time. What it hands over is stored with the player's
/// next sign of life, and counts when the battle's time has come.
/// </summary>
public sealed class NeighbourBattles
{
    long _playerId;
    ComingBattle? _next;

    /// <summary>
    /// The battle to be played now: its level, and in its replay both sides as they are at the start. None while enough are ready.
    /// </summary>
    public BattleNotifyItem? Next => _next is { Result: null } next ? next.Battle : null;

    /// <summary>Hands over how it has ended. A battle that was asked for in the meantime stays to be played.</summary>
    public void Finish(BattleNotifyItem battle, FinishLevelInfo result)
    {
        if (Next == battle) _next!.Result = result;
    }

    /// <summary>The player is there: takes what was played, and asks for the next battle.</summary>
    internal void Follow(Player player)
    {
        if (_playerId != player.PlayerId) _next = null;
        _playerId = player.PlayerId;
        if (_next?.Result != null)
        {
            player.KeepBattle(_next);
            _next = null;
        }
        _next ??= player.PlanBattle();
    }

    /// <summary>The defence that it was planned against is no more.</summary>
    internal void Forget() => _next = null;
}
