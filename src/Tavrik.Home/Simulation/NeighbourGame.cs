namespace Tavrik.Simulation;

/// <summary>
/// Plays the games of neighbours: attacks on the player's defences and islands, and the battles and main levels that the
/// player can watch.
/// </summary>
public static class NeighbourGame
{
    // The time limit in seconds. Nobody watches these games, so a game without an end would never be stopped.
    const double LongestGame = 3600;

    // From this chef level on, neighbours get the most out of each step. New players, who have few towers, are attacked by beginners.
    const int ExperiencedLevel = 8;

    /// <summary>
    /// Plays a game to its end. By default, neighbours of a higher level play better. On main levels, all of them play well,
    /// because only their wins are shown.
    /// </summary>
    public static FinishLevelInfo Play(BattleNotifyItem battle, int seed, PlayStyle? style = null)
    {
        var game = HeadlessGame.Shared;
        game.Start(new GameSetupNeighbour(battle, seed));
        var (board, end) = (game.Board, game.Theatre.Time + LongestGame);
        style ??= battle.Replay.PlayerCharLevel < ExperiencedLevel && GamePlays.Setup.GetLevelBasicInfo()?.LevelType != LevelTypes.Main
            ? PlayStyle.Casual : PlayStyle.Skilled;
        var player = new ThinkingPlayer(game, style, seed);
        while (!game.IsOver && game.Theatre.Time < end)
            if (board.CanUserMove()) player.PlayStep();
            else game.Theatre.Step();
        if (game.Errors.Count > 0 || board.GameResult == GameResults.None)
            throw new InvalidOperationException($"{battle.Level} with seed {seed} has no end. {game.Errors.FirstOrDefault()}");
        return Report(board);
    }

    internal static FinishLevelInfo Report(QuorlBoard board)
    {
        var result = board.GameResult == GameResults.Win
            ? FinishReport.OfWin(board, isBattle: true) : FinishReport.OfLoss(board, isBattle: true, giveUp: false);
        result.TowerCount = board.InitialTowerCount;
        return result;
    }
}
