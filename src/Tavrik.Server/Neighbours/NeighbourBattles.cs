namespace Tavrik.Server;

/// <summary>
/// The battles that neighbours start: attacks on players' stalls and islands, and battles to watch on television. The
/// servers can't simulate a board, so the program plays these battles, one at a time and usually in advance. Battles
/// are stored with their player as soon as they are planned. Those that the program hasn't played before it ends are
/// played after the next start. Neighbours also play main levels, so that players can watch how others have won them.
/// The wins of players are replayed before others can watch them, because clients can send any record.
/// </summary>
public sealed class NeighbourBattles
{
    /// <param name="PlayerId">The player who receives the result, or 0 for a game on a main level, which everybody can watch.</param>
    sealed record Game(long PlayerId, BattleNotifyItem Battle)
    {
        public bool IsForEverybody => PlayerId == 0;

        /// <summary>Whether a player reports that they have won this game. The program only replays it.</summary>
        public bool IsCheck => IsForEverybody && Battle.Replay.Record != null;

        public FinishLevelInfo? Result { get; set; }
    }

    const int EnoughReplays = 3, MaxChecks = 50;

    readonly LevelReplays _replays;

    // In the order in which the battles take effect.
    readonly List<Game> _games = [];

    internal NeighbourBattles(LevelReplays replays) => _replays = replays;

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
    /// Lets a neighbour play a main level that a player has started, unless there are enough wins of others to watch. These
    /// games aren't stored. If the program ends first, the next start of the level brings another one.
    /// </summary>
    internal void PlayLevel(Player player, string level)
    {
        if (!CanBePlayed || !LevelReplays.CanBeWatched(level)) return;
        if (_games.Exists(game => game is { IsForEverybody: true, IsCheck: false } && game.Battle.Level == level)) return;
        var wins = _replays.Get(level, except: player.PlayerId).Replays;
        if (wins.Count < EnoughReplays && player.CreateLevelGame(level, wins) is { } game) _games.Insert(0, new(0, game));
    }

    /// <summary>
    /// Lets the program replay a player's win on a main level. Others can watch it if the replay is won, too. If too many
    /// wins are waiting, this one is ignored.
    /// </summary>
    internal void Check(PlayerReplayItem replay, FinishLevelInfo win)
    {
        if (!CanBePlayed || !LevelReplays.CanBeKept(win.LevelKey, win.Record)) return;
        if (_games.Count(static game => game.IsCheck) >= MaxChecks) return;
        replay.Record = win.Record;
        _games.Add(new(0, BattleReports.Create(BattleNotifyTypes.None, ModelClock.Now, win.LevelKey, replay)));
    }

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
        foreach (var game in _games.FindAll(static game => game is { IsForEverybody: true, Result: not null }))
        {
            _games.Remove(game);
            if (game.Result!.IsWon) _replays.Add(game.Battle.Level, game.Battle.Replay, game.Result);
        }
        // Players' wins come last. Otherwise, a client that reports many of them could keep the neighbours from playing.
        _games.Sort(static (a, b) => (a.IsCheck, a.Battle.Time).CompareTo((b.IsCheck, b.Battle.Time)));
    }
}
