namespace Tavrik.Server;

/// <summary>
/// The battles that neighbours start: attacks on players' stalls and islands, and battles to watch on television. The
/// servers can't simulate a board, so the program plays these battles, one at a time and usually in advance. Battles
/// are stored with their player as soon as they are planned. Those that the program hasn't played before it ends are
/// played after the next start.
/// </summary>
public sealed class NeighbourBattles
{
    sealed record Game(long PlayerId, BattleNotifyItem Battle)
    {
        public FinishLevelInfo? Result { get; set; }
    }

    // In the order in which the battles take effect.
    readonly List<Game> _games = [];

    /// <summary>
    /// The battle to play next: of all players' battles, the one that takes effect first. It names the level, and its
    /// replay contains both sides. Null if there is nothing to play.
    /// </summary>
    public BattleNotifyItem? Next => _games.Find(static game => game.Result == null)?.Battle;

    /// <summary>Whether the program can play battles. If it can't, no others are planned until the next start.</summary>
    public bool CanBePlayed { get; set; } = true;

    /// <summary>
    /// Reports the result of a battle, or a cancelled game if the battle can't be played. It is ignored if the battle has
    /// changed in the meantime.
    /// </summary>
    public void Finish(BattleNotifyItem battle, FinishLevelInfo result) => _games.Find(game => game.Battle == battle)?.Result = result;

    /// <summary>
    /// Stores the results of a player's battles and takes over the battles that were planned since the last call. Called
    /// at login and with each heartbeat.
    /// </summary>
    internal void Update(Player player)
    {
        player.PlansBattles = CanBePlayed;
        var games = _games.FindAll(game => game.PlayerId == player.PlayerId);
        _games.RemoveAll(game => game.PlayerId == player.PlayerId);
        foreach (var coming in player.Battles.Coming.FindAll(coming => coming.Result == null))
        {
            // Battles are compared by their content, because the player may have been loaded again in the meantime.
            var game = games.Find(game => ObjectType.ObjectEquals(game.Battle, coming.Battle)) ?? new(player.PlayerId, coming.Battle);
            if (game.Result != null) player.StoreResult(coming, game.Result);
            else _games.Add(game);
        }
        _games.Sort(static (a, b) => a.Battle.Time.CompareTo(b.Battle.Time));
    }
}
