namespace Tavrik.Simulation;

/// <summary>
/// Plays the games of neighbours: attacks on the player's defences and islands, and the battles and main levels that the
/// player can watch. Also replays the wins of players, to check them.
/// </summary>
public static class NeighbourGame
{
    // The time limit in seconds. Nobody watches these games, so a game without an end would never be stopped.
    const double LongestGame = 3600;

    // The most games on a main level until a neighbour wins it. Most levels only take one.
    const int MaxTries = 10;

    /// <summary>
    /// Plays a game for the servers, or replays it if it has a record. Main levels are repeated until the neighbour wins,
    /// because only wins are shown.
    /// </summary>
    public static FinishLevelInfo PlayForServers(BattleNotifyItem battle)
    {
        if (battle.Replay.Record != null) return Replay(battle.Replay);
        var result = Play(battle, RandomHelper.Unseeded.Next());
        for (var tries = 1; tries < MaxTries && IsMainLevel(battle.Level) && !result.IsWon; tries++)
            result = Play(battle, RandomHelper.Unseeded.Next());
        return result;
    }

    /// <summary>
    /// Plays a game to its end. By default, neighbours play well on television. Against the player, they play like casual players, because
    /// skilled ones would tear down any defence.
    /// </summary>
    public static FinishLevelInfo Play(BattleNotifyItem battle, int seed, PlayStyle? style = null)
    {
        var game = HeadlessGame.Shared;
        game.Start(new GameSetupNeighbour(battle, seed));
        var (board, end) = (game.Board, game.Theatre.Time + LongestGame);
        style ??= IsMainLevel(battle.Level) ? PlayStyle.Master
            : battle.BattleType == BattleNotifyTypes.None ? PlayStyle.Skilled : PlayStyle.Casual;
        var player = new ThinkingPlayer(game, style, seed);
        while (!game.IsOver && game.Theatre.Time < end)
            if (board.CanUserMove()) player.PlayStep();
            else game.Theatre.Step();
        if (game.Errors.Count > 0 || board.GameResult == GameResults.None)
            throw new InvalidOperationException($"{battle.Level} with seed {seed} has no end. {game.Errors.FirstOrDefault()}");
        return Report(board);
    }

    /// <summary>
    /// Replays a game and reports the result that it really has. A game without an end is lost, and a broken one is cancelled.
    /// </summary>
    public static FinishLevelInfo Replay(PlayerReplayItem replay)
    {
        var game = HeadlessGame.Shared;
        game.Start(new GameSetupReplay(replay));
        game.RunUntil(() => game.IsOver, LongestGame);
        var result = Report(game.Board);
        // Pieces that are still flying can win the game after the replay has broken. Those who watch it would only read that
        // it broke.
        result.Cancelled = game.Board.Replayer!.IsBroken;
        result.Record = replay.Record;
        return result;
    }

    static bool IsMainLevel(string level) => DataStorage.GetObject<LevelBasicInfo>(level)?.LevelType == LevelTypes.Main;

    internal static FinishLevelInfo Report(QuorlBoard board)
    {
        var result = board.GameResult == GameResults.Win
            ? FinishReport.OfWin(board, isBattle: true) : FinishReport.OfLoss(board, isBattle: true, giveUp: false);
        result.TowerCount = board.InitialTowerCount;
        return result;
    }
}
