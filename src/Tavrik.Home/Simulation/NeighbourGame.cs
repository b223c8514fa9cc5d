namespace Tavrik.Simulation;

/// <summary>
/// Plays the battles of neighbours: against the player's defence while he is away, for his islands, and for the television.
/// </summary>
public static class NeighbourGame
{
    // Nobody sees it, so one that doesn't end would run on and on.
    const double LongestGame = 3600;

    /// <summary>Plays a battle to its end, as well as the automatic player can unless told otherwise.</summary>
    public static FinishLevelInfo Play(BattleNotifyItem battle, int seed, PlayStyle? style = null)
    {
        var game = HeadlessGame.Shared;
        game.Start(new GameSetupNeighbour(battle, seed));
        var (board, end) = (game.Board, game.Theatre.Time + LongestGame);
        var player = new ThinkingPlayer(game, style ?? PlayStyle.Skilled, seed);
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
